/*
 * Keeps the card form, finds the owner of a typed number and saves the card to the counter. A
 * change of number starts the wait anew, and the bank is asked only for a number of at least 16
 * digits. An owner must be known before saving, which then turns down loan cards, a zero month and
 * duplicates.
 */
import { useEffect, useState } from 'react';
import { isLoanCard } from '@/bank/bankDirectory';
import type { SavedCard } from '@/domain/counter/dashboardSlice';
import { getVCCardDestinationSummary } from '@/domain/pickers/inquiries';
import { type TextKey, useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { addCard } from '../dashboardActions';
import { type CardForm, emptyForm, withNumber } from './cardForm';

const INQUIRY_DELAY = 500;

type Inquiry = { cardNumber: string; isLoading?: boolean; owner?: string; errorName?: string };

type Names = Partial<Record<'firstName' | 'lastName' | 'fullName', string | null>>;

/** Of some holders the bank tells the whole name only. */
const nameOf = ({ firstName, lastName, fullName }: Names) =>
  [firstName, lastName].filter(Boolean).join(' ') || fullName || '';

/** Whose card this is, once the number is whole. Only the answer for the number shown counts. */
function useOwner(cardNumber: string): Partial<Inquiry> {
  const [inquiry, setInquiry] = useState<Inquiry>();
  useEffect(() => {
    if (cardNumber.length < 16) return;
    // Cleared by the cleanup, so that an answer arriving after the number changed or the page
    // closed sets nothing. clearTimeout alone stops only an inquiry that has not been sent yet.
    let isWanted = true;
    const tell = (news: Partial<Inquiry>) => isWanted && setInquiry({ cardNumber, ...news });
    const timer = setTimeout(() => {
      tell({ isLoading: true });
      getVCCardDestinationSummary({ pan: '' }, cardNumber, false, true, true).then(
        (found) => tell({ owner: nameOf(found) }),
        (failure) => tell({ errorName: String(failure) }),
      );
    }, INQUIRY_DELAY);
    return () => {
      isWanted = false;
      clearTimeout(timer);
      setInquiry(undefined);
    };
  }, [cardNumber]);
  // In the render right after a change the state still holds the former number's owner, as effects
  // run later. The comparison keeps that owner from being shown or saved with the new number.
  return inquiry?.cardNumber === cardNumber ? inquiry : {};
}

/** With `item` it edits that card, whose number and owner stay. */
export function useCardEditor(item?: SavedCard) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const cardList = useAppSelector(({ dashboard }) => dashboard.cardList);
  const [form, setForm] = useState<CardForm>({ ...emptyForm, ...item });
  const [serverError, setServerError] = useState<string>();
  const { cardNumber, cardName, expMonth, expYear } = form;
  // The empty number keeps useOwner from asking the bank while editing, and the owner then comes
  // from `item`.
  const { owner = item?.owner, errorName, isLoading = false } = useOwner(item ? '' : cardNumber);

  const refuse = (key: TextKey) => toastService.show(t(key), 2000, 'failure', 'close');

  const save = () => {
    // Once the page is no longer in front a repeated tap does nothing, so it cannot go back twice.
    if (owner === undefined || !navigation.isFocused()) return;
    if (isLoanCard(cardNumber)) return refuse('Dashboard.loanCardError');
    // canSave lets "0" through, because readMonth accepts it as the start of "01" to "09".
    if (Number(expMonth) === 0) return refuse('Dashboard.wrongMonth');
    // An edited card is itself in the list, so the check is for new ones only.
    if (!item && cardList.some((card) => card.cardNumber === cardNumber))
      return setServerError('این کارت تکراری است');
    dispatch(
      addCard({
        cardNumber,
        cardName,
        owner,
        expMonth: expMonth.padStart(2, '0'),
        expYear: expYear.padStart(2, '0'),
      }),
    );
    navigation.goBack();
  };

  return {
    form,
    owner,
    errorName,
    isLoading,
    serverError,
    canSave: owner !== undefined && Boolean(cardName && expMonth && expYear),
    // Works on the former state, so that several changes before one render add up instead of
    // overwriting each other.
    change: (fields: Partial<CardForm>) => setForm((former) => ({ ...former, ...fields })),
    changeNumber: (text: string) => setForm((former) => withNumber(former, text)),
    hideError: () => setServerError(undefined),
    save,
  };
}
