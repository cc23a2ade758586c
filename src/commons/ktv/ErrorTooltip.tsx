export { ErrorTooltip, type ErrorTooltipHandle } from '../ui/ErrorTooltip';
