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
import type { AppThunk } from '@/store';

type Choice = Pick<TransferDestination, 'key' | 'title' | 'loanType' | 'isLoan'> & {
  type: DestinationType;
  entity: DestinationEntity;
};

type Extras = {
  /** That of a government-funds card. */
  paymentId?: string;
  /** What to put into the book as well. */
  save?: InquiryItem;
};

/** Makes it the destination of the transfer. */
export const chooseDestination =
  (choice: Choice, { paymentId, save }: Extras = {}): AppThunk<void> =>
  (dispatch, getState) => {
    const { key, type, entity } = choice;
    const { number } = entity;
    // Only now, not with the inquiry: a card that was merely looked up must not touch the chosen one's id.
    dispatch(transferMoneyActions.setGovTransferPaymentId(paymentId ? { paymentId, cardNumber: key } : null));
    dispatch(
      pickerActions.setSelectedTransferDestination({
        ...choice,
        // The form asks about each choice, and so again if the same is chosen once more.
        entity: { ...entity },
        isMine: type !== 'iban' && isOwnDestination(getState(), { number, isMine: isOwnEntry(entity) }),
        identityType: 'destination',
        tabKey: type,
      }),
    );
    if (save) dispatch(pickerActions.submitAddItem({ type, item: save }));
    if (type !== 'iban') return;
    // Whose an IBAN is, only the bank knows. Until its word, and without it, it counts as somebody else's.
    const selectChosen = () => getState().picker.selectedTransferDestination;
    const chosen = selectChosen();
    void askBank(() => SayahServiceProvider.checkIbanIsMine(number)).then(({ said }) => {
      if (said && selectChosen() === chosen)
        dispatch(pickerActions.setSelectedTransferDestination({ ...chosen, isMine: true }));
    });
  };
