import { useState } from 'react';
import { SignModal } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { useTranslation } from '@/i18n';
import { PersonList } from '../../persons/PersonList';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { faceRows } from '../../pieces/chequeRows';
import { Heading } from '../../pieces/Heading';
import { Recipients } from '../Recipients';
import { NoCheque, Unanswered } from '../Unanswered';
import { useGuarantorDetermination } from './useGuarantorDetermination';

/** The drawer names the guarantors of the chosen leaf, and signs the list. */
export default function GuarantorDetermination() {
  const { t } = useTranslation();
  const page = useGuarantorDetermination();
  const { hasLeaf, cheque, step } = page;
  return (
    <ChequePage title={t('dashboard.cheque.management.guarantorDetermination')} onBack={page.handleCancel}>
      {!hasLeaf && <NoCheque />}
      {hasLeaf && !cheque && <Unanswered failure={page.failure} onRetry={page.inquire} />}
      {cheque && step === 'information' && (
        <Step footer={<ButtonsSection onSubmit={page.handleContinue} onCancel={page.handleCancel} />}>
          <ChequeDetails cheque={cheque} rows={faceRows} />
          <Recipients persons={cheque.receivers} />
        </Step>
      )}
      {cheque && step === 'guarantors' && <GuarantorRegistration page={page} />}
      {page.operation.dialog}
    </ChequePage>
  );
}

function GuarantorRegistration({ page }: { page: ReturnType<typeof useGuarantorDetermination> }) {
  const { t } = useTranslation();
  const [signModal, setSignModal] = useState(false);
  return (
    <>
      <Step
        footer={
          <ButtonsSection
            disabled={page.isRegisterButtonDisabled}
            loading={page.operation.isSending || page.form.isAsking}
            onSubmit={() => setSignModal(true)}
            onCancel={page.handleCancel}
          />
        }
      >
        <Heading title={t('dashboard.cheque.management.GuarantorInfo')} icon="ChequeGuarantorIcon" />
        <PersonList
          persons={page.guarantors}
          form={page.form}
          addTitle={t('dashboard.cheque.registerNewGuarantor')}
          onAdd={page.handleAddPerson}
          onDelete={page.handleDeletePerson}
        />
      </Step>
      <SignModal
        isOpen={signModal}
        closeModal={() => setSignModal(false)}
        onOk={page.handleSubmitGuarantor}
      />
    </>
  );
}
