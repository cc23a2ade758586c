/*
 * Gathers the people a cheque is written to and keeps them in the store, so that the list outlasts
 * a change of step. A person is typed into the form of `usePersonForm` and joins the list through
 * the list's own button or through the footer. The footer can be used with a person still in the
 * form: `finish` is given `add`, and its result decides whether `onSubmit` follows. A removal is
 * asked about first.
 */
import { useState } from 'react';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { EmptyState } from '@/commons/components/EmptyState';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { dashboardChequeActions, type ListedPerson } from '../../digitalChequeSlice';
import { PersonList } from '../../persons/PersonList';
import { usePersonForm } from '../../persons/usePersonForm';
import { Step } from '../../pieces/ChequePage';
import { Heading } from '../../pieces/Heading';
import { ConfirmDeleteSheet } from '../../pieces/questions';

/** To whom the cheque is written. */
export function RecipientRegistration({
  onSubmit,
  onCancel,
}: {
  onSubmit: () => void;
  onCancel: () => void;
}) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const recipients = useAppSelector(({ digitalCheque }) => digitalCheque.chakadIssueRecipients);
  const form = usePersonForm();
  // Closing the sheet only turns `isOpen` off. `person` stays, so the message keeps its name while
  // the sheet goes away.
  const [removal, setRemoval] = useState<{ isOpen: boolean; person?: ListedPerson }>({ isOpen: false });

  // Replaces the whole list. A removal passes the list filtered by `id` and not by code, so a
  // person listed twice loses one entry.
  const store = (list: ListedPerson[]) => dispatch(dashboardChequeActions.setChakadIssueRecipients(list));
  const add = (person: ListedPerson) => store([...recipients, person]);

  return (
    <Step
      footer={
        <ButtonsSection
          disabled={recipients.length === 0 && !form.isComplete}
          loading={form.isAsking}
          onSubmit={() => form.finish(add) && onSubmit()}
          onCancel={onCancel}
        />
      }
    >
      <EmptyState
        type="info"
        description={t('dashboard.cheque.management.recipientRegistrationDescription')}
      />
      <Heading title={t('dashboard.cheque.registerRecipient')} icon="RecipientsInfoIcon" />
      <PersonList
        persons={recipients}
        form={form}
        addTitle={t('dashboard.cheque.registerNewRecipient')}
        onAdd={(person) => add({ ...person, shahabId: null })}
        onDelete={(person) => setRemoval({ isOpen: true, person })}
      />
      <ConfirmDeleteSheet
        isOpen={removal.isOpen}
        title={t('dashboard.cheque.management.confirmDeleteReceiver')}
        message={removal.person?.name ?? ''}
        onOk={() => store(recipients.filter(({ id }) => id !== removal.person?.id))}
        onDissmiss={() => setRemoval({ ...removal, isOpen: false })}
      />
    </Step>
  );
}
