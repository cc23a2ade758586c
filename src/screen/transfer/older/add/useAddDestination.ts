/*
 * Runs the page on which a new transfer destination is typed or scanned, looked up at the bank,
 * optionally saved to the people book and handed to the transfer. The passed `kind` supplies the
 * requests and store actions, so one flow serves the different sorts of number. The bank's answer
 * lands in the store, and local state decides whether the page shows it. An inquiry has to succeed
 * before `confirm` does anything.
 */
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isSmsi } from '@/api/channel';
import { digitsIn } from '@/bank/digits';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation, useBackKey } from '@/state/navigation';
import { soon } from '@/state/soon';
import { getContactDestinationsList } from '../../contacts/contactActions';
import type { AddParams, Kind } from './kinds';

export function useAddDestination(kind: Kind, params: Partial<AddParams>) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { result: lastResult, isAdding } = useAppSelector(kind.select);
  const book = useAppSelector((state) => state.contactDestinationsList.data);

  const [digits, setDigits] = useState('');
  const [showResult, setShowResult] = useState(false);
  const [shouldSave, setShouldSave] = useState(false);
  const [isOffline, setOffline] = useState(false);
  const [isAsking, setAsking] = useState(false);
  /** The inquiry about the number in the field. */
  const inquiry = useRef<object>(undefined);
  const [failure, setFailure] = useState<string>();

  useLayoutEffect(() => void dispatch(kind.clearData()), [dispatch, kind]);
  useEffect(() => void isSmsi().then(setOffline), []);
  // Asked for a page that was left, an owner would take the place of the next page's.
  useEffect(
    () => () => {
      inquiry.current = undefined;
    },
    [],
  );
  useBackKey({ isHeld: isAdding });

  const result = showResult ? lastResult : undefined;
  const findSaved = () =>
    book?.find((person) => person[kind.bookList(params)]?.some(({ number }) => number === result?.number));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a book that comes after the result moves no button
  const savedContact = useMemo(findSaved, [result]);

  function type(text: string) {
    const typed = digitsIn(text);
    // Set before the comparison, since `digits` is the value of the last render. If 30707155920
    // and then 3070715592 arrive between two renders, returning first would keep the longer
    // number.
    setDigits(typed);
    if (typed === digits) return;
    // An answer that is still on its way would take the result's place.
    if (!kind.isCard || isAsking) setShowResult(false);
    inquiry.current = undefined;
    setAsking(false);
  }

  async function inquire(number = digits) {
    Keyboard.dismiss();
    setAsking(true);
    // A fresh object marks this run. Typing, leaving the page or a newer inquiry replaces it, and
    // the checks after both awaits then drop the outdated answer.
    const own = {};
    inquiry.current = own;
    if (!isOffline) await soon(dispatch(getContactDestinationsList()));
    if (inquiry.current !== own) return;
    const reason = await dispatch(kind.inquire(number, params));
    if (inquiry.current !== own) return;
    setAsking(false);
    if (reason) return setFailure(reason);
    // The field is emptied on success alone, so a number that failed can be corrected and asked
    // about again.
    setDigits('');
    setShowResult(true);
    if (!kind.isCard) setShouldSave(false);
  }

  async function confirm() {
    if (!result) return;
    Keyboard.dismiss();
    for (const action of kind.handOn(result, params)) dispatch(action);
    // Searched anew, because `savedContact` keeps what the book held when the result came. A book
    // that loaded later still prevents a second saving.
    if (shouldSave && !findSaved()) {
      const reason = await dispatch(kind.save(result, params));
      dispatch(pickerActions.bookChanged());
      if (reason) return setFailure(reason);
    }
    // Back to the form, past the picker.
    if (params.isLoan) navigation.pop(2);
    else navigation.navigate('transferScreen');
  }

  return {
    digits,
    type,
    scan(text: string) {
      // The number is also passed on directly, as `digits` changes with the next render.
      setDigits(digitsIn(text));
      void inquire(digitsIn(text));
    },
    canInquire: digits.length >= kind.digits.min,
    isInquiring: isAsking,
    inquire: () => void inquire(),
    result,
    canSave: !isOffline && !result?.isWithoutInquiry,
    shouldSave,
    setShouldSave,
    savedContact,
    isAdding,
    confirm,
    goBack: navigation.goBack,
    failure,
    dismiss: () => setFailure(undefined),
  };
}
