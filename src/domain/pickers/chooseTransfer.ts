import { type AccountDto, type CardModel, loanDetector } from '@/domain/records/records';
import { checkRtl } from '@/i18n/displayLanguage';
import type { AppDispatch } from '@/store';
import { pickerActions } from './pickerSlice';
import { changeTabIndex } from './selections';

/** The transfer page's tabs stand in reading order, so the language decides on their places. */
export const chooseTransferTab = (tab: 'monazam' | 'smartTransfer') =>
  changeTabIndex((tab === 'smartTransfer') === checkRtl() ? 2 : 0);

/** Makes the account or card the source of the next transfer. */
export function chooseTransferSource(
  kind: 'account' | 'card',
  entity: AccountDto | CardModel,
  { dispatch }: { dispatch: AppDispatch },
  title = entity.name,
) {
  const loanType = loanDetector(kind, entity);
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
  dispatch(chooseTransferTab('smartTransfer'));
}
