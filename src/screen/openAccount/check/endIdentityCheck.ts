import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';
import type { AppThunk } from '@/store';
import { generateTransactionCode } from '../openAccountActions';

/** Once the identity is proved, in whichever way: gets the tracking code, and tells it. */
export const endIdentityCheck = (): AppThunk<Promise<void>> => async (dispatch) => {
  const id = await dispatch(generateTransactionCode());
  toastService.show(resourcesI18n.t('OpenAccount.generateTransitionCode', { id }), 2000, 'success');
};
