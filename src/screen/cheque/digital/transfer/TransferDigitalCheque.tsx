/*
 * Lets the holder of a digital cheque look it up and pass it on. The inquiry comes first, and its
 * form stays until there is an answer. After that `transfer.step` chooses between the cheque's
 * information, with the buttons of `TransferChoice`, and the later steps drawn by `TransferSteps`.
 * `useTransferCheque` is built on the same inquiry, so its `back` can step back within the
 * transfer or leave by way of the inquiry.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { holderRows } from '../../pieces/chequeRows';
import { PersonBoxes } from '../../pieces/PersonBoxes';
import { SayadIdForm } from '../../pieces/SayadIdForm';
import { useInquiry } from '../../pieces/useInquiry';
import { type HandOver, inquiryByHolder } from '../../reads';
import { TransferChoice } from './TransferChoice';
import { TransferSteps } from './TransferSteps';
import { useTransferCheque } from './useTransferCheque';

/** The holder of a digital cheque passes it on. */
export default function TransferDigitalCheque({ route }: PageProps<'transferDigitalCheque', HandOver>) {
  const { t } = useTranslation();
  // The second argument shapes an ID into what the read takes. The third is the ID handed over by
  // the page before, undefined if the route has no params.
  const inquiry = useInquiry(inquiryByHolder, (sayyadId) => ({ sayyadId }), route.params?.sayadId);
  const transfer = useTransferCheque(inquiry);
  // The answer outranks the step: without a cheque the ID form shows, whatever `transfer.step`
  // says.
  const cheque = inquiry.answer;
  const isConfirming = transfer.step === 'confirmation';

  return (
    <ChequePage
      title={t(isConfirming ? 'common.pageTitles.confirmTransaction' : 'dashboard.cheque.transferCheque')}
      onBack={transfer.back}
    >
      {!cheque ? (
        <SayadIdForm
          takesLonger
          inquiry={inquiry}
          notice={t('dashboard.cheque.transferDigitalChequeDescription')}
        />
      ) : transfer.step === 'information' ? (
        <Step
          footer={
            <TransferChoice
              cheque={cheque}
              transfer={transfer}
              isOffered={inquiry.isHandedOver}
              onCancel={inquiry.leave}
            />
          }
        >
          <ChequeDetails cheque={cheque} rows={holderRows} caption={t('dashboard.cheque.chequeOperation')} />
          <PersonBoxes
            persons={cheque.holders}
            title={t('dashboard.cheque.management.recipientInfo')}
            pluralTitle={t('dashboard.cheque.management.recipientsInfo')}
            typeLabel="dashboard.cheque.personType"
          />
        </Step>
      ) : (
        <TransferSteps transfer={transfer} cheque={cheque} typeLabel="dashboard.cheque.personType" />
      )}
    </ChequePage>
  );
}
