/*
 * Gathers the slices of this folder by name; selectors read one as state.picker.
 */
import { CardiTransfer } from './CardiTransferSlice';
import { HavaleTransfer } from './HavaleTransferSlice';
import { HesabiTransfer } from './HesabiTransferSlice';
import { picker } from './pickerSlice';

export const slices = { CardiTransfer, HavaleTransfer, HesabiTransfer, picker };
