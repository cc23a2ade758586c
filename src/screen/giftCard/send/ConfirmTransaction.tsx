/*
 * Shows the card that was just bought, taken from the result in the store, and hands it over as a
 * picture or as text. Each hand-over also reports the card to the bank through `sendToClient`.
 * That report is tracked by `marking`, and while it runs the page can be neither left nor asked to
 * share again. Leaving reloads the orders and drops all the steps beneath.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ShareOptionsSheet } from '@/commons/components/ShareOptionsSheet';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { Screen } from '@/commons/ktv/Screen';
import { useAsking } from '@/commons/ktv/useAsking';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { type PageProps, useBackKey } from '@/state/navigation';
import { getOrders, type Mode, sendToClient } from '../giftCardActions';
import { amountText, useOffer } from '../useOffer';
import { SharedCard, useCardSharing } from './SharedCard';
import { shareMessage, shareRows } from './shareRows';

type Params = { type: Mode; amount: number };

/** The card that has just been paid for. */
export default function ConfirmTransaction({ navigation, route }: PageProps<'giftCardConfirm', Params>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { type, amount } = route.params ?? {};
  const card = useAppSelector(({ gift }) => gift.result.variables);
  const { frameOf } = useOffer();
  const { paper, shareImage, shareText } = useCardSharing();
  const marking = useAsking();
  const [isChoosing, setChoosing] = useState(false);
  // One set of facts feeds both the drawn card and the text, so the two agree. Without a card each
  // is undefined.
  const facts = { pan: card?.giftCardpan, cvv2: card?.giftCardCvv2, expDate: card?.giftCardExpireDate };

  /** The steps of the order lie beneath this page, and no way may lead back to the payment. */
  function leave() {
    // The list would still show the card as unsent.
    if (marking.isBusy) return;
    // Not awaited: the page goes at once, and the list is refreshed while the customer is already
    // on the way back.
    dispatch(getOrders(type));
    navigation.popToTop();
  }
  // The device's back key takes the same way as the header and the button; its usual single step
  // back would end up at the payment.
  useBackKey({ onPress: leave });

  /** A browser shares only during the tap, so the bank's answer is not waited for. */
  function handOver(as: 'image' | 'text') {
    const id = card?.result?.id;
    // Runs alongside the sharing, which therefore goes ahead even if the bank refuses. The test
    // against undefined, rather than for truth, lets an id of 0 be reported too.
    if (id !== undefined) marking.run(() => sendToClient(type, id));
    if (as === 'image') return shareImage();
    const title = { label: t('GiftCard.cardDesc'), value: card?.giftCardProfileText };
    // The title comes last in the text. If it is missing, `shareMessage` drops its row along with
    // any other that has no value.
    const rows = [...shareRows({ ...facts, amount }), title];
    return shareText(shareMessage(rows, t('GiftCard.cardText')));
  }

  // With no card in the store only the notice and the way back remain; the share icon, the picture
  // and its button are left out.
  return (
    <Screen>
      <BackHeader
        title={t('GiftCard.transactionConfirm')}
        onBack={leave}
        isHeld={marking.isBusy}
        end={
          card && (
            <KTVIcon
              name="share"
              color={marking.isBusy ? colors.grayDark : colors.orangeTheme}
              touchable={!marking.isBusy}
              onPress={() => setChoosing(true)}
            />
          )
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Row style={styles.notice}>
          <Picture name="tick" color={colors.green} />
          <Text size={fonts.smallFont} color={colors.greenReceiptText} style={{ flex: 1 }}>
            {t('GiftCard.cardText')}
          </Text>
        </Row>
        {card && (
          <>
            <SharedCard
              {...facts}
              ref={paper}
              background={frameOf(card.giftCardProfileImageId)}
              amount={amountText(amount)}
              title={card.giftCardProfileText}
              colorDesc={card.color}
              font={card.font}
            />
            <KTVButton
              buttonText={t('GiftCard.returnToClient')}
              loading={marking.isBusy}
              onPress={() => handOver('image')}
            />
          </>
        )}
        <CancelButton buttonText={t('main.return')} disable={marking.isBusy} onPress={leave} />
      </ScrollView>
      <ShareOptionsSheet
        isOpen={isChoosing}
        onClose={() => setChoosing(false)}
        onShareText={() => handOver('text')}
        onShareImage={() => handOver('image')}
      />
      {marking.dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  notice: {
    padding: 12,
    gap: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.greenReceipt,
    backgroundColor: '#eef7e6',
  },
});
