import type { Screens, Workers } from '../../state/register';
import { placeholderScreen } from '../placeholders';
import { etc } from './etc';

export const slices = {
  etc,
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
