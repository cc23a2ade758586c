/*
 * Shows a cheque that arrives complete in the route and sends it by `addSayadCheque`.
 * `Confirmation` runs the flow: `isPinGiven` decides whether a press may go on to `send`, and the
 * password sheet in the overlay gets the same `confirm` as its submit. The account's password type
 * is read afresh, since the body was filled in earlier. A receipt replaces this page; an unknown
 * outcome leaves two pages at once.
 */
import { useState } from 'react';
import { toFaDigit } from '@/bank/digits';
import { Confirmation } from '@/domain/operation/Confirmation';
import { toastFailure } from '@/domain/pin/dynamicPin';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { PasswordModal } from '../../writing/PasswordModal';
import { addSayadCheque, type NewCheque, newChequeRows } from './addSayadCheque';
import { ReceiverList } from './ReceiverListItem';

/**
 * One shared object, because the page recognises a missing body by identity (`body === noCheque`);
 * it then shows no rows and isn't ready.
 */
const noCheque: NewCheque = { persons: [], SourceAccountInfo: { AccountNumber: '', passwordType: 0 } };

/** Registers the cheque whose receivers "chequeAddReciever" has collected. */
export default function ConfirmNewCheque({
  navigation,
  route,
}: PageProps<'confirmNewCheque', { body: NewCheque }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [openAccount, setOpenAccount] = useState(false);
  const body = route.params?.body ?? noCheque;
  const { AccountNumber, ...account } = body.SourceAccountInfo;
  // The body may be older than the account list. When it says 2 and the store has 3 by now, 3
  // decides whether a PIN is asked, and 3 is sent.
  const { passwordType, tokenTypeId, tokenSerial } = useLatestRecord({ ...account, number: AccountNumber });
  const SourceAccountInfo = { ...body.SourceAccountInfo, passwordType };
  // The type may come as a string, so '3' is turned into 3 for the hook.
  const pin = useAccountPin({
    account: { number: AccountNumber, passwordType: Number(passwordType), tokenTypeId, tokenSerial },
    service: 'PichakRegisterCheque',
    amount: body.amount,
    onFailure: toastFailure,
  });

  /** The page's button only opens the sheet where a password is asked; the sheet's own button sends. */
  function isPinGiven() {
    // With a PIN asked, the first press finds the sheet closed, gives false and opens it. The
    // second, from the sheet with a complete PIN, gives true and closes it. Where no PIN is asked,
    // the first press already passes.
    const isGiven = !pin.isAsked || (openAccount && pin.isComplete);
    setOpenAccount(!isGiven);
    return isGiven;
  }

  return (
    <Confirmation
      title={t('ChequeScreen.newConfirmTitle')}
      rows={body === noCheque ? [] : newChequeRows(body)}
      buttonText={t('ChequeScreen.confirm')}
      cancelText={t('ChequeScreen.edit')}
      isReady={body !== noCheque}
      validate={isPinGiven}
      send={() => dispatch(addSayadCheque({ ...body, SourceAccountInfo }, pin.accountInfo.accountPin))}
      onReceipt={({ batchDetails }) => navigation.replace('receiptCheque', { batchDetails })}
      // The registry may have it already, so the filled list of receivers goes too.
      onUnknown={() => navigation.pop(2)}
      overlay={(confirm) => (
        <PasswordModal
          isVisible={openAccount}
          onClose={() => {
            // Closing by hand forgets the PIN, so the sheet opens empty next time. `isPinGiven`
            // closes the sheet without clearing, because `send` still has to read the PIN.
            setOpenAccount(false);
            pin.clear();
          }}
          pin={pin}
          title={t('ChequeScreen.accountNumberInfo', { AccountNumber: toFaDigit(AccountNumber) })}
          notice={t('ChequeScreen.enterAccountInfo')}
          buttonText={t('main.confirm')}
          isReady={pin.isComplete}
          onSubmit={confirm}
        />
      )}
    >
      <ReceiverList persons={body.persons} />
    </Confirmation>
  );
}
