/*
 * Hands over a card from the list in a fixed order: fetch its CVV2, report it as sent, then offer
 * picture or text. `HandOver` draws the page and `useHandOver` holds the requests, which share one
 * `run` and so one busy state and one dialog. The send button stays off until a fetch has brought
 * a CVV2 without a message. Once sharing has finished, the page closes itself.
 */
import { useState } from 'react';
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { ShareOptionsSheet } from '@/commons/components/ShareOptionsSheet';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { useAsking } from '@/commons/ktv/useAsking';
import { colors } from '@/commons/ui/theme';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { os } from '@/platform/os';
import { askPermissions } from '@/platform/permissions';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import { type PageProps, useAppNavigation } from '@/state/navigation';
import type { AppThunk } from '@/store';
import { type GiftCardCvv2Info, getCvv2, getOrders, type Mode, sendToClient } from '../giftCardActions';
import { amountText, useOffer } from '../useOffer';
import { SharedCard, useCardSharing } from './SharedCard';
import { shareMessage, shareRows } from './shareRows';

type Params = { type?: Mode; item: GiftCardOrder; cardUri?: string };

/** Hands over a card from the list. */
export default function GiftCardBeforeSend({ route }: PageProps<'giftCardBeforeSend', Params>) {
  // `rest` carries the mode and the picture's address. `HandOver` is mounted only with an item, so
  // its hooks may read `item.id` freely.
  const { item, ...rest } = route.params ?? {};
  return item ? <HandOver {...rest} item={item} /> : null;
}

function HandOver({ type, item, cardUri }: Params) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { fetched, isLoading, fetchCvv2, send, dialog, isChoosing, endChoice } = useHandOver(type, item.id);
  const { paper, shareImage, shareText } = useCardSharing();
  const { amountOf, frameOf } = useOffer();
  const amount = amountOf(item.giftCardProfileAmountId);
  // Fetched values win and the order from the list fills the gaps; `||` lets an empty text count
  // as a gap too.
  const facts = {
    pan: item.pan,
    cvv2: fetched?.cvv2 || item.cvv2,
    expDate: fetched?.expDate || item.expirationDate,
  };
  // The CVV2 in the list's order is not enough. After a failed fetch it may still be drawn on the
  // card, yet sending stays off and the retry button appears.
  const canSend = Boolean(fetched?.cvv2) && !fetched?.message;

  // Sharing may end after the customer has already left; going back then would close some other
  // page.
  const leave = () => navigation.isFocused() && navigation.goBack();

  const buttons = (
    <>
      {!canSend && <KTVButton buttonText={t('GiftCard.retry')} color={colors.blue} onPress={fetchCvv2} />}
      <KTVButton buttonText={t('GiftCard.send')} disable={!canSend} onPress={send} />
    </>
  );

  return (
    <StepPage title={t('GiftCard.beforeSendTitle')} footer={!isLoading && buttons}>
      <SharedCard
        {...facts}
        ref={paper}
        // The list may have shown before its frames had come.
        background={cardUri ?? frameOf(item.giftCardProfileImageId)}
        amount={amountText(amount)}
        title={item.giftCardProfileText}
        colorDesc={item.color}
        font={item.font}
        cvv2Err={fetched && !facts.cvv2 ? t('GiftCard.cvv2Err') : undefined}
      />
      {!!fetched?.message && <InfoBox text={`${fetched.message}\n${t('GiftCard.retryErr')}`} />}
      <ShareOptionsSheet
        isOpen={isChoosing}
        onClose={endChoice}
        onShareText={() => shareText(shareMessage(shareRows({ ...facts, amount }))).then(leave)}
        onShareImage={() => shareImage().then(leave)}
      />
      <FullScreenLoading loading={isLoading} />
      {dialog}
    </StepPage>
  );
}

/**
 * The report is awaited first so that the reloaded list can show the new status. The reload itself
 * holds nothing up, and a refused report skips it.
 */
const markAsSent =
  (type: Mode | undefined, id: number): AppThunk<Promise<void>> =>
  async (dispatch) => {
    await sendToClient(type, id);
    dispatch(getOrders(type));
  };

function useHandOver(type: Mode | undefined, id: number) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { run, isBusy, dialog } = useAsking();
  const [fetched, setFetched] = useState<GiftCardCvv2Info>();
  const [isChoosing, setChoosing] = useState(false);

  // A refusal is turned into data: its text becomes `message` and shows in the box on the page.
  // Were it passed on instead, `fetched` would stay empty after a first failure and the loader
  // would never go.
  const fetchCvv2 = () =>
    run(async () => setFetched(await getCvv2(type, id).catch((text) => ({ message: String(text) }))));
  useOnOpen(fetchCvv2);

  async function send() {
    // Android needs the gallery permission. It is asked for before the report, so a refusal here
    // leaves the card unsent at the bank.
    if (os === 'android' && !(await askPermissions(['gallery'])))
      return toastService.show(t('TransferScreen.downloadToastMsgError'), 2000, 'failure');
    // A rejected report ends this block before the sheet opens, so nothing is offered for sharing
    // that the bank has not accepted as sent.
    await run(async () => {
      await dispatch(markAsSent(type, id));
      setChoosing(true);
    });
  }

  const endChoice = () => setChoosing(false);
  // `!fetched` covers the first drawing too, before the request has begun, so the buttons don't
  // flash up.
  return { fetched, isLoading: isBusy || !fetched, fetchCvv2, send, dialog, isChoosing, endChoice };
}
