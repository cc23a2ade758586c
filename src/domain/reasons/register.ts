import { transferMoneyTypes } from '@/domain/operation/transferMoney/transferMoneySlice';
import type { Workers } from '@/state/register';
import { lazyWorker, watchFirst } from '@/state/workers';

export const slices = {};

export const workers = {
  *reasons() {
    // The sheets of one page all ask as it opens: one request does for them.
    yield watchFirst(
      transferMoneyTypes.SAGAS_SET_REASON_CODES_LIST,
      lazyWorker(() => import('./sagas'), 'fetchTransferReasonCodeList'),
      { lasts: 'login' },
    );
  },
} satisfies Workers;
