/*
 * Asks the bank for the applicant's code as soon as the page opens, and spins a dial while 60
 * seconds run down. useShahab holds the flow: the first success sets the stage to retrieved,
 * records step 5 and goes on after a pause, while a refusal is told in a dialog. The page maps the
 * stage to a text, an icon and a colour, and its button asks again once the time is up.
 */
import { useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { useAsking } from '@/commons/ktv/useAsking';
import { Picture } from '@/commons/ui/Picture';
import { useSecondsLeft } from '@/commons/ui/secondsLeft';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useSpin } from '@/commons/ui/useSpin';
import { APP_ID } from '@/domain/pin/dynamicPin';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getShahab } from '../openAccountActions';
import { TransactionCode } from '../pieces/TransactionCode';
import { useRetry } from '../pieces/useRetry';
import { useSteps } from '../pieces/useSteps';
import { reachStep } from './identityActions';

const PAUSE = 3000;

/**
 * The keys are the stages that useShahab returns. Being constant, the texts stay literal keys of
 * the translations instead of plain strings.
 */
const looks = {
  waiting: { text: 'OpenAccount.shahabWait', icon: 'timer-sand', color: colors.orangeTheme },
  ended: { text: 'OpenAccount.shahabFail', icon: 'timer-sand', color: colors.grayDarkIcon },
  retrieved: { text: 'OpenAccount.shahabSuccess', icon: 'check', color: colors.green },
} as const;

/** Step 4: the bank fetches the applicant's code from the central bank, and keeps it. */
export default function Shahab() {
  const { t } = useTranslation();
  const { stage, seconds, reSend, dialogs } = useShahab();
  const { text, icon, color } = looks[stage];
  const spin = useSpin(stage === 'waiting');
  // Padded to two digits, so 7 seconds read as 00:07 before the digits are turned into Persian
  // ones.
  const countdown = toFaDigit(`00:${String(seconds).padStart(2, '0')}`);

  // The button goes away after a success, so no further request can start while the update or the
  // pause runs. While waiting, only the top of the ring takes the stage's colour, since a ring of
  // one colour would seem to stand still as it spins.
  return (
    <StepPage
      title={t('OpenAccount.shahabRetrieval')}
      footer={
        stage !== 'retrieved' && (
          <KTVButton
            buttonText={stage === 'ended' ? t('OpenAccount.retry') : countdown}
            disable={stage === 'waiting'}
            onPress={reSend}
          />
        )
      }
    >
      <TransactionCode />
      <InfoBox text={t('OpenAccount.shahabInfo')} />
      <View role="status" style={styles.status}>
        <View style={styles.dial}>
          <Animated.View
            style={[
              styles.ring,
              stage === 'waiting' ? { borderTopColor: color } : { borderColor: color },
              spin,
            ]}
          />
          <Picture name={icon} size={56} color={color} />
        </View>
        <Text size={fonts.largFont} color={colors.grayText} align="center">
          {t(text)}
        </Text>
      </View>
      {dialogs}
    </StepPage>
  );
}

/** The countdown only tells when to ask again: an answer counts whenever it comes. */
function useShahab() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { customerCode, nationalCode } = useAppSelector(({ openAccount }) => openAccount);
  const steps = useSteps();
  const refusal = useAsking();
  // By the time the update can fail, the page has no button left, so dismissing its dialog leads
  // to the overview.
  const update = useRetry({ onDismiss: steps.toOverview });
  // Passed without calling it, so that React takes the time for the first render only.
  const [askedAt, setAskedAt] = useState(Date.now);
  const seconds = useSecondsLeft(askedAt, 60);
  const [isRetrieved, setRetrieved] = useState(false);
  /** Of two requests that are under way together, only the first success goes on. */
  const isAnswered = useRef(false);

  // Restarts the countdown, then asks. An earlier request isn't cancelled, so two may run
  // together: a refusal that comes after the other's success is dropped, and so is a success that
  // finds the page closed.
  async function reSend() {
    setAskedAt(Date.now());
    try {
      await dispatch(getShahab({ customerCode, identificationNo: nationalCode, appId: APP_ID }));
    } catch (text) {
      if (!isAnswered.current) refusal.fail(String(text));
      return;
    }
    if (isAnswered.current || !steps.isOpen()) return;
    // A ref changes at once, while state waits for the next render, so a second success sees it
    // however soon it follows.
    isAnswered.current = true;
    setRetrieved(true);
    // Only the update is handed over for repeating, so a failed save doesn't fetch the code again.
    await update.insist(callUpdate);
  }

  async function callUpdate() {
    // A failure throws here, so the message and the move to the next page come only after the step
    // is saved.
    await dispatch(reachStep(5));
    toastService.show(t('OpenAccount.shahbRetrival'), 2000, 'success');
    steps.goOn('openAccountUserAccount', PAUSE);
  }

  useOnOpen(reSend);

  // The success is tested first, so an answer that comes after the time is up still wins.
  // Otherwise 1 second left means waiting and 0 means ended. One dialog at most is drawn: that of
  // the refusal before the success, that of the update after it.
  return {
    stage: isRetrieved ? 'retrieved' : seconds ? 'waiting' : 'ended',
    seconds,
    reSend,
    dialogs: isRetrieved ? update.dialog : refusal.dialog,
  } as const;
}

/**
 * The radius of 66 is half the dial's 132, which makes the ring a circle.
 */
const styles = StyleSheet.create({
  status: { flex: 1, gap: 24, alignItems: 'center', justifyContent: 'center' },
  dial: { width: 132, height: 132, alignItems: 'center', justifyContent: 'center' },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 6, borderRadius: 66, borderColor: colors.orangeNewLight },
});
