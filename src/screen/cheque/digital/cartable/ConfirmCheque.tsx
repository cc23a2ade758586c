import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { issuerRows } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { ConfirmationModal } from '../../pieces/questions';
import { SayadIdForm } from '../../pieces/SayadIdForm';
import { Waiting } from '../../pieces/Waiting';
import type { HandOver } from '../../reads';
import { useConfirmCheque } from './useConfirmCheque';

const questions = {
  confirm: ['dashboard.cheque.confirmChequeBook', 'dashboard.cheque.confirmMessage', 'check'],
  refuse: ['dashboard.cheque.refuseCheque', 'dashboard.cheque.refuseMessage', 'close'],
} as const;

/** The receiver of a digital cheque accepts or refuses it. */
export default function ConfirmCheque({ route }: PageProps<'confirmDigitalCheque', HandOver>) {
  const { t } = useTranslation();
  const { inquiry, operation, status, question, ask, handleBackPress } = useConfirmCheque(
    route.params?.sayadId,
  );
  const [title, message, icon] = questions[status];

  return (
    <ChequePage title={t('dashboard.cheque.confirmRegisteredCheque')} onBack={handleBackPress}>
      {inquiry.answer ? (
        <Step
          footer={
            <ButtonsSection
              submitText={t('dashboard.cheque.confirmChequeBook')}
              cancelText={t('dashboard.cheque.refuseCheque')}
              onSubmit={() => ask('confirm')}
              onCancel={() => ask('refuse')}
            />
          }
        >
          <ChequeDetails cheque={inquiry.answer} rows={issuerRows} />
          <PersonBoxes
            persons={inquiry.answer.holders}
            title={t('dashboard.cheque.management.recipientInfo')}
            pluralTitle={t('dashboard.cheque.management.recipientsInfo')}
          />
        </Step>
      ) : (
        <SayadIdForm inquiry={inquiry} notice={t('dashboard.cheque.digitalChequeConfirmDescription')} />
      )}
      <ConfirmationModal {...question} title={t(title)} message={t(message)} icon={icon} />
      <Waiting isOpen={operation.isSending} />
      {operation.dialog}
    </ChequePage>
  );
}
