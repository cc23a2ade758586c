/*
 * Offers the toll tag slice and its pages under their route names, each page imported only when
 * its function is called.
 */
import type { Screens } from '@/state/register';
import { etc } from './etcSlice';

export const slices = {
  etc,
};

export const screens = {
  etcList: () => import('./list/ETCList'),
  etcInfo: () => import('./tag/ETCInfo'),
  etcBlock: () => import('./tag/StopTag'),
  // The same page as etcBlock: StopTag chooses its texts and action by route name.
  etcInactivation: () => import('./tag/StopTag'),
  etcCharge: () => import('./charge/ETCCharge'),
  etcSourceCard: () => import('./charge/SourceCardPicker'),
  etcTagDest: () => import('./charge/TagSelector'),
  etcConfirmScreen: () => import('./charge/ConfirmScreen'),
  etcTransferCharge: () => import('./transfer/ETCTransferCharge'),
  confirmTransferETC: () => import('./transfer/ConfirmTransferETC'),
} satisfies Screens;
