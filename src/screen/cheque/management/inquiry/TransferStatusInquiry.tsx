/*
 * Inquires the state of a cheque's transfer and carries on from there. The inquiry supplies the
 * cheque, and `useTransferCheque` is built on top of it to keep the step and the way back. Without
 * a cheque the question is shown, on the step 'information' the cheque with the choices open to
 * the customer, and on any other step TransferSteps takes over.
 */
import type { ChakadCheque } from '@/api/answers/chakad';
import { useTranslation } from '@/i18n';
import { ORDINARY_CHEQUE } from '../../chakadServiceLists';
import { TransferChoice } from '../../digital/transfer/TransferChoice';
import { TransferSteps } from '../../digital/transfer/TransferSteps';
import { type Transfer, useTransferCheque } from '../../digital/transfer/useTransferCheque';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { useInquiry } from '../../pieces/useInquiry';
import { type HandOver, setChakadTransferInquiry } from '../../reads';
import { QuestionStep } from '../QuestionStep';
import { Recipients } from '../Recipients';
import { Holders } from './Holders';
import { transferStatusRows } from './rows';

/** Where a cheque's transfer stands. One that waits for the customer is answered here; else a new one begins. */
export function TransferStatusInquiry({ sayadId, chequeType = ORDINARY_CHEQUE }: Partial<HandOver>) {
  const { t } = useTranslation();
  // The form has no field for the cheque type, so a typed id is asked with the ordinary one; a
  // handed-over type takes its place.
  const inquiry = useInquiry(setChakadTransferInquiry, (sayyadId) => ({ sayyadId, chequeType }), sayadId);
  // Takes the whole inquiry, not just its answer, and so has to be called after it. An IBAN is
  // required for transfers begun here.
  const transfer = useTransferCheque(inquiry, { isIbanRequired: true });
  const cheque = inquiry.answer;

  // Back goes through the transfer and not the inquiry, because only the transfer knows its
  // current step. The missing cheque is tested first, so the parts below can rely on having one.
  return (
    <ChequePage title={t('dashboard.cheque.inquiryService')} onBack={transfer.back}>
      {!cheque ? (
        <QuestionStep
          inquiry={inquiry}
          notice={t('dashboard.cheque.inquiryServiceMenu.transferStatusInquiryInfoMessage')}
        />
      ) : transfer.step === 'information' ? (
        <InquiryInformation cheque={cheque} transfer={transfer} />
      ) : (
        <TransferSteps cheque={cheque} transfer={transfer} />
      )}
    </ChequePage>
  );
}

type Props = { cheque: ChakadCheque; transfer: Transfer };

/**
 * Shows who holds the cheque and who is to receive it, while TransferChoice in the footer gets
 * both cheque and transfer to offer what fits. Cancel does the same as the page's back button.
 */
function InquiryInformation({ cheque, transfer }: Props) {
  const { t } = useTranslation();
  return (
    <Step
      footer={
        <TransferChoice
          cheque={cheque}
          transfer={transfer}
          submitText={t('common.transfer')}
          onCancel={transfer.back}
        />
      }
    >
      <ChequeDetails cheque={cheque} rows={transferStatusRows} />
      <Holders persons={cheque.holders} />
      <Recipients persons={cheque.receivers} />
    </Step>
  );
}
