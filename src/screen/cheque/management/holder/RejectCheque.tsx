/*
 * Gives a cheque back by sending it through `transferCheque` with `giveBack` set to 1. The id
 * comes from the route and there is no form to type one. The cheque is loaded first, then shown
 * with its receivers above the button that sends.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { useLoad } from '@/state/useRead';
import { transferCheque } from '../../operations';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage } from '../../pieces/ChequePage';
import { issuerRows } from '../../pieces/chequeRows';
import { type HandOver, inquiryByHolder } from '../../reads';
import { Recipients } from '../Recipients';
import { NoCheque, Unanswered } from '../Unanswered';
import { SendingStep } from './SendingStep';

/** Gives a received cheque back to the one it came from. Only My Cheques leads here. */
export default function RejectCheque({ navigation, route }: PageProps<'chequeRejectChakad', HandOver>) {
  const { t } = useTranslation();
  const sayyadId = route.params?.sayadId;
  // Without an id there is no request to make, so undefined stands in for it and the page shows
  // NoCheque.
  const { answer, failure, ask } = useLoad(inquiryByHolder, sayyadId ? { sayyadId } : undefined);
  // A failure outranks an answer: should both be there, the cheque is hidden and the retry is
  // offered, so nothing can be sent on data that failed to load.
  const cheque = failure ? undefined : answer;

  // The three conditions exclude one another as long as a cheque needs an id. Unanswered also
  // covers the time before the answer, when `failure` is still empty.
  return (
    <ChequePage title={t('dashboard.cheque.management.rejectCheque')} onBack={navigation.goBack}>
      {!sayyadId && <NoCheque />}
      {!!sayyadId && !cheque && <Unanswered failure={failure} onRetry={ask} />}
      {cheque && (
        <SendingStep
          button="dashboard.cheque.management.rejectCheque"
          operation={() =>
            transferCheque({
              sayyadId: cheque.sayadId,
              description: cheque.description,
              acceptTransfer: true,
              giveBack: 1,
            })
          }
          onLeave={navigation.goBack}
        >
          <ChequeDetails cheque={cheque} rows={issuerRows} />
          <Recipients persons={cheque.receivers} />
        </SendingStep>
      )}
    </ChequePage>
  );
}
