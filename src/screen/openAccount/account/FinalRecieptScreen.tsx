/*
 * Fills the shared receipt page from the opening in the store, once the question of the card is
 * settled.
 */
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { OpeningReceipt } from './OpeningReceipt';
import { accountRows, dateRow } from './receiptRows';

/** An opening that has ended: the account, and its card if one was issued. */
export default function FinalRecieptScreen() {
  const { t } = useTranslation();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const { haveCard, cardNumber, expDate, cardCvv2 } = opening;
  // The balance row of `accountRows` isn't taken here, and `dateRow` gets no date, whereas the
  // receipt of step 7 passes the payment's own.
  const { type, number, nationalCode, iban, request } = accountRows(opening);
  return (
    <OpeningReceipt
      title={t('OpenAccount.recieptTitle')}
      caption={t('OpenAccount.eCounter')}
      sharedFileName="OlvanaBankReciept1"
      card={haveCard ? { cardNumber, expDate, cvv2: cardCvv2 } : undefined}
      rows={[type, number, dateRow(), nationalCode, iban, request]}
    />
  );
}
