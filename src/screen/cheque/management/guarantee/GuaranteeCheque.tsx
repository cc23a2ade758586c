import { useState } from 'react';
import { View } from 'react-native';
import type { ChakadCheque } from '@/api/answers/chakad';
import { SignModal } from '@/commons/chequeKit';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { setGuarantorSign } from '../../operations';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { SayadIdForm } from '../../pieces/SayadIdForm';
import { useInquiry } from '../../pieces/useInquiry';
import { setGuarantorInquiry } from '../../reads';
import { useChequeOperation } from '../../useChequeOperation';
import { GuaranteeDetails } from './GuaranteeDetails';
import { guaranteeRows } from './rows';

/** A guarantor reads a cheque, and signs for it or refuses to. */
export function GuaranteeCheque() {
  const { t } = useTranslation();
  const inquiry = useInquiry(setGuarantorInquiry, (sayyadId) => ({ sayyadId }));
  const operation = useChequeOperation({ onClose: inquiry.leave });
  const cheque = inquiry.answer;

  return (
    <ChequePage
      title={t(cheque ? 'common.pageTitles.confirmTransaction' : 'dashboard.cheque.guaranteeCheque')}
      onBack={() => operation.isSending || inquiry.leave()}
    >
      {cheque ? (
        <Decision cheque={cheque} operation={operation} />
      ) : (
        <SayadIdForm
          takesLonger
          inquiry={inquiry}
          notice={t('dashboard.cheque.guaranteeDigitalChequeDescription')}
          isReady={inquiry.sayyadId !== ''}
        />
      )}
    </ChequePage>
  );
}

type DecisionProps = { cheque: ChakadCheque; operation: ReturnType<typeof useChequeOperation> };

function Decision({ cheque, operation }: DecisionProps) {
  const { t } = useTranslation();
  const [question, setQuestion] = useState<'sign' | 'refuse'>();
  const close = () => setQuestion(undefined);
  const answer = (acceptGuarantee: 0 | 1) =>
    operation.send(setGuarantorSign({ sayyadId: cheque.sayadId, acceptGuarantee }));

  return (
    <Step
      footer={
        <ButtonsSection
          submitText={t('dashboard.cheque.guarantee')}
          cancelText={t('dashboard.cheque.guaranteeRefuse')}
          loading={operation.isSending && question !== 'refuse'}
          disabled={operation.isShut}
          cancelDisabled={operation.isShut}
          onSubmit={() => setQuestion('sign')}
          onCancel={() => setQuestion('refuse')}
        />
      }
    >
      <GuaranteeDetails cheque={cheque} rows={guaranteeRows} persons={cheque.receivers} />
      <SignModal isOpen={question === 'sign'} closeModal={close} onOk={() => answer(1)} />
      <RefuseConfirmationSheet
        isOpen={question === 'refuse'}
        loading={operation.isSending}
        onConfirm={() => answer(0).then(close)}
        onCancel={close}
      />
      {operation.dialog}
    </Step>
  );
}

type SheetProps = { isOpen: boolean; loading: boolean; onConfirm: () => void; onCancel: () => void };

/** Once the refusal is on its way, "No" can't take it back, so the sheet stays. */
function RefuseConfirmationSheet({ isOpen, loading, onConfirm, onCancel }: SheetProps) {
  const { t } = useTranslation();
  return (
    <SheetModalNew isOpen={isOpen} onClose={onCancel} lockedCancel={loading}>
      <View style={{ width: '100%', padding: 16, paddingTop: 24, gap: 24 }}>
        <Text align="center" weight="Bold">
          {t('dashboard.cheque.refuseGurantorTitle')}
        </Text>
        <ButtonsSection
          submitText={t('common.yes')}
          cancelText={t('common.no')}
          loading={loading}
          cancelDisabled={loading}
          onSubmit={onConfirm}
          onCancel={onCancel}
        />
      </View>
    </SheetModalNew>
  );
}
