/*
 * Orders the card on opening and shows a loading page until the order has ended well, then the
 * receipt. The order goes through noted, so that one without an answer is remembered; a refusal or
 * an unknown outcome leads back to the overview. After a success saveOutcome brings the bank's
 * record up to date while the receipt is already showing.
 */
import { useState } from 'react';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { useSending } from '@/domain/operation/useSending';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { OpeningReceipt } from '../account/OpeningReceipt';
import { accountRows, dateRow } from '../account/receiptRows';
import { noted, saveOutcome } from '../account/unsaved';
import { cardIssuance } from '../openAccountActions';
import { useRetry } from '../pieces/useRetry';
import { useSteps } from '../pieces/useSteps';
import { cardOrderOf } from './cardRecords';

const TITLE = 'رسید صدور کارت';
/**
 * Tells the customer to fetch the plastic card from the branch that opened the account.
 */
const FETCH_AT_BRANCH = { label: 'شرح', value: 'جهت دریافت فیزیک کارت به شعبه افتتاح کننده حساب مراجعه شود' };

/** Orders the card that was paid for as soon as it opens, and then is its receipt. */
export default function CardIssuanceScreen({ navigation }: PageProps<'openAccountCardReceipt'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const opening = useAppSelector(({ openAccount }) => openAccount);
  const { toOverview } = useSteps();
  // The account number as the card's answer gives it. While it is undefined the receipt shows the
  // number from the opening.
  const [linkedAccount, setLinkedAccount] = useState<string>();
  const update = useRetry({ notice: 'OpenAccount.cardNotSaved', onDismiss: () => {} });
  const sending = useSending({
    send: () => dispatch(noted('card', cardIssuance(cardOrderOf(opening)))),
    onReceipt: ({ answer }) => {
      setLinkedAccount(answer.result?.variables?.accountNumber);
      // With haveCard set, the step saved is 8. A failure does not take the receipt away: the
      // retry dialog is drawn over it, and dismissing it changes nothing here.
      update.insist(() => dispatch(saveOutcome()));
    },
    onUnknown: toOverview,
    onRefused: toOverview,
  });
  // haveCard, which issuedCardOf sets, keeps a reopened page from ordering a second card; the page
  // then goes straight to its receipt.
  useOnOpen(() => opening.getCard && !opening.haveCard && sending.confirm());

  if (!opening.haveCard || sending.isSending) {
    return (
      <StepPage title={TITLE} onBack={toOverview} isHeld={sending.isHeld}>
        <FullScreenLoading loading={sending.isSending} />
        {sending.dialog}
      </StepPage>
    );
  }

  const { cardNumber, expDate, cardCvv2, requestNumber } = opening;
  // Both rows are used for their labels, with other values put in. The request row carries the
  // account's request number, whereas requestNumber from the opening is the card's own.
  const { number, request } = accountRows(opening);
  return (
    <>
      <OpeningReceipt
        title={TITLE}
        banner={opening.description}
        isError={!opening.success}
        card={{ cardNumber, expDate, cvv2: cardCvv2 }}
        rows={[
          { ...number, value: linkedAccount ?? number.value },
          dateRow(),
          { ...request, value: requestNumber },
          FETCH_AT_BRANCH,
        ]}
        button={
          <KTVButton buttonText={t('OpenAccount.register')} onPress={() => navigation.navigate('eCounter')} />
        }
      />
      {update.dialog}
    </>
  );
}
