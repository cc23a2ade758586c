/** The action button of the older screens. */
export { Button as KTVButton } from '../ui/Button';
