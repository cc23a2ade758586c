import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { etc } from './etcSlice';

export const slices = {
  etc,
};

export const workers = {} satisfies Workers;

export const screens = {
  etcList: placeholderScreen,
  etcInfo: placeholderScreen,
  etcBlock: placeholderScreen,
  etcInactivation: placeholderScreen,
  etcCharge: placeholderScreen,
  etcSourceCard: placeholderScreen,
  etcTagDest: placeholderScreen,
  etcConfirmScreen: placeholderScreen,
  etcTransferCharge: placeholderScreen,
  confirmTransferETC: placeholderScreen,
} satisfies Screens;
