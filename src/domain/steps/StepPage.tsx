import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { Screen } from '@/commons/ktv/Screen';
import { KeyboardScroll } from '@/commons/ui/KeyboardScroll';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useAppNavigation } from '@/state/navigation';

type Props = {
  title: string;
  /** Of the header's icon; one page back, unless given. */
  onBack?: () => void;
  /** Greys that icon. */
  isHeld?: boolean;
  /** Stays at the bottom, below what scrolls. */
  footer?: ReactNode;
  children: ReactNode;
};

/** The frame of one of several pages that are gone through in turn. */
export function StepPage({ title, onBack, isHeld, footer, children }: Props) {
  const navigation = useAppNavigation();
  return (
    <Screen>
      <BackHeader title={title} isHeld={isHeld} onBack={onBack ?? (() => navigation.goBack())} />
      <KeyboardScroll style={styles.content}>{children}</KeyboardScroll>
      {footer ? <View style={styles.footer}>{footer}</View> : null}
    </Screen>
  );
}

/** `isPersian`: the text is Persian in both languages. */
export const InfoBox = ({ text, isPersian }: { text: string; isPersian?: boolean }) => (
  <View style={styles.info}>
    <Text size={fonts.smallFont} color={colors.blueText} style={isPersian && styles.persian}>
      {text}
    </Text>
  </View>
);

export const noticeBox = { borderWidth: 1, borderRadius: 6, paddingHorizontal: 12, paddingVertical: 10 };

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  footer: { padding: 16, paddingTop: 8, gap: 12 },
  info: { ...noticeBox, borderColor: colors.blueBorder, backgroundColor: colors.blueBackground },
  persian: { textAlign: 'right', writingDirection: 'rtl' },
});
