/*
 * Runs one effect whenever the type, the identifier or the full length changes: first it clears a
 * name that belonged to the former identifier, then it asks the bank if the new one is full. The
 * effect's cleanup marks a running inquiry as outdated, which silences its answer, its alert and
 * its closing signal.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { bankApi } from '@/api/bankApi';
import { alertFailure, askBank } from '@/state/askBank';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { AppThunk } from '@/store';
import { dashboardChequeActions } from '../digitalChequeSlice';

type Person = { idCode: string; idType: string; sayyadId?: string };

const handleInquiryNationalCode =
  (person: Person, isWanted: () => boolean, isTold: () => boolean): AppThunk<Promise<string | undefined>> =>
  async (dispatch) => {
    const { said, failure } = await askBank(() => bankApi.getInquiryName(person));
    // Checked before the failure, so an outdated inquiry raises no alert either.
    if (!isWanted()) return undefined;
    if (!said && isTold()) dispatch(alertFailure(failure));
    return said?.name;
  };

type Form = {
  name: string;
  onName?: (name: string) => void;
  onAsking?: (isAsking: boolean) => void;
};

/**
 * Asks the bank whose a full identifier is. An answer that comes after a change counts for nothing, and the name that
 * the bank has told for another identifier goes.
 */
export function useNameInquiry(
  person: Person,
  fullLength: number | undefined,
  { name, onName, onAsking }: Form,
) {
  const dispatch = useAppDispatch();
  const page = useContext(NavigationContext);
  const { idType, idCode } = person;
  const key = `${idType} ${idCode}`;
  const former = useRef(key);
  // In the store, since a step back and forth draws the form anew.
  const toldNames = useAppSelector(({ digitalCheque }) => digitalCheque.toldNames);
  const report = useEffectEvent((known?: string) => {
    if (!known) return;
    dispatch(dashboardChequeActions.addToldName({ [key]: known.trim() }));
    onName?.(known);
  });
  const dropTold = useEffectEvent(() => {
    // Only a name equal to the one told for the former key is emptied; one typed by hand stays. If
    // the name told for "1 0012345678" is still there when the code loses a digit, it goes.
    if (former.current !== key && name && name.trim() === toldNames[former.current]) onName?.('');
    former.current = key;
  });
  const tell = useEffectEvent((isAsking: boolean) => onAsking?.(isAsking));
  // Without a navigation context, page is undefined and failures are still shown; they are held
  // back only when the page says it isn't focused.
  const inquire = useEffectEvent((isWanted: () => boolean) =>
    dispatch(handleInquiryNationalCode(person, isWanted, () => page?.isFocused() !== false)),
  );

  useEffect(() => {
    // Must precede the length check, or the old name would stay beside a half-typed identifier.
    dropTold();
    if (!idType || !idCode || idCode.length !== fullLength) return;
    let isCurrent = true;
    // Runs after the answer and again as cleanup; the flag lets it report false once per inquiry.
    const end = () => {
      if (isCurrent) tell(false);
      isCurrent = false;
    };
    tell(true);
    inquire(() => isCurrent)
      .then((known) => report(known))
      .finally(end);
    return end;
  }, [idType, idCode, fullLength]);
}
