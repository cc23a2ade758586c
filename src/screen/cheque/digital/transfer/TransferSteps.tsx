/*
 * Draws the two steps after the cheque's information: the form for recipients and details, and the
 * confirmation that sends the transfer. The entries live in `transfer.form`, above both steps, so
 * going back to edit loses nothing. `toConfirmation` moves on only if the form's `submit`
 * succeeds, and `handleTransfer` then builds the request from that same form and the cheque's ID.
 */
import type { ChakadCheque } from '@/api/answers/chakad';
import { ChequeInfoBox } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { type TextKey, useTranslation } from '@/i18n';
import { PersonList } from '../../persons/PersonList';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { Step } from '../../pieces/ChequePage';
import type { RowList } from '../../pieces/chequeRows';
import { IbanField } from '../../pieces/fields';
import { Heading } from '../../pieces/Heading';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { DescriptionField } from '../../pieces/purposeFields';
import { ReasonCodeField } from '../../writing/chequeFields';
import type { Transfer } from './useTransferCheque';

/**
 * `typeLabel` is used by the confirmation only; the form makes no use of it.
 */
type Props = { transfer: Transfer; cheque: ChakadCheque; typeLabel?: TextKey };

/** What follows the cheque's information: the form of its transfer, then the confirmation. */
export const TransferSteps = (props: Props) =>
  props.transfer.step === 'confirmation' ? <ConfirmTransaction {...props} /> : <TransferDetails {...props} />;

/**
 * The button opens once `isComplete` holds, which looks at whether fields are filled and not at
 * whether the IBAN is right. That is tested on submit: a wrong IBAN keeps this step on show and
 * makes `ibanError` appear at its field.
 */
function TransferDetails({ transfer: { form, toConfirmation, back } }: Props) {
  const { t } = useTranslation();
  // Each field below sends only its own part to `change`, so typing a description leaves the IBAN
  // and the reason alone.
  const { ibanNumber, description, reason } = form.chequeDetails;
  return (
    <Step
      footer={
        <ButtonsSection
          disabled={!form.isComplete}
          loading={form.personForm.isAsking}
          onSubmit={toConfirmation}
          onCancel={back}
        />
      }
    >
      <EmptyState type="info" description={t('dashboard.cheque.transferDigitalChequeDescription')} />
      <Heading title={t('dashboard.cheque.management.recipientsInfo')} icon="RecipientsInfoIcon" />
      <PersonList
        persons={form.receivers}
        form={form.personForm}
        addTitle={t('dashboard.cheque.registerNewRecipient')}
        onAdd={form.add}
        onDelete={form.remove}
      />
      <Heading title={t('common.details')} icon="ChequeDetailsIcon" />
      <IbanField
        value={ibanNumber}
        onChange={(digits) => form.change({ ibanNumber: digits })}
        errorText={form.ibanError}
      />
      <DescriptionField value={description} onChange={(text) => form.change({ description: text })} />
      <ReasonCodeField
        label={t('dashboard.cheque.for')}
        value={reason}
        onChange={(code) => form.change({ reason: code })}
      />
    </Step>
  );
}

/**
 * The amount is read from `amountRial` here, whereas the confirmation of a new cheque reads
 * `amount`.
 */
const rows: RowList = [
  'sayadId',
  'seriesSerial',
  'dueDate',
  'branchCode',
  ['amountRial', 'common.amount'],
  'description',
];

/**
 * Sets the cheque beside what was entered for its transfer: the first box comes from `cheque`, the
 * recipients and the last box from `form`. An IBAN left empty and a reason without a name show as
 * '-'.
 */
function ConfirmTransaction({ transfer, cheque, typeLabel }: Props) {
  const { t } = useTranslation();
  const { form, operation } = transfer;
  // One handler serves the three edit buttons, since recipients and details are entered in the
  // same step. It is undefined once the operation is shut, so the entries can't be changed after
  // that.
  const onEdit = operation.isShut ? undefined : transfer.toDetails;
  return (
    <Step
      footer={
        <ButtonsSection
          submitText={t('common.transfer')}
          loading={operation.isSending}
          disabled={operation.isShut}
          onSubmit={() => transfer.handleTransfer(cheque)}
          onCancel={transfer.back}
        />
      }
    >
      <ChequeDetails cheque={cheque} rows={rows} onEdit={onEdit} />
      <PersonBoxes
        persons={form.receivers}
        title={t('dashboard.cheque.management.recipientsInfo')}
        typeLabel={typeLabel}
        onEdit={onEdit}
      />
      <Heading title={t('common.details')} icon="ChequeDetailsIcon" onEdit={onEdit} />
      <ChequeInfoBox
        items={[
          { key: t('common.ibanNumber'), value: form.toIban ?? '-' },
          { key: t('common.description'), value: form.chequeDetails.description },
          { key: t('dashboard.cheque.for'), value: form.reasonName || '-' },
        ]}
      />
      {operation.dialog}
    </Step>
  );
}
