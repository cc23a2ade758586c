/*
 * Shows the receipt of the paid account and closes the opening when no card was asked for.
 * Otherwise it offers a button that begins the issuance, whose dialog is drawn beside the receipt.
 */
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useSteps } from '../pieces/useSteps';
import { changeOpenAccount, doneStep } from '../stepActions';
import { OpeningReceipt } from './OpeningReceipt';
import { accountRows, dateRow } from './receiptRows';
import { useSecondTry } from './useSecondTry';

const DESCRIPTION = 'افتتاح حساب انجام گردید\nاطلاعات حساب از طریق پیامک برای شما ارسال خواهد شد';

/** Step 7: the new account. Unless a card is wanted, the opening ends here. */
export default function ReceiptScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const steps = useSteps();
  // `useSecondTry` is given the way to the card's receipt, and the button starts it through
  // `issuance.begin`.
  const issuance = useSecondTry('card', () => steps.goOn('openAccountCardReceipt'));
  const { getCard, receipt } = opening;
  const { type, balance, nationalCode, number, iban, request } = accountRows(opening);

  // Only now: a record that is cleared later has not ended.
  useOnOpen(() => {
    // With a card wanted, step 7 must stay open: whoever goes back to the overview finds it as the
    // next step and can still ask for the card.
    if (getCard) return;
    // Both are needed to end it here: the step is marked as done, and `haveCard` becomes false to
    // say that no card will follow.
    dispatch(doneStep(7));
    dispatch(changeOpenAccount({ haveCard: false }));
  });

  const description = { label: t('OpenAccount.description'), value: DESCRIPTION };
  return (
    <>
      <OpeningReceipt
        title={t('OpenAccount.recieptTitle')}
        banner={t('OpenAccount.recieptSuccess')}
        rows={[type, balance, dateRow(receipt?.dateTime), nationalCode, number, iban, request, description]}
        button={getCard && <KTVButton buttonText={t('OpenAccount.printCard')} onPress={issuance.begin} />}
      />
      {issuance.dialog}
    </>
  );
}
