/*
 * Gathers the receivers of a cheque and hands them on to one of two confirmation pages, for a new
 * cheque or for a transfer. The cards live in `useReceiverCards`, while the IBAN and the
 * description are held here and matter to a transfer alone. `confirm` checks the cards first, then
 * branches on `isTransfer`, and stops at the first error it finds. Nothing is sent to the bank
 * from here: the result travels as navigation parameters.
 */
import { useState } from 'react';
import { digitsIn } from '@/bank/digits';
import { isShebaValid } from '@/bank/iban';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { IBAN_DIGITS } from '../../chakadFormHelpers';
import type { NewCheque } from './addSayadCheque';
import { getOwnersError, isFilled } from './receiverRules';
import { personOf, useReceiverCards } from './useReceiverCards';

/** "transfer" passes on the inquired cheque `sayyadId`; any other type registers `body`. */
export type AddRecieverParams = { type: string; sayyadId: string; body: Omit<NewCheque, 'persons'> };

export function useAddReciever({ type, sayyadId = '', body }: Partial<AddRecieverParams>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const cheque = useAppSelector(({ chequeInquiry }) => chequeInquiry.cheque);
  const owners = useReceiverCards();
  const [toIban, setToIban] = useState('');
  const [toIbanErr, setToIbanErr] = useState('');
  const [description, setDescription] = useState('');
  const [descriptionErr, setDescriptionErr] = useState('');
  const [recieverErr, setRecieverErr] = useState('');
  const isTransfer = type === 'transfer';

  function confirm() {
    const error = getOwnersError(owners.cards);
    if (error) return setRecieverErr(error);
    const kept = owners.cards.filter(isFilled);
    // Takes unfilled cards off the page as well. The kept ones retain their ids, because `cardsOf`
    // spreads the person after the fresh id.
    owners.keepOnly(kept);
    // Built from `kept`, since `owners.cards` still holds the former list until the next render.
    const persons = kept.map(personOf);

    if (!isTransfer) return navigation.navigate('confirmNewCheque', { body: body && { ...body, persons } });
    // The IBAN is optional: an empty one skips the check. `toIban` holds no prefix, so `IR` is
    // added for the check, while the transfer below carries the bare digits.
    if (toIban && !isShebaValid(`IR${toIban}`)) return setToIbanErr(t('ChequeScreen.toIbanErr'));
    // `canConfirm` accepts a description of blanks, so `'  '` gets as far as this line and is
    // stopped here.
    if (!description.trim()) return setDescriptionErr(t('ChequeScreen.descriptionErr'));
    if (!cheque) return;
    const { amount, serialNo, seriNo: seriesNo, dueDate } = cheque;
    const transfer = { sayyadId, amount, serialNo, seriesNo, dueDate, toIban, description, persons };
    navigation.navigate('confirmTransferCheque', transfer);
  }

  return {
    isTransfer,
    owners,
    canConfirm: isTransfer ? Boolean(cheque && description) : Boolean(body),
    confirm,
    recieverErr,
    dismissRecieverErr: () => setRecieverErr(''),
    ibanField: {
      input: `IR${toIban}`,
      maxLength: IBAN_DIGITS,
      errorMessage: toIbanErr,
      onChangeText(text: string) {
        // The field shows `IR` before the digits, so the edited text brings the prefix back.
        // Keeping the digits alone stops it from piling up in the state.
        setToIban(digitsIn(text));
        setToIbanErr('');
      },
    },
    descriptionField: {
      input: description,
      errorMessage: descriptionErr,
      onChangeText(text: string) {
        setDescription(text);
        setDescriptionErr('');
      },
    },
  };
}
