import { SayahServiceProvider } from '@/api/SayahServiceProvider';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import {
  type DestinationEntity,
  type DestinationType,
  type InquiryItem,
  pickerActions,
  type TransferDestination,
} from '@/domain/pickers/pickerSlice';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { isOwnDestination } from '@/domain/reasons/ownDestination';
import { askBank } from '@/state/askBank';
import { commonActions } from '@/state/slices/common';
import type { AppThunk } from '@/store';

type Choice = Pick<TransferDestination, 'key' | 'title' | 'loanType' | 'isLoan'> & {
  type: DestinationType;
  entity: DestinationEntity;
};

/** Of an IBAN only the bank knows it; without its word the IBAN counts as somebody else's. */
const checkIsMine =
  ({ type, entity }: Choice): AppThunk<Promise<boolean> | boolean> =>
  (dispatch, getState) => {
    const { number } = entity;
    if (type !== 'iban') return isOwnDestination(getState(), { number, isMine: isOwnEntry(entity) });
    dispatch(commonActions.setAppLoading(true));
    return askBank(() => SayahServiceProvider.checkIbanIsMine(number))
      .then(({ said }) => Boolean(said))
      .finally(() => dispatch(commonActions.setAppLoading(false)));
  };

type Extras = {
  /** That of a government-funds card. */
  paymentId?: string;
  /** What to put into the book as well. */
  save?: InquiryItem;
};

/** Makes it the destination of the transfer. */
export const chooseDestination =
  (choice: Choice, { paymentId, save }: Extras = {}): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { key, type } = choice;
    const isMine = await checkIsMine(choice)(dispatch, getState);
    // Only now, not with the inquiry: a card that was merely looked up must not touch the chosen one's id.
    dispatch(transferMoneyActions.setGovTransferPaymentId(paymentId ? { paymentId, cardNumber: key } : null));
    dispatch(
      pickerActions.setSelectedTransferDestination({
        ...choice,
        isMine,
        identityType: 'destination',
        tabKey: type,
      }),
    );
    if (save) dispatch(pickerActions.submitAddItem({ type, item: save }));
  };
