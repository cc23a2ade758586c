/*
 * Collects what is written on a cheque and hands it to the store once it passes. The stored
 * entries and the IBAN read for the account both go into the form hook, which in turn supplies
 * each field with its props. Submitting validates, stores the values and then calls `onSubmit`, in
 * that order.
 */
import { View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useRead } from '@/state/useRead';
import { dashboardChequeActions } from '../../digitalChequeSlice';
import { Step } from '../../pieces/ChequePage';
import { IbanField } from '../../pieces/fields';
import { DescriptionField } from '../../pieces/purposeFields';
import { getChequeList } from '../../reads';
import {
  ChequeAmountField,
  DueDateField,
  ReasonCodeField,
  SourceIbanField,
} from '../../writing/chequeFields';
import { useChequeForm } from '../../writing/useChequeForm';

type Props = { accountNumber: string; onSubmit: () => void; onCancel: () => void };

/** What is written on the cheque. */
export function ChequeInformation({ accountNumber, onSubmit, onCancel }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ digitalCheque }) => digitalCheque.chakadChequeInfo);
  // Until the read has an answer, the IBAN handed to the form is undefined.
  const form = useChequeForm(stored, useRead(getChequeList, accountNumber).answer?.accountIBan);
  // Of the values, these three must be non-empty before the button opens. The reason code and the
  // destination IBAN aren't tested here.
  const { amount, description, dueDate } = form.values;

  function submit() {
    // A failed validation leaves the store and the step as they were. The dispatch has to come
    // before `onSubmit`, since the confirmation reads the cheque from the store.
    if (!form.validate()) return;
    dispatch(dashboardChequeActions.setChakadRegistrationChequeInfo(form.values));
    onSubmit();
  }

  return (
    <Step
      footer={
        <ButtonsSection
          disabled={!amount || !description || !dueDate || form.showsErrors}
          onSubmit={submit}
          onCancel={onCancel}
        />
      }
    >
      <View style={{ marginBottom: 8 }}>
        <EmptyState type="info" description={t('dashboard.cheque.management.registerChequeDescription')} />
      </View>
      <ChequeAmountField {...form.field('amount')} />
      <ReasonCodeField {...form.field('reasonCode')} />
      <DueDateField label={t('dashboard.cheque.dueDate')} {...form.field('dueDate')} />
      <SourceIbanField {...form.srcIban} />
      <IbanField label={t('dashboard.cheque.destinationIban')} {...form.field('toIban')} />
      <DescriptionField {...form.field('description')} />
    </Step>
  );
}
