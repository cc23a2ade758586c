/*
 * Finds the holder of a typed destination card and hands the card to the caller, on request saving
 * it among the contacts too. A number that changes drops the holder found for the former one, and
 * confirm does nothing until an inquiry has filled cardResult. isLoan decides which saved cards
 * are searched, how the bank is asked and which list a new card goes into.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { validationRules } from '@/bank/validationRules';
import { useLookUp } from '@/domain/asking/useLookUp';
import { fullName } from '@/domain/people/book/persons';
import { getVCCardDestinationSummary } from '@/domain/pickers/inquiries';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { addContactDestination, selectCounterPeople } from '../people/dashboardPeopleSlice';
import { type ChosenCard, cardNameOf, listNameOf, savedCardsOf } from './savedCards';

type Names = Partial<Record<'firstName' | 'lastName' | 'familyName' | 'fullName', string | null>>;
type Holder = { name: string; family: string; shownName: string };

async function findHolder(number: string, isLoan: boolean): Promise<Holder> {
  const told: Names = await getVCCardDestinationSummary({ pan: '' }, number, isLoan);
  const family = told.lastName || told.familyName || '';
  // Of some holders the bank tells the whole name only.
  const name = told.firstName || (family ? '' : (told.fullName ?? ''));
  // With only lastName "Amini" and fullName "Sara Amini" told, name stays empty so that the family
  // name is not stored twice, while shownName still gives "Sara Amini".
  return { name, family, shownName: told.fullName || fullName({ name, family }) };
}

export function useNewDestCard(isLoan: boolean, onChosen: (card: ChosenCard) => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const savedCards = savedCardsOf(useAppSelector(selectCounterPeople), isLoan);
  const [cardNumber, setCardNumber] = useState('');
  const [cardNumberError, setCardNumberError] = useState('');
  const [cardResult, setCardResult] = useState<Holder>();
  const [shouldSave, setShouldSave] = useState(false);
  const lookUp = useLookUp(cardNumber);
  const cardOwner = savedCards.find(({ number }) => number === cardNumber)?.owner;

  function changeNumber(text: string) {
    const digits = digitsIn(text);
    setCardNumberError('');
    setCardNumber(digits);
    // An edit that leaves the same digits keeps the holder already found.
    if (digits !== cardNumber) setCardResult(undefined);
  }

  function inquire() {
    if (!validationRules.cardNumber(cardNumber)) return setCardNumberError(t('Validation.cardNumber'));
    Keyboard.dismiss();
    setShouldSave(false);
    setCardResult(undefined);
    lookUp.run(() => findHolder(cardNumber, isLoan), setCardResult);
  }

  function confirm() {
    if (!cardResult) return;
    const { name, family } = cardResult;
    const holder = fullName(cardResult);
    const card = { number: cardNumber, name: holder, cardName: cardNameOf(cardNumber, holder) };
    // A number that is already saved is not added again, even with shouldSave on. The caller then
    // gets the name it was saved under, or an empty name for a card that is neither saved nor to
    // be saved; cardName comes from the inquired holder in each case.
    const isNew = shouldSave && !cardOwner;
    if (isNew) dispatch(addContactDestination({ name, family, [listNameOf(isLoan)]: [card] }));
    onChosen(isNew ? card : { ...card, name: cardOwner?.name ?? '' });
  }

  return {
    cardNumber,
    cardNumberError,
    changeNumber,
    inquire,
    lookUp,
    cardResult,
    cardOwner,
    shouldSave,
    setShouldSave,
    confirm,
  };
}
