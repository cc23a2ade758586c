/*
 * Asks the customer to agree to blocking one cheque and to prove it with the account's PIN, then
 * dispatches `blockCheque`. The leaf and its account's PIN settings come from the route.
 */
import { Confirmation } from '@/domain/operation/Confirmation';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useLatestRecord } from '@/domain/records/useLatestRecord';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { blockCheque, leafRows } from '../paperOperations';
import { accountOf, type GuardedLeaf } from './guardedLeaf';

export default function BlockCheque({ route }: PageProps<'blockChequeScreen', GuardedLeaf>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leaf = route.params ?? {};
  // With no params the serial is '', which keeps `isReady` false, so nothing can be sent for an
  // unknown cheque.
  const { series = '', serial = '' } = leaf;
  // Nothing is paid, but the bank wants an amount for this code.
  const pin = useAccountPin({
    account: useLatestRecord(accountOf(leaf)),
    service: 'BlockCheque',
    amount: 1,
  });

  // The rows show the leaf from the route, while the account number that is sent comes from
  // `pin.accountInfo`.
  return (
    <Confirmation
      title={t('ChequeScreen.blockCheque')}
      leaveIcon="close"
      rows={leafRows(leaf)}
      agreement={t('ChequeScreen.AgreeWithThis')}
      isReady={serial !== '' && pin.isComplete}
      send={() => dispatch(blockCheque({ series, serial }, pin.accountInfo))}
      onUnknown={null}
    >
      <AccountPinField {...pin.fields} />
    </Confirmation>
  );
}
