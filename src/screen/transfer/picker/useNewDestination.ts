/*
 * Keeps what is typed as a new destination, has the bank name its owner, and either goes on with
 * that destination or tells why it can't. A card or an IBAN is asked about as soon as it has its
 * full length, an account number or a government funds card only through handleInquiry. The answer
 * comes back through the picker slice and counts only while it matches what is typed. Both buttons
 * meet in goOn, which passes the destination to chooseDestination and then calls onChosen. What
 * differs between the three types is looked up in tables by type.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard } from 'react-native';
import { getBankInfo } from '@/bank/bankDirectory';
import { verifyCardNumber } from '@/bank/cardNumberUtils';
import { getExistingItemInContacts } from '@/bank/contacts';
import { cardNumberIsLoan } from '@/bank/destinationKinds';
import { codeIn, digitsIn } from '@/bank/digits';
import { isGovernmentFundsTransfer } from '@/bank/governmentFunds';
import { isShebaValid } from '@/bank/iban';
import { nameOf } from '@/domain/operation/transferMoney/transferMoneySlice';
import { type DestinationType, type InquiryItem, pickerActions } from '@/domain/pickers/pickerSlice';
import { type TextKey, useTranslation } from '@/i18n';
import { alertFailure } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { isLoanCode } from '../smart/transferKind';
import { NO_GROUPS } from './CardNumberBoxes';
import { chooseDestination } from './chooseDestination';
import { destinationRequests } from './destinationRequests';
import { destinationTexts } from './destinationTexts';

const hasName = (result: InquiryItem) => nameOf(result) !== '';

const kinds = {
  account: {
    longest: 21,
    // Ten digits are the least and `longest` the most, so an account number's length alone can't
    // tell when typing is over.
    isValid: (number: string) => number.length >= 10,
    isComplete: ({ accountNumber }: InquiryItem) => Boolean(accountNumber),
    ownerOf: nameOf,
  },
  card: {
    longest: 16,
    isValid: verifyCardNumber,
    isComplete: hasName,
    ownerOf: nameOf,
  },
  iban: {
    longest: 24,
    // The customer types the 24 digits alone, and the check needs the country code in front of
    // them.
    isValid: (number: string) => isShebaValid(`IR${number}`),
    isComplete: hasName,
    ownerOf: (result: InquiryItem) => result.owner || nameOf(result),
  },
};

/** Between an account and a card money moves only to pay a loan. */
function findBrokenRelation(source: string | null, type: DestinationType, result: InquiryItem) {
  // With no source chosen yet, `source` is null and neither rule applies.
  if (source === 'account' && type === 'card' && !cardNumberIsLoan(result.cardNumber ?? ''))
    return ['common.account', 'common.loanCard'] as const;
  if (source === 'card' && type === 'account' && !isLoanCode(result.targetCode))
    return ['common.card', 'common.loanAccount'] as const;
  return undefined;
}

