/** What the cheque pages build their information, receipts and signing steps from. */
export { ButtonsSection as ButtonSection } from '../components/ButtonsSection';
export { ChequeInfoBox, type InfoItem } from './ChequeInfoBox';
export { ChequeInfoItem } from './ChequeInfoItem';
export { LoadingModal } from './LoadingModal';
export { RowItem } from './RowItem';
export { SignModal } from './SignModal';
