import { addToken } from '@/domain/pin/token/tokenStore';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { resourcesI18n } from '@/i18n';
import { toastService } from '@/platform/toastService';

/** Stores a token that the bank has activated, and says how that went. False when the phone doesn't have it. */
export async function addNewToken(token: DalviraTokenRecord) {
  try {
    if (await addToken(token))
      toastService.show(resourcesI18n.t('Dalvira.addTokenSuccessful'), 2000, 'success');
    else toastService.show(resourcesI18n.t('Dalvira.duplicateToken'), 3000, 'failure');
    return true;
  } catch {
    toastService.show(resourcesI18n.t('main.opFailure'), 3000, 'failure');
    return false;
  }
}
