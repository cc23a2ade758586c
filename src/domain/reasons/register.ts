import { transferMoneyTypes } from '@/domain/operation/transferMoney/transferMoneySlice';
import { whileLoading } from '@/domain/operation/transferMoney/whileLoading';
import type { Workers } from '@/state/register';
import { lazyWorker, watchFirst } from '@/state/workers';

export const slices = {};

export const workers = {
  *reasons() {
    // The sheets of one page all ask as it opens: one request, and one alert, does for them.
    yield watchFirst(
      transferMoneyTypes.SAGAS_SET_REASON_CODES_LIST,
      whileLoading(
        'reasons',
        lazyWorker(() => import('./sagas'), 'fetchTransferReasonCodeList'),
      ),
      { lasts: 'login' },
    );
  },
} satisfies Workers;
