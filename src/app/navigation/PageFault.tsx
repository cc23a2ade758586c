import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { untold } from '@/api/untold';
import { type TextKey, useTranslation } from '@/i18n';
import { returnFocus } from '@/platform/focus';
import { useAppSelector } from '@/state/hooks';
import { type AppNavigation, toLogin, toMain, useBackKey } from '@/state/navigation';
import { selectUid } from '@/state/selectors';
import type { RootState } from '@/store';
import { Way, WaysOn } from './WaysOn';

type Props = { navigation: AppNavigation; route: { name: string }; drawAgain: () => void };

/** The pages that tell how an operation has ended, and whether the one on show was refused. */
const isRefusalOn: Record<string, (state: RootState) => boolean> = {
  receiptScreen: ({ receipt }) => receipt.receiptDetails.isError,
  receiptCheque: ({ receipt }) => receipt.receiptDetails.isError,
  TransactionResultModal: ({ transferMoney }) => !transferMoney.transactionReceiptStatus,
  giftCardConfirm: () => false,
  openAccountReceipt: () => false,
  openAccountCardReceipt: ({ openAccount }) => !openAccount.haveCard,
  openAccountFinalReciept: () => false,
};

/** What is known of the operation under way, if there is one. */
function findUntold(): TextKey | undefined {
  const orders = [...untold];
  const [unanswered] = orders.find(([, stage]) => stage === 'unanswered') ?? [];
  return unanswered ? unanswered.unknownText : orders.length ? 'common.acceptedUnseen' : undefined;
}

const LOOK_AGAIN = 250;

/**
 * Stands in the place of a page that can't be drawn. Where the page held an operation or its receipt, it tells
 * what is known of that, and leads past the filled form.
 */
export function PageFault({ navigation, route, drawAgain }: Props) {
  const { t } = useTranslation();
  const isLoggedIn = Boolean(useAppSelector(selectUid));
  const isRefusal = useAppSelector((state) => isRefusalOn[route.name]?.(state));
  const isInFront = useIsFocused();
  const [untoldText, setUntoldText] = useState(() => (isInFront ? findUntold() : undefined));
  const [hasSent, setSent] = useState(untoldText !== undefined);
  if (untoldText && !hasSent) setSent(true);
  const isOperation = hasSent || isRefusal !== undefined;

  // A page that throws as it begins to send is gone before the order leaves. The alert over the app tells its end.
  useEffect(() => {
    if (!isInFront) return;
    const watch = setInterval(() => setUntoldText(findUntold()), LOOK_AGAIN);
    return () => clearInterval(watch);
  }, [isInFront]);

  // A tab is never closed: it would stay like this until the next login.
  const [wasAway, setAway] = useState(!isInFront);
  if (!isInFront && !wasAway) setAway(true);
  const comeBack = useEffectEvent(() => isOperation || drawAgain());
  useEffect(() => {
    if (isInFront && wasAway) comeBack();
  }, [isInFront, wasAway]);

  const goHome = () => navigation.reset(isLoggedIn ? toMain : toLogin);
  useBackKey({ isHeld: isOperation, onPress: goHome });
  useEffect(() => returnFocus(), []);

  return (
    <WaysOn text={t(untoldText ?? (isRefusal === false ? 'common.acceptedUnseen' : 'common.pageFault'))}>
      {!isOperation && navigation.canGoBack() ? (
        <Way text={t('common.goBack')} onPress={navigation.goBack} />
      ) : (
        <Way text={t('common.mainPage')} onPress={goHome} />
      )}
    </WaysOn>
  );
}
