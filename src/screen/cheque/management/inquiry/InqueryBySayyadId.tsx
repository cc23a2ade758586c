/*
 * Inquires a cheque as its holder and shows the answer with the holders below. The inquiry's
 * answer decides between question and result, and going back from the result is left to
 * `inquiry.back`.
 */
import { useTranslation } from '@/i18n';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { useInquiry } from '../../pieces/useInquiry';
import { Waiting } from '../../pieces/Waiting';
import { type HandOver, inquiryByHolder } from '../../reads';
import { AnswerStep } from '../AnswerStep';
import { QuestionStep } from '../QuestionStep';
import { Recipients } from '../Recipients';
import { holderInquiryRows } from './rows';

/** The whole record of a cheque, for its holder. */
export function InqueryBySayyadId({ sayadId }: Partial<HandOver>) {
  const { t } = useTranslation();
  // An id from another page is passed on as the starting one; without it the form begins empty.
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), sayadId);
  const cheque = inquiry.answer;

  // The waiting sign is for a typed id only: `isHandedOver` keeps it closed for a cheque that
  // another page passed on.
  return cheque ? (
    <AnswerStep onReturn={inquiry.back}>
      <ChequeDetails cheque={cheque} rows={holderInquiryRows} />
      <Recipients persons={cheque.holders} />
    </AnswerStep>
  ) : (
    <>
      <QuestionStep
        inquiry={inquiry}
        notice={t('dashboard.cheque.inquiryServiceMenu.transferStatusInquiryInfoMessage')}
      />
      <Waiting isOpen={inquiry.isLoading && !inquiry.isHandedOver} />
    </>
  );
}
