/*
 * Registers the cheque management pages, with one shared placeholder behind each name, and adds no
 * slices or workers.
 */
import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

/**
 * `satisfies` checks the map against `Screens` yet keeps its exact keys in the type.
 */
export const screens = {
  digitalChequeInquiryService: placeholderScreen,
  digitalChequeGuaranteeService: placeholderScreen,
  chequeCashing: placeholderScreen,
  chequeLocking: placeholderScreen,
  chequeUnLocking: placeholderScreen,
  chequeRejectChakad: placeholderScreen,
  chequeManagement: placeholderScreen,
  chequeInquiryManagement: placeholderScreen,
  chequeHistoryManagement: placeholderScreen,
  chequeGuarantorDetermination: placeholderScreen,
  chequeBlocking: placeholderScreen,
  chequeUnBlocking: placeholderScreen,
} satisfies Screens;
