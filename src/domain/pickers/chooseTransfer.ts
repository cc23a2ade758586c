import { type AccountDto, type CardModel, loanDetector } from '@/domain/records/records';
import { checkRtl } from '@/i18n/displayLanguage';
import { TRANSFER_BEGUN } from '@/state/actionTypes';
import type { AppDispatch } from '@/store';
import { pickerActions } from './pickerSlice';

/**
 * Whoever opens the transfer page for a new transfer, or a new standing order, dispatches this first, and then what
 * has been chosen for it. The slices forget their choices, and the page what was typed.
 */
export const beginTransfer = (tab: 'monazam' | 'smartTransfer') => ({
  type: TRANSFER_BEGUN,
  // The tabs stand in reading order, so the language decides on their places.
  payload: (tab === 'smartTransfer') === checkRtl() ? 2 : 0,
});

/** Begins a transfer from the account or card. */
export function chooseTransferSource(
  kind: 'account' | 'card',
  entity: AccountDto | CardModel,
  { dispatch }: { dispatch: AppDispatch },
  title = entity.name,
) {
  const loanType = loanDetector(kind, entity);
  dispatch(beginTransfer('smartTransfer'));
  dispatch(
    pickerActions.setSelectedTransferSource({
      type: kind,
      tabKey: kind,
      key: entity.number,
      title,
      entity,
      identityType: 'source',
      loanType,
      isLoan: loanType !== null,
    }),
  );
}
