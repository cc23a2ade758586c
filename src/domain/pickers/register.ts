import { HavaleTransfer } from './HavaleTransferSlice';
import { picker } from './pickerSlice';

export const slices = { HavaleTransfer, picker };
