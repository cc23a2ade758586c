/*
 * Sends a new place for a card or account to the bank and tells the customer how it went. The list
 * on screen has already changed by then, so a failure has to undo that through the payload's
 * `onFailure`.
 */
import { put } from 'redux-saga/effects';
import { bankApi } from '@/api/bankApi';
import { resourcesI18n } from '@/i18n';
import { askBank } from '@/state/askBank';
import { commonActions, showFailure } from '@/state/slices/common';
import { ask } from '@/state/workers';
import { managementActions, type PriorityUpdate } from './cardAccountManagementSlice';

const send = ({ type, sourceId, destinationId }: PriorityUpdate) =>
  type === 'Card'
    ? bankApi.updateCardsPriority({ sourceUserCardId: sourceId, destinationUserCardId: destinationId })
    : bankApi.updateAccountsPriority({
        sourceUserAccountId: sourceId,
        destinationUserAccountId: destinationId,
      });

export function* updatePriority({ payload }: { payload: PriorityUpdate }) {
  const { t } = resourcesI18n;
  yield put(managementActions.setLoading(true));
  // An answer that refuses gives its own message or a general text; with no answer at all, no text
  // is given here.
  const { said, failure } = yield* ask(() =>
    askBank(
      () => send(payload),
      (answer) => answer && (answer.message || t('common.failedProcess')),
    ),
  );
  // Cleared before the outcome is looked at, so neither branch leaves the page busy.
  yield put(managementActions.setLoading(false));

  if (said) {
    const model = t(`dashboard.pageTitles.${payload.type === 'Card' ? 'card' : 'account'}`);
    const message = t('dashboard.cardAccountManagement.priorityUpdated', { model });
    yield put(commonActions.setShowToast({ type: 'success', duration: 2000, showToast: true, message }));
  } else {
    // The old order is back before the failure is shown.
    payload.onFailure();
    yield* showFailure(failure);
  }
}
