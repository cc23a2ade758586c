/*
 * Holds the first form of a registration: the account, the cheque's own fields and its identifying
 * numbers. The account list comes from the store, widened by `offered`, and the general fields are
 * left to `useChequeForm`. `submit` writes the whole to the `digitalCheque` state and passes the
 * chosen account to the caller, which has to keep it, as the store doesn't get it from here.
 */
import { useState } from 'react';
import type { AccountPinOptions } from '@/domain/pin/useAccountPin';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { SAYAD_ID_LENGTH } from '../../chakadFormHelpers';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import type { GuardedLeaf } from '../../paper/series/guardedLeaf';
import { isCurrent } from '../../pieces/currentAccounts';
import { useChequeForm } from '../../writing/useChequeForm';

/** The account on which the cheque is drawn. */
export type Drawer = Pick<AccountDto, 'number'> & AccountPinOptions['account'] & { iban?: string | null };

/** How the menu of a leaf names that account. */
export type NamedAccount = Omit<GuardedLeaf, 'series' | 'serial'>;

/** The current accounts, and the named one in any case: its leaf must never go out under another. */
function offered(accounts: AccountDto[], named?: NamedAccount): Drawer[] {
  // Without `named` the comparison is with `undefined`, so just the current accounts remain.
  const listed = accounts.filter((one) => one.number === named?.accountNumber || isCurrent(one));
  if (!named || listed.some(({ number }) => number === named.accountNumber)) return listed;
  const { accountNumber: number, tokenType: tokenTypeId, ...password } = named;
  // The named account isn't among the customer's records, so an entry is made from what the leaf
  // tells. It goes first: with `named` for account 7 and current accounts 3 and 5, the list is 7,
  // 3, 5. Such an entry has no `iban`.
  return [{ number, tokenTypeId, ...password }, ...listed];
}

export function useChequeInformation(onSubmitForm: (account: Drawer) => void, named?: NamedAccount) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const chequeInfo = useAppSelector(({ digitalCheque }) => digitalCheque.chequeInfo);
  const accounts = offered(
    useAppSelector(({ account }) => account.accounts),
    named,
  );
  const [chosen, choose] = useState(named?.accountNumber);
  // Falls back to the first account when nothing has been chosen or the chosen number isn't
  // listed. With an empty list it is undefined, and `submit` then does nothing.
  const account = accounts.find(({ number }) => number === chosen) ?? accounts.at(0);

  const form = useChequeForm(chequeInfo, account?.iban);
  // The stored cheque only seeds these fields on the first render. Later edits stay local until
  // `submit`, so a fresh registration needs the stored cheque emptied before this page opens.
  const [sayyadId, setSayyadId] = useState(chequeInfo.sayyadId ?? '');
  const [serialNo, setSerialNo] = useState(chequeInfo.serialNo ?? '');
  const [seriesNo, setSeriesNo] = useState(chequeInfo.seriesNo ?? '');
  const isIdWhole = sayyadId.length === SAYAD_ID_LENGTH;
  const idError =
    form.isChecked && !isIdWhole
      ? t('validations.equalIsWrong', { field: t('dashboard.cheque.sayyadId'), equal: SAYAD_ID_LENGTH })
      : '';

  function submit() {
    // `validate` stands first so that it runs on each submit, also when the `sayyadId` is too
    // short.
    if (!form.validate() || !isIdWhole || !account) return;
    // The registry isn't told the reason.
    const { reasonCode: _, ...written } = form.values;
    // Must come before `onSubmitForm`, which may turn to a page that reads the cheque from the
    // store.
    dispatch(dashboardChequeActions.setRegistrationChequeInfo({ ...written, serialNo, seriesNo, sayyadId }));
    onSubmitForm(account);
  }

  return {
    accounts,
    account,
    choose,
    form,
    sayyadId: { value: sayyadId, onChange: setSayyadId, errorText: idError },
    serial: { value: serialNo, onChange: setSerialNo },
    serie: { value: seriesNo, onChange: setSeriesNo },
    showsErrors: form.showsErrors || Boolean(idError),
    submit,
  };
}
