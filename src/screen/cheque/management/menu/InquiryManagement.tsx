/*
 * Shows the stored answer of the issuer's inquiry, with the cheque's details above its receivers.
 * It does not ask by itself, so without an answer only the title and the back button appear.
 */
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useRead } from '@/state/useRead';
import { ChequeDetails } from '../../pieces/ChequeDetails';
import { ChequePage, Step } from '../../pieces/ChequePage';
import { issuerRows } from '../../pieces/chequeRows';
import { BackButton } from '../../pieces/Waiting';
import { inquiryByIssuer } from '../../reads';
import { Recipients } from '../Recipients';

/** What the registry has told the drawer about the chosen leaf. Its menu has asked. */
export default function InquiryManagement() {
  const { t } = useTranslation();
  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.selectedChakadChequeSerial?.sayyadId);
  // The question must equal the one the menu asked, or the read would look up a different answer.
  const { answer } = useRead(inquiryByIssuer, { sayyadId: sayyadId ?? '' });

  return (
    <ChequePage title={t('dashboard.cheque.management.inquiryCheque')}>
      <Step footer={<BackButton />}>
        {answer && <ChequeDetails cheque={answer} rows={issuerRows} />}
        {answer && <Recipients persons={answer.receivers} />}
      </Step>
    </ChequePage>
  );
}
