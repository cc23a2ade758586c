import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';

export const slices = {};

export const workers = {} satisfies Workers;

export const screens = {
  digitalChequeInquiryService: placeholderScreen('digitalChequeInquiryService'),
  digitalChequeGuaranteeService: placeholderScreen('digitalChequeGuaranteeService'),
  chequeCashing: placeholderScreen('chequeCashing'),
  chequeLocking: placeholderScreen('chequeLocking'),
  chequeUnLocking: placeholderScreen('chequeUnLocking'),
  chequeRejectChakad: placeholderScreen('chequeRejectChakad'),
  chequeManagement: placeholderScreen('chequeManagement'),
  chequeInquiryManagement: placeholderScreen('chequeInquiryManagement'),
  chequeHistoryManagement: placeholderScreen('chequeHistoryManagement'),
  chequeGuarantorDetermination: placeholderScreen('chequeGuarantorDetermination'),
  chequeBlocking: placeholderScreen('chequeBlocking'),
  chequeUnBlocking: placeholderScreen('chequeUnBlocking'),
} satisfies Screens;
