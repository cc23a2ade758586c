import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { toFaDigit } from '@/bank/digits';
import { STEP_STATUS } from '@/bank/statuses';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import type { Step } from '@/domain/opening/openAccountSlice';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { clearOpenAccount } from '../stepActions';

/** The map of the opening: it lies beneath every step, and opens the one that is to be done. */
export default function OpenAccountSteps({ navigation }: PageProps<'openAccountStep'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { steps, id, haveCard } = useAppSelector(({ openAccount }) => openAccount);
  const isFinished = haveCard !== undefined;

  // It closes with the opening, of which the applicant's data and the new card's CVV2 must not stay.
  useEffect(() => () => void dispatch(clearOpenAccount()), [dispatch]);

  return (
    <StepPage title={t('OpenAccount.openAccountSteps')} onBack={() => navigation.popToTop()}>
      <View style={styles.head}>
        <Picture name="bank_account" size={56} color={colors.orangeTheme} />
        <Text weight="Bold" size={fonts.largFont} align="center">
          {t('OpenAccount.remoteOpenAccount')}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi} align="center">
          {t('OpenAccount.remoteOpenAccountDescription')}
        </Text>
        <Text size={fonts.smallFont} color={colors.grayZambezi} align="center">
          همچنین با استفاده از کد پیگیری اختصاص یافته می توانید فرایند افتتاح حساب خود را در آینده ادامه دهید
        </Text>
        {id ? (
          <Text weight="Bold" align="center" selectable>
            {t('OpenAccount.transitionCode', { transitionCode: toFaDigit(id) })}
          </Text>
        ) : null}
      </View>
      {isFinished && (
        <Pressable
          onPress={() => navigation.navigate('openAccountFinalReciept')}
          style={[styles.box, styles.open]}
        >
          <Text align="center">فرایند افتتاح حساب به پایان رسیده است</Text>
          <Text align="center" weight="Bold" color={colors.blue}>
            نمایش رسید
          </Text>
        </Pressable>
      )}
      {steps.slice(isFinished ? 1 : 0).map((step) => (
        <OpenAccountStep key={step.id} step={step} onPress={() => navigation.navigate(step.route)} />
      ))}
    </StepPage>
  );
}

function OpenAccountStep({ step, onPress }: { step: Step; onPress: () => void }) {
  const { t } = useTranslation();
  const { id, title, description, status } = step;
  const isDone = status === STEP_STATUS.DONE;
  const isLocked = status === STEP_STATUS.LOCKED;
  const color = isDone ? colors.green : isLocked ? colors.grayDark : colors.blue;
  const toDo = status === STEP_STATUS.IN_PROGRESS ? 'OpenAccount.continue' : 'OpenAccount.start';

  return (
    <Pressable
      disabled={isDone || isLocked}
      onPress={onPress}
      style={[styles.box, isDone ? styles.done : !isLocked && styles.open]}
    >
      <Row style={styles.line}>
        <View style={[styles.badge, { borderColor: color }, isDone && { backgroundColor: color }]}>
          {isDone ? (
            <Picture name="tick" size={18} color={colors.white} />
          ) : (
            <Text weight="Bold" color={color} align="center">
              {toFaDigit(id)}
            </Text>
          )}
        </View>
        <View style={styles.texts}>
          <Text weight="Bold" color={isDone ? color : colors.grayText}>
            {t(title)}
          </Text>
          <Text size={fonts.smallFont} color={isDone ? color : colors.grayZambezi}>
            {t(description)}
          </Text>
        </View>
        {isLocked ? (
          <Picture name="LockIcon" size={20} color={color} />
        ) : (
          <Text weight="Bold" size={fonts.smallFont} color={color}>
            {t(isDone ? 'OpenAccount.done' : toDo)}
          </Text>
        )}
      </Row>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 6 },
  box: {
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.grayBorder,
    backgroundColor: colors.white,
  },
  open: { borderColor: colors.blue },
  done: { backgroundColor: colors.grayGradientLight },
  line: { gap: 12 },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, gap: 2 },
});
