/*
 * Shows what the opening costs and takes the payment for it. `usePayment` holds all state and
 * decisions; the page only draws them. The footer button opens the card sheet, and the sheet's own
 * button calls `payment.confirm`, so money can move only after both presses.
 */
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { ListFooterComponent } from '@/commons/ktv/ListFooterComponent';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { TransactionCode } from '../pieces/TransactionCode';
import { CardSheet } from './CardSheet';
import { CostRows } from './CostRows';
import { usePayment } from './usePayment';

/**
 * Taken from the hook itself, because the whole result is spread into `CostTable`: a change of
 * `opening` or `costs` there shows up here as a type error.
 */
type Paying = ReturnType<typeof usePayment>;

/** Step 6: one request takes the money from a card of any bank, and opens the account. */
export default function Payment() {
  const { t } = useTranslation();
  const payment = usePayment();
  // The costs need the bank's settings, so the page has three faces: the table once they are
  // there, a retry after a failure, and a spinner until either happens.
  const { settings, dialogs } = payment;

  return (
    <StepPage
      title={t('OpenAccount.sepordeInfo')}
      onBack={payment.back}
      isHeld={payment.isHeld}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={!payment.mayPay}
          onPress={payment.openSheet}
        />
      }
    >
      <TransactionCode />
      <InfoBox text={payment.unknownText ?? t('OpenAccount.paymentInfo')} />
      {settings.areThere ? (
        <CostTable {...payment} />
      ) : settings.hasFailed ? (
        <>
          <Text align="center">{t('main.connectionError')}</Text>
          <ListFooterComponent text={t('main.retry')} onPress={settings.load} />
        </>
      ) : (
        <Spinner />
      )}
      <CardSheet card={payment.card} onConfirm={payment.confirm} />
      <FullScreenLoading loading={payment.isWaiting} />
      {dialogs.question}
      {dialogs.payment}
      {dialogs.update}
    </StepPage>
  );
}

/**
 * Rows that hold a bigint are written as rials, the profile's name as plain text. The row of the
 * card's fee exists only if a card is wanted. In the tests a deposit of 600000 with a card comes
 * to a total of 935000, so 335000 of it is fees.
 */
function CostTable({ opening, costs }: Paying) {
  const { t } = useTranslation();
  return (
    <CostRows
      rows={[
        { label: t('OpenAccount.sepordeType'), value: opening.seporde?.accountProfileName ?? '' },
        { label: t('OpenAccount.askingAmount'), value: costs.deposit },
        { label: t('OpenAccount.accountOpeningFee'), value: costs.opening },
        { label: t('OpenAccount.stampFee'), value: costs.stamp },
        opening.getCard && { label: t('OpenAccount.cardIssuanceFee'), value: costs.card },
        { label: t('OpenAccount.otherFees'), value: costs.other },
        { label: t('OpenAccount.payingAmount'), value: costs.total, isTotal: true },
      ]}
    />
  );
}
