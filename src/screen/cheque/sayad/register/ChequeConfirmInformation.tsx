/*
 * Lets the user look over a filled-in cheque and its receivers before the registration goes out.
 * `useChequeConfirmation` gets the account and `operation.send`, and gives back the data to draw,
 * the submit handler and the props of the password sheet, so this component keeps no state. The
 * operation belongs to the parent and outlives this page: `isShut` disables the submit button, and
 * `isSending` raises the waiting modal.
 */
import { View } from 'react-native';
import { addAmountSeprator, asText, toFaDigit } from '@/bank/digits';
import { LoadingModal } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { TransactionRow } from '@/commons/components/TransactionRow';
import { useTranslation } from '@/i18n';
import type { ChequeInfo as Info } from '../../digitalChequeSlice';
import { ChequePage, Step } from '../../pieces/ChequePage';
import type { useChequeOperation } from '../../useChequeOperation';
import { PasswordModal } from '../../writing/PasswordModal';
import { ReceiverList } from './ReceiverListItem';
import { useChequeConfirmation } from './useChequeConfirmation';
import type { Drawer } from './useChequeInformation';

/**
 * `handleCancel` leads back to editing; it doesn't close the registration, which is the work of
 * the operation's own `onClose`.
 */
type Props = { account: Drawer; operation: ReturnType<typeof useChequeOperation>; handleCancel: () => void };

/** The last page of a registration. */
export function ChequeConfirmInformation({ account, operation, handleCancel }: Props) {
  const { t } = useTranslation();
  // Sending is handed to the hook instead of being called here, so `handleSubmit` decides when the
  // sheet has to come first.
  const { chequeInfo, persons, handleSubmit, sheet } = useChequeConfirmation(account, operation.send);

  return (
    <ChequePage title={t('dashboard.cheque.registerChequeConfirmModalTitle')}>
      <Step
        footer={
          <ButtonsSection
            submitText={t('dashboard.cheque.submitAndRegisterCheque')}
            cancelText={t('dashboard.cheque.changeInfo')}
            disabled={operation.isShut}
            onSubmit={handleSubmit}
            onCancel={handleCancel}
          />
        }
      >
        <View style={{ gap: 8 }}>
          <ChequeInfo {...chequeInfo} />
          <ReceiverList persons={persons} />
        </View>
      </Step>
      <PasswordModal
        {...sheet}
        title={`${t('common.account')}: ${toFaDigit(asText(account.number))}`}
        notice={t('common.pleaseEnterAccountInfo')}
        placeholder={t(sheet.pin.fields.isCode ? 'common.otp' : 'common.accountPassword')}
        buttonText={t('common.submit')}
      />
      <LoadingModal isOpen={operation.isSending} message={t('common.checkingYourRequestPleaseWait')} />
    </ChequePage>
  );
}

/**
 * A missing series, serial or due date shows as a dash, so series 1201 without a serial reads
 * "1201/-". An empty `toIban` drops its row altogether.
 */
function ChequeInfo({ seriesNo, serialNo, amount, dueDate, toIban }: Info) {
  const { t } = useTranslation();
  // The label doubles as the React key below, so two rows must not carry the same one.
  const rows = [
    { name: t('dashboard.cheque.serieSerial'), value: `${seriesNo || '-'}/${serialNo || '-'}` },
    { name: t('dashboard.cheque.chequeAmount'), value: addAmountSeprator(amount), suffix: t('common.rial') },
    { name: t('dashboard.cheque.dueDate'), value: dueDate || '-' },
    ...(toIban ? [{ name: t('transferMoney.destinationIban'), value: toIban }] : []),
  ];
  return (
    <View>
      {rows.map((row) => (
        <TransactionRow key={row.name} item={row} />
      ))}
    </View>
  );
}
