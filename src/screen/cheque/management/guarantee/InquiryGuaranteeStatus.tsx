import { useTranslation } from '@/i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage } from '../../pieces/ChequePage';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { useInquiry } from '../../pieces/useInquiry';
import { Waiting } from '../../pieces/Waiting';
import { type HandOver, setGuaranteeInquiry } from '../../reads';
import { AnswerStep } from '../AnswerStep';
import { QuestionStep } from '../QuestionStep';
import { guaranteeStatusRows } from './rows';

/** Whether and when each guarantor of a cheque has answered. */
export function InquiryGuaranteeStatus({ sayadId }: Partial<HandOver>) {
  const { t } = useTranslation();
  const inquiry = useInquiry(setGuaranteeInquiry, (sayyadId) => ({ sayyadId }), sayadId);
  const cheque = inquiry.answer;

  return (
    <ChequePage title={t('dashboard.cheque.guaranteeStatus')} onBack={inquiry.back}>
      {cheque ? (
        <AnswerStep onReturn={inquiry.back}>
          <ChequeDetails cheque={cheque} rows={guaranteeStatusRows} dashed={[]} />
          <PersonBoxes
            persons={cheque.guarantors}
            title={t('dashboard.cheque.management.recipientInfo')}
            icon="PeopleInfoIcon"
            headsEach
            moreRows={({ guarantorAcceptStatusDescription, guaranteeDate }) => [
              { key: t('dashboard.cheque.guaranteeAcceptStatus'), value: guarantorAcceptStatusDescription },
              { key: t('dashboard.cheque.guaranteeDate'), value: guaranteeDate },
            ]}
          />
        </AnswerStep>
      ) : (
        <QuestionStep
          takesLonger
          inquiry={inquiry}
          notice={t('dashboard.cheque.guaranteeDigitalChequeDescription')}
        />
      )}
      <Waiting isOpen={inquiry.isLoading && !inquiry.isHandedOver} />
    </ChequePage>
  );
}
