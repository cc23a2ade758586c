/*
 * Draws a row of the older pickers and the two controls that may stand at its end. The row's press
 * area fills the card behind the content, and the texts let touches through to it, so a button at
 * the end can be pressed without picking the row. `SourceBalance` remembers only whether it is
 * open and how its last request went. The figure itself arrives through `item`, after `getBalance`
 * has put it where that comes from.
 */
import { type ReactNode, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/rows';
import { displayFormatNumber, getBankInfo } from '@/bank/bankDirectory';
import { toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { cardShadowStyle, colors, fonts } from '@/commons/ui/theme';
import { useSpin } from '@/commons/ui/useSpin';
import { useTranslation } from '@/i18n';

type Props = {
  title: string;
  number: string;
  /** A destination bears its bank's mark. */
  isDist?: boolean;
  /** Stands before the title where there is no such mark. */
  icon?: ReactNode;
  onPress: () => void;
  /** What stands at the end: `SourceBalance` or `DeleteButton`. */
  children?: ReactNode;
};

/**
 * The default icon, also for a destination whose bank has no image.
 */
const person = <Picture name="account" size={16} color={colors.blue} />;

/** A row of the older pickers. */
export function SelectAccListItem({
  title,
  number,
  isDist = false,
  icon = person,
  onPress,
  children,
}: Props) {
  // Only a destination's number is looked up. A logo found here wins over `icon`.
  const logo = isDist ? getBankInfo(number).image : undefined;
  return (
    <Row style={styles.card}>
      {/* Behind the rest, so that no button lies within another. */}
      <Pressable
        accessibilityLabel={[title, number].filter(Boolean).join(' ')}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden pointerEvents="none" style={styles.lines}>
        <Row style={{ gap: 8 }}>
          {logo ? <Picture name={logo} size={20} /> : icon}
          <Text weight="Bold" numberOfLines={1} style={{ flexShrink: 1 }}>
            {toFaDigit(title)}
          </Text>
        </Row>
        <Text color={colors.grayDarker} numberOfLines={1}>
          {isolate(displayFormatNumber(number))}
        </Text>
      </View>
      {children}
    </Row>
  );
}

/**
 * The label includes the number, so that a screen reader can tell the delete buttons of several
 * rows apart.
 */
export function DeleteButton({ number, onPress }: { number: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <Pressable
      accessibilityLabel={[t('main.delete'), number].filter(Boolean).join(' ')}
      hitSlop={8}
      onPress={onPress}
      style={styles.delete}
    >
      <Picture name="delete" size={24} color={colors.redLabel} />
      <Text size={fonts.smallFont} color={colors.redLabel}>
        {t('main.delete')}
      </Text>
    </Pressable>
  );
}

type BalanceProps = {
  item: { id: Id; balance?: number | null };
  /** Puts the balance where `item` comes from, or fails. */
  getBalance: (id: Id) => Promise<unknown>;
  /** Stands in place of a balance that isn't known. */
  missingText?: string;
};

/** Hidden until it is asked for. */
export function SourceBalance({ item: { id, balance }, getBalance, missingText }: BalanceProps) {
  const { t } = useTranslation();
  const [isBalanceRevealed, setRevealed] = useState(false);
  // Undefined until the first press. Kept apart from `isBalanceRevealed`, so closing the balance
  // doesn't forget a request that is still running.
  const [request, setRequest] = useState<'running' | 'answered' | 'failed'>();
  const isLoading = request === 'running';
  const spin = useSpin(isLoading);

  // Serves both the eye and the refresh button. Both are disabled while a request runs, so two
  // requests of one row never overlap.
  function refresh() {
    setRevealed(true);
    setRequest('running');
    // The resolved value is ignored, as the balance comes back through `item`. Handling the
    // rejection here turns it into a state and keeps it from going unhandled.
    getBalance(id).then(
      () => setRequest('answered'),
      () => setRequest('failed'),
    );
  }

  // Closed during a request, the button shows "..." and can't be pressed until the answer is in.
  // Opening it again always asks anew.
  if (!isBalanceRevealed)
    return (
      <Pressable disabled={isLoading} hitSlop={8} onPress={refresh}>
        <Row style={{ gap: 6 }}>
          <Picture name="OpenEyeIcon" size={18} color={colors.blue} />
          <Text size={fonts.smallFont} color={colors.blue}>
            {isLoading ? '...' : t('listItem.showBalance')}
          </Text>
        </Row>
      </Pressable>
    );

  // A balance counts only after an answer: while a request runs or after it has failed, an older
  // figure in `item` isn't shown. Zero is a known balance, since `??` replaces only null and
  // undefined: 0 stays 0 and is displayed, whereas null leads to the missing text.
  const known = request === 'answered' ? (balance ?? null) : null;
  // Red is for a balance that didn't come. The dots shown while waiting keep the normal colour.
  const isMissing = known === null && !isLoading;
  const unknown = isLoading ? '...' : (missingText ?? t('listItem.invetoryError'));
  return (
    <View pointerEvents="box-none" style={{ gap: 10 }}>
      <Row pointerEvents="box-none" style={styles.controls}>
        <Pressable accessibilityLabel={t('common.update')} disabled={isLoading} hitSlop={8} onPress={refresh}>
          <Animated.View style={spin}>
            <Picture name="refresh" size={24} color={colors.blue} />
          </Animated.View>
        </Pressable>
        <Pressable accessibilityLabel={t('common.close')} hitSlop={8} onPress={() => setRevealed(false)}>
          <Picture name="CloseEyeIcon" size={22} color={colors.blue} />
        </Pressable>
      </Row>
      <Row pointerEvents="none" style={[styles.controls, { gap: 4 }]}>
        <Text size={fonts.smallFont} weight="Bold" color={isMissing ? colors.redError : colors.darkText}>
          {known === null ? unknown : isolate(toFaDigit(known, true))}
        </Text>
        <Text size={fonts.smallFont} color={colors.orangeTheme}>
          {t('main.rial')}
        </Text>
      </Row>
    </View>
  );
}

/**
 * `flex: 1` on `lines` takes up the free width, which pushes the row's children to its end.
 */
const styles = StyleSheet.create({
  card: {
    ...cardShadowStyle,
    height: 91,
    paddingHorizontal: 14,
    gap: 10,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  lines: { flex: 1, gap: 10 },
  delete: { alignItems: 'center', gap: 6 },
  controls: { justifyContent: 'flex-end', gap: 18 },
});
