import type { Screens, Workers } from '../../state/register';
import { placeholderScreen, placeholderSlice } from '../placeholders';

export const slices = {
  etc: placeholderSlice,
};

export const workers = {} satisfies Workers;

export const screens = {
  etcList: placeholderScreen('etcList'),
  etcInfo: placeholderScreen('etcInfo'),
  etcBlock: placeholderScreen('etcBlock'),
  etcInactivation: placeholderScreen('etcInactivation'),
  etcCharge: placeholderScreen('etcCharge'),
  etcSourceCard: placeholderScreen('etcSourceCard'),
  etcTagDest: placeholderScreen('etcTagDest'),
  etcConfirmScreen: placeholderScreen('etcConfirmScreen'),
  etcTransferCharge: placeholderScreen('etcTransferCharge'),
  confirmTransferETC: placeholderScreen('confirmTransferETC'),
} satisfies Screens;
