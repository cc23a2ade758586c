/*
 * Holds what is typed into the payment sheet and asks the bank for the second PIN that goes with
 * it. The typed fields decide on each render whether the card is foreign, and from that follow
 * cardInfo, the order for the PIN and what must be filled in. registerCode checks the fields
 * before it asks for a code; the PIN then joins cardInfo on the way out, for the payment to use.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { isOlvanaCard } from '@/bank/bankDirectory';
import { digitsIn } from '@/bank/digits';
import { fieldLengthLimits } from '@/bank/validationRules';
import { openAccountHarim } from '@/domain/opening/openAccountHarim';
import { useCodeWait } from '@/domain/opening/useCodeWait';
import { APP_ID, expirationDateOf } from '@/domain/pin/dynamicPin';
import { useSecretCode } from '@/domain/pin/useSecretCode';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppThunk } from '@/store';

const blank = { pan: '', cvv2: '', month: '', year: '' };
const CARD_LENGTH = 16;
export type CardField = keyof typeof blank;

/** The wait between two SMS outlives the sheet and its card: it ends with its minute or with the page. */
const keepWaiting = (): AppThunk => () => {};

/** The sheet that takes a card of any bank, with its second PIN for this amount. */
export function usePayingCard(amount: number) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const mobileNumber = useAppSelector(({ openAccount }) => openAccount.mobileNumber);
  const wait = useCodeWait();
  const [isOpen, setOpen] = useState(false);
  const [typed, setTyped] = useState(blank);
  const [monthError, setMonthError] = useState('');

  const { pan, cvv2, month, year } = typed;
  const hasCard = pan.length === CARD_LENGTH;
  // Judged only once all 16 digits are there. With 15 the card does not count as foreign, so
  // cardInfo leaves out its CVV2 and date and checkMonth lets it pass.
  const isForeign = hasCard && !isOlvanaCard(pan);
  // Of its own cards the bank wants the number alone.
  const cardInfo = isForeign
    ? { pan, cvv2, expirationDate: expirationDateOf(year, month) }
    : { pan, cvv2: '', expirationDate: '' };

  const order = { cardInfo, amount, serviceName: 'OpenAccountPay', mobileNumber, AppId: APP_ID } as const;
  const pin = useSecretCode({
    kind: 'card',
    source: hasCard ? pan : '',
    purpose: amount,
    // The answer itself is not used: a fulfilled request becomes true, and a rejection passes on
    // to whoever waits for it.
    request: () => () => dispatch(openAccountHarim(order)).then(() => true),
    makeReady: keepWaiting,
  });

  function checkMonth() {
    // For a foreign card 12 passes and 13 does not. An own card passes with anything in the field,
    // as its date is not sent.
    const isWrong = isForeign && Number(month) > 12;
    if (isWrong) setMonthError(t('OpenAccount.monthErr'));
    return !isWrong;
  }

  /** What was typed stays for the next try. */
  function fail(message: string) {
    setOpen(false);
    pin.fail({ message });
  }

  function registerCode() {
    Keyboard.dismiss();
    // A foreign card needs a month and two digits of the year before a code is requested, because
    // its expiry date is part of the order. An own card needs its number alone.
    if (!hasCard || (isForeign && (year.length < 2 || !month))) return fail(t('OpenAccount.emptyErr'));
    if (!checkMonth()) return;
    pin.clear();
    pin.askBank(order).catch(fail);
  }

  return {
    isOpen,
    setOpen,
    // Forgets the card, unlike fail, which only shuts the sheet. The wait for the next SMS is left
    // running.
    close() {
      setOpen(false);
      setTyped(blank);
      setMonthError('');
      pin.clear();
    },
    typed,
    type(field: CardField, text: string) {
      // The updater form builds on the latest state, so a change to one field cannot undo another
      // made before the next render.
      setTyped((before) => ({ ...before, [field]: digitsIn(text) }));
      if (field === 'month') setMonthError('');
    },
    isForeign,
    monthError,
    checkMonth,
    pin,
    wait,
    registerCode,
    isFilled:
      hasCard && pin.text.length >= fieldLengthLimits.cardPin.min && (!isForeign || Boolean(year && month)),
    cardInfo: { ...cardInfo, pin2: pin.text },
  };
}

export type PayingCard = ReturnType<typeof usePayingCard>;
