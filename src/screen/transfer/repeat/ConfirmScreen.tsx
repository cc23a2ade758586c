/*
 * Confirms a transfer that another page has prepared, with one component for transfers from an
 * account and one for those from a card. Each gives useConfirmTransfer a function that does the
 * sending, and gets back the page's props, the reason and the switch for keeping the transfer. An
 * account may still have to be asked for its PIN here, whereas a card's secrets arrive in
 * sourceInfo. In repeat mode the page asks for a reason; otherwise it offers to keep the transfer.
 */
import { BackHeader } from '@/commons/ktv/BackHeader';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Screen } from '@/commons/ktv/Screen';
import { colors } from '@/commons/ui/theme';
import { Confirmation } from '@/domain/operation/Confirmation';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import { TO_OTHER_BANKS } from '@/domain/pin/dynamicPin';
import { useAccountPin } from '@/domain/pin/useAccountPin';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import { MissingRules } from '../form/MissingRules';
import { noPinLimit } from '../form/noPinLimit';
import { ReasonField } from '../form/ReasonField';
import { useRevealedBalance } from '../form/useRevealedBalance';
import { Withdrawable } from '../form/Withdrawable';
import type { AccountTransfer, CardTransfer, PreparedTransfer } from './prepared';
import { doCardTransfer, transferAccountMoney } from './transferActions';
import { selectSourceAccount, useConfirmTransfer } from './useConfirmTransfer';

/** Shows a prepared transfer, asks for what it still lacks, and sends it. */
export default function ConfirmScreen({ route }: PageProps<'confirmTransfer', PreparedTransfer>) {
  // The cast admits undefined, so a page opened without params falls through to NothingToConfirm
  // instead of failing on transferType.
  const transfer = route.params as PreparedTransfer | undefined;
  if (transfer?.transferType === 'hesabi') return <FromAccount {...transfer} />;
  if (transfer?.transferType === 'card2card') return <FromCard {...transfer} />;
  return <NothingToConfirm />;
}

/**
 * The service for which a PIN is asked, by typeCode. A transfer within the bank has no typeCode
 * and is looked up as 'internal'.
 */
const pinServices = {
  internal: 'TransferMoney',
  paya: TO_OTHER_BANKS,
  satna: TO_OTHER_BANKS,
  pol: 'InstantPayment',
};

function FromAccount(transfer: AccountTransfer) {
  const { body, fromRepetetive } = transfer;
  const { source, sourcePass, typeCode = 'internal' } = body;
  const { t } = useTranslation();
  const configs = useAppSelector(({ transferMoney }) => transferMoney.configs);
  const listed = useAppSelector((state) => selectSourceAccount(state, transfer));
  // The listed account comes first. If the selector finds none, the prepared body serves, with its
  // tokenType renamed to the tokenTypeId that the PIN hook expects.
  const { passwordType, tokenTypeId, tokenSerial } = listed ?? { ...body, tokenTypeId: body.tokenType };
  // A PIN that came with the transfer leaves no account to ask for, hence the null.
  const pin = useAccountPin({
    account: sourcePass ? null : { number: source, passwordType, tokenTypeId, tokenSerial },
    service: pinServices[typeCode],
    amount: body.amount,
    destination: body.dist,
    noPinUpTo: noPinLimit(configs, typeCode),
    withoutType: 'optional',
  });
  // Uses `||`, so an empty sourcePass counts as none and the typed PIN is taken.
  const accountPin = sourcePass || pin.accountInfo.accountPin;
  const form = useConfirmTransfer(transfer, (confirmed) =>
    transferAccountMoney({ accountNumber: source, accountPin, passwordType }, body, confirmed),
  );
  const balance = useRevealedBalance('account', form.sourceId);
  // Paya and Satna share the service TO_OTHER_BANKS, so this one comparison gives both the note
  // and leaves 'internal' and 'pol' without it.
  const ibanNote = pinServices[typeCode] === TO_OTHER_BANKS ? t('transferMoney.paymentIbanReasonInfo') : '';

  return (
    <Confirmation {...form.page} isReady={form.hasReason && pin.isComplete}>
      {form.sourceId !== undefined && <Withdrawable {...balance} />}
      {fromRepetetive ? <ReasonField {...form.why} note={ibanNote} /> : <KeepSwitch {...form} />}
      {pin.lacksLimit && <MissingRules />}
      <AccountPinField
        {...pin.fields}
        placeholder={pin.fields.isCode ? t('TransferScreen.otp') : undefined}
        failureTitle={t('main.error')}
      />
    </Confirmation>
  );
}

/**
 * Ready as soon as there is a reason, since no secret is asked for on this page.
 */
function FromCard(transfer: CardTransfer) {
  const { body, sourceInfo, fromRepetetive } = transfer;
  // The one-time password is passed on only for sourcePassType 1; for other types an empty one
  // replaces whatever sourceInfo holds.
  const oTPPassword = body.sourcePassType === 1 ? sourceInfo.oTPPassword : '';
  const form = useConfirmTransfer(transfer, (confirmed) =>
    doCardTransfer({ ...sourceInfo, oTPPassword }, body, confirmed),
  );
  return (
    <Confirmation {...form.page} isReady={form.hasReason}>
      {fromRepetetive ? <ReasonField {...form.why} /> : <KeepSwitch {...form} />}
    </Confirmation>
  );
}

/**
 * Takes the whole form that useConfirmTransfer returns, so both kinds of transfer can spread
 * theirs into it.
 */
function KeepSwitch({ repetitive, setRepetitive }: ReturnType<typeof useConfirmTransfer>) {
  const { t } = useTranslation();
  return (
    <KTVCheckBox
      text={t('ConfirmScreen.addToRepeatetive')}
      isChecked={repetitive}
      toggle={setRepetitive}
      style={{ justifyContent: 'flex-start', minHeight: 44 }}
      textStyle={{ color: colors.grayText }}
    />
  );
}

/**
 * Keeps the header with its way back, so that the customer isn't stuck on an empty page.
 */
function NothingToConfirm() {
  const { t } = useTranslation();
  return (
    <Screen>
      <BackHeader title={t('ConfirmScreen.confirmTransfer')} onBack={useAppNavigation().goBack} />
    </Screen>
  );
}
