import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from '@/i18n';
import { returnFocus } from '@/platform/focus';
import { useAppSelector } from '@/state/hooks';
import { type AppNavigation, toLogin, toMain, useBackKey } from '@/state/navigation';
import { selectUid } from '@/state/selectors';
import { untold } from '@/state/untold';
import { Way, WaysOn } from './WaysOn';

type Props = { navigation: AppNavigation; drawAgain: () => void };

const LOOK_AGAIN = 250;

/**
 * Stands in the place of a page that can't be drawn. Where the page held an operation or its receipt, it tells
 * what is known of that, and leads past the filled form.
 */
export function PageFault({ navigation, drawAgain }: Props) {
  const { t } = useTranslation();
  const isLoggedIn = Boolean(useAppSelector(selectUid));
  const isInFront = useIsFocused();
  const [outcome, setOutcome] = useState(() => (isInFront ? untold.notice()?.text : undefined));
  const isOperation = outcome !== undefined;

  // A page that throws as it begins to send is gone before the order leaves. What is told stays on show.
  useEffect(() => {
    if (!isInFront) return;
    const watch = setInterval(() => setOutcome((former) => untold.notice()?.text ?? former), LOOK_AGAIN);
    return () => clearInterval(watch);
  }, [isInFront]);
  useEffect(() => {
    if (outcome) untold.toldOnceSeen();
  }, [outcome]);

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
    <WaysOn text={outcome ?? t('common.pageFault')}>
      {!isOperation && navigation.canGoBack() ? (
        <Way text={t('common.goBack')} onPress={navigation.goBack} />
      ) : (
        <Way text={t('common.mainPage')} onPress={goHome} />
      )}
    </WaysOn>
  );
}
