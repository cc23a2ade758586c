/*
 * Shows the written cheque and its recipients for a last look and starts the registration.
 * `useChequeConfirm` derives the cheque, the recipients and the password sheet's props from the
 * store and the `issuing` props. The button either sends at once or opens the sheet, whose own
 * submit then sends.
 */
import { toPersian } from '@/bank/digits';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { useTranslation } from '@/i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { Step } from '../../pieces/ChequePage';
import type { RowList } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { PasswordModal } from '../../writing/PasswordModal';
import { type Issuing, useChequeConfirm } from './useChequeConfirm';
import { STEP } from './useRecipientRegistration';

/**
 * A pair puts a text key beside the field, so `toIban` goes with `common.ibanNumber`.
 */
const rows: RowList = [
  'sayadId',
  'seriesSerial',
  'dueDate',
  ['toIban', 'common.ibanNumber'],
  'amount',
  'description',
];

type Props = Issuing & { onEdit: (step: number) => void; onCancel: () => void };

/** The cheque as it will be signed. */
export function ConfirmTransaction({ onEdit, onCancel, ...issuing }: Props) {
  const { t } = useTranslation();
  const { cheque, receivers, register, password } = useChequeConfirm(issuing);
  const { account, operation } = issuing;
  // Binds the handler to one step: `edit(STEP.recipients)` gives a function that calls
  // `onEdit(1)`. Once the operation is shut it gives undefined, so neither box offers a way back
  // into the form.
  const edit = (step: number) => (operation.isShut ? undefined : () => onEdit(step));

  return (
    <Step
      footer={
        <ButtonsSection
          submitText={t('dashboard.cheque.management.register')}
          loading={operation.isSending}
          disabled={operation.isShut}
          onSubmit={register}
          onCancel={onCancel}
        />
      }
    >
      <ChequeDetails cheque={cheque} rows={rows} onEdit={edit(STEP.information)} />
      <PersonBoxes
        persons={receivers}
        title={t('dashboard.cheque.management.recipientsInfo')}
        typeLabel="dashboard.cheque.personType"
        onEdit={edit(STEP.recipients)}
      />
      <PasswordModal
        {...password}
        title={t('dashboard.cheque.enterAccountPassword')}
        notice={`${t('common.accountNumber')}: ${toPersian(account.number)}`}
        buttonText={t('common.confirmRegister')}
        closeText={t('common.goBack')}
      />
    </Step>
  );
}
