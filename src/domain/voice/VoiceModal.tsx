/*
 * Draws the sheet for the present step of a conversation and holds no state itself. The step
 * decides the body: the text being played, the recording with its clock and send button, or a
 * spinner. What the customer does goes back through two functions: `close`, and the `send` that
 * comes with a recording step.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { ModalSheet } from '@/commons/ktv/ModalSheet';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import type { Step } from './conversation';

/** The sheet of a conversation; closed without a step. The assistant speaks Persian in both languages. */
export function VoiceModal({ step, close }: { step?: Step; close: () => void }) {
  // Without a step the sheet is hidden and its body is empty. The header's button and the sheet
  // itself share `close`, so both ways out end the conversation alike.
  return (
    <ModalSheet
      isVisible={!!step}
      closeModal={close}
      renderRight={() => (
        <Text role="heading" weight="Bold">
          دستیار صوتی
        </Text>
      )}
      renderLeft={() => (
        <Pressable hitSlop={10} onPress={close}>
          <Text align="end" weight="Bold" color={colors.blue}>
            بستن
          </Text>
        </Pressable>
      )}
    >
      <View style={styles.body}>
        {step?.status === 'play' && (
          <>
            <Mark icon="play" color={colors.green} text="پخش" />
            <Command text={step.command} />
          </>
        )}
        {step?.status === 'record' && <Recording {...step} />}
        {step?.status === 'process' && (
          <View role="status" style={styles.mark}>
            <Spinner silent />
            <Text align="center">{'در حال پردازش ...\u200f'}</Text>
          </View>
        )}
      </View>
    </ModalSheet>
  );
}

/**
 * `send` resolves the promise that the recording waits for, so a press ends it before its time is
 * up. `elapsed` runs from 0 to 10 and is padded to two digits: 7 gives 00:07.
 */
const Recording = ({ command, elapsed, send }: Extract<Step, { status: 'record' }>) => (
  <>
    <Mark icon="mic" color={colors.orangeTheme} text="ضبط" />
    <FixedRow style={styles.answer}>
      <Pressable accessibilityLabel="ارسال" onPress={() => send()} style={styles.send}>
        <Picture name="send" size={22} color={colors.white} />
      </Pressable>
      <Text role="timer" keepsDigits align="center" color={colors.grayDarker} style={styles.clock}>
        {`00:${String(elapsed).padStart(2, '0')}`}
      </Text>
      <View style={styles.question}>
        <Command text={command} />
      </View>
    </FixedRow>
  </>
);

const Mark = ({ icon, color, text }: { icon: PictureName; color: string; text: string }) => (
  <View role="status" style={styles.mark}>
    <View style={[styles.circle, { backgroundColor: color }]}>
      <Picture name={icon} size={36} color={colors.white} />
    </View>
    <Text weight="Bold" align="center" color={color}>
      {text}
    </Text>
  </View>
);

/**
 * `flexGrow: 0` keeps a short text from stretching the scroll area; a text taller than 280 scrolls
 * within it.
 */
const Command = ({ text }: { text: string }) => (
  <ScrollView style={styles.command}>
    <Text size={fonts.largFont} align="center" style={styles.persian}>
      {text}
    </Text>
  </ScrollView>
);

/**
 * Half the size as radius makes a circle: 64 gives 32. `as const` keeps 'center' a literal type,
 * which the style types demand.
 */
const round = (size: number) =>
  ({
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  }) as const;

/**
 * The minimum height keeps the sheet from shrinking when a step has little to show, such as the
 * spinner. The clock's line height equals the send button's 44, so the two line up at the bottom
 * of their row.
 */
const styles = StyleSheet.create({
  body: { alignSelf: 'stretch', minHeight: 210, padding: 16, gap: 16, justifyContent: 'center' },
  mark: { alignItems: 'center', gap: 8 },
  circle: round(64),
  answer: { gap: 8, alignItems: 'flex-end' },
  question: { flex: 1, alignSelf: 'center' },
  command: { flexGrow: 0, maxHeight: 280 },
  persian: { writingDirection: 'rtl' },
  clock: { width: 48, lineHeight: 44 },
  send: { ...round(44), backgroundColor: colors.blue },
});