/** A number that is typed, whose it is, and the two ways to go on with it. */
export function useNewDestination(type: DestinationType, onChosen: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { inquiryItem, inquiryDestinationList, showInquiryLoading, selectedTransferSource } = useAppSelector(
    ({ picker }) => picker,
  );
  const [groups, setGroups] = useState(NO_GROUPS);
  const [digits, setDigits] = useState('');
  const [typedPaymentId, setPaymentId] = useState('');
  /** An account number has no fixed length, so it is judged only once it is asked about. */
  const [judged, setJudged] = useState<string>();

  const { longest, isValid, isComplete, ownerOf } = kinds[type];
  const { numberField, lists } = destinationRequests[type];
  const texts = destinationTexts[type];
  // The card's boxes and the single field have states of their own; the type decides which of them
  // is read.
  const number = type === 'card' ? groups.join('') : digits;
  const isGovernmentFunds = type === 'card' && isGovernmentFundsTransfer(number);
  // Left empty for other cards, so that an id typed earlier for a government funds card is neither
  // sent nor compared with the answer.
  const paymentId = isGovernmentFunds ? typedPaymentId : '';
  // `judged` starts undefined, so an empty account number shows no error at first. Once '123' has
  // been asked about it shows one, which goes again when the number becomes '1234'.
  const isWhole = type === 'account' ? number === judged : number.length === longest;

  // An answer counts for the very number and payment id that it was asked for.
  const isAnswered = inquiryItem[numberField] === number && inquiryItem.paymentId === paymentId;
  const result: InquiryItem = isAnswered ? inquiryItem : {};
  const owner = ownerOf(result);
  const holder = lists
    .map((list) => getExistingItemInContacts(inquiryDestinationList, result[numberField], list, 'number'))
    .find(Boolean)?.selectedContact;

  const handleInquiry = () => {
    // Set before the check, so that an account number that fails it shows its error although
    // nothing is sent.
    setJudged(number);
    if (!isValid(number)) return;
    // The empty item also ends an inquiry that still runs, because the worker races against it.
    // Dispatched after getInquiry it would give up the new inquiry instead.
    dispatch(pickerActions.setInquiryItem({}));
    dispatch(pickerActions.getInquiry({ type, number, paymentId }));
  };

  const asksByItself = type !== 'account' && !isGovernmentFunds;
  // As an effect event it reads the newest number without being a dependency, so a mere rerender,
  // such as the one after a failed answer, doesn't ask again.
  const inquire = useEffectEvent(handleInquiry);
  useEffect(() => {
    if (asksByItself && number.length === longest) inquire();
  }, [asksByItself, number, longest]);

  const refuse = (text: TextKey) => {
    dispatch(alertFailure(t(text)));
  };

  // The order of the branches decides which obstacle is told: first a forbidden pair of source and
  // destination, then a lacking answer, then an incomplete one, and last a destination that is
  // already saved, which matters only when saving.
  const goOn = (saves: boolean) => {
    // A second tap while the picker closes would save twice.
    if (!navigation.isFocused()) return;
    Keyboard.dismiss();
    const broken = findBrokenRelation(selectedTransferSource.type, type, result);
    if (broken) {
      const [source, destination] = broken.map((key) => t(key));
      const message = t('validations.destinationToSourceRelation', { source, destination });
      dispatch(commonActions.setShowToast({ duration: 1500, showToast: true, type: 'error', message }));
    } else if (asksByItself && !isAnswered && isWhole && isValid(number)) {
      // Its inquiry was given up, or has failed.
      handleInquiry();
    } else if (!isComplete(result)) {
      // Empties the boxes of a card for another try; the digits of an account or an IBAN stay as
      // typed.
      setGroups(NO_GROUPS);
      refuse(result.isWithoutInquiry ? 'common.noInquiry' : texts.incomplete);
    } else if (saves && holder) refuse(texts.saved);
    else {
      // A card shows by its number that it is a loan's, while the others depend on the targetCode
      // in the bank's answer.
      const isLoan = type === 'card' ? cardNumberIsLoan(number) : isLoanCode(result.targetCode);
      const loanType = type === 'card' ? 'loanCard' : 'loanAccount';
      // Filtering leaves no stray dash: without an owner the name is the bank's alone.
      const entity = { name: [owner, getBankInfo(number).name].filter(Boolean).join(' - '), number };
      dispatch(
        chooseDestination(
          { key: number, type, title: null, entity, isLoan, loanType: isLoan ? loanType : null },
          { paymentId, save: saves ? result : undefined },
        ),
      );
      onChosen();
    }
  };

  return {
    number,
    longest,
    groups,
    setGroups,
    setNumber: (text: string) => setDigits(digitsIn(text)),
    isGovernmentFunds,
    typedPaymentId,
    setPaymentId: (text: string) => setPaymentId(codeIn(text)),
    error: isWhole && !isValid(number) ? t('validations.isInvalid', { field: t(texts.number) }) : '',
    owner,
    /** What the bank says in place of the owner. */
    objection:
      (Number(result.errorCode) && result.extendedMessage) ||
      (result.isWithoutInquiry ? t('common.noInquiry') : undefined),
    holder,
    isInquiring: showInquiryLoading,
    canInquire: type === 'account' ? number !== '' : isWhole && isValid(number) && paymentId !== '',
    canSave: type === 'account' ? number !== '' : !holder && isComplete(result),
    handleInquiry,
    handleContinuePressed: () => goOn(false),
    handleSaveAndContinuePressed: () => goOn(true),
  };
}
