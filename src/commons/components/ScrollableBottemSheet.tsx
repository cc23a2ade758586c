/*
 * Shows a titled sheet with a scrolling list of rows and reports the row that was pressed. Opening
 * and closing stay with the parent: a press on a row only calls `onSelect`, while the sheet itself
 * and the optional button at the foot call `onClose`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { SCREEN } from '@/platform/screen';
import { BottomSheet } from '../ui/BottomSheet';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';
import { ActionButton } from './ActionButton';

type Item = {
  /**
   * Serves as the React key, so it must be unique within the list.
   */
  code: string | number;
  /**
   * Only null or undefined gives way to `value`; an empty name is shown as it is, leaving the row
   * without text.
   */
  name?: string | null;
  /** Shown where there is no name. */
  value?: string | null;
  /** False keeps it from being chosen. */
  isEnable?: boolean;
};

/**
 * Generic so that `onSelect` hands back the caller's own item type, with any fields beyond those
 * of `Item`.
 */
type Props<Choice> = {
  isOpen: boolean;
  onClose: () => void;
  /**
   * A fixed height, not a minimum: a quarter of the screen unless given. A longer list scrolls
   * between the header and the foot.
   */
  height?: number;
  title?: string;
  icon?: ReactNode;
  list?: readonly Choice[];
  /** The sheet stays open until its page closes it. */
  onSelect?: (item: Choice) => void;
  /** Adds a button that closes the sheet. */
  back?: boolean;
};

/** Lists choices. */
export function ScrollableBottemSheet<Choice extends Item>({
  isOpen,
  onClose,
  height = SCREEN.height / 4,
  title,
  icon,
  list = [],
  onSelect,
  back = false,
}: Props<Choice>) {
  const { t } = useTranslation();
  return (
    <BottomSheet
      isVisible={isOpen}
      onClose={() => onClose()}
      shade={colors.extraXLight}
      style={[styles.sheet, { height }]}
      accessibilityLabel={title}
    >
      <View style={[styles.row, styles.header]}>
        <Text style={styles.text}>{title}</Text>
        {icon}
      </View>
      <ScrollView>
        {list.map((item) => {
          // Only a literal false disables the row; an item without `isEnable` can be chosen.
          const isDisabled = item.isEnable === false;
          return (
            <Pressable
              key={item.code}
              disabled={isDisabled}
              onPress={() => onSelect?.(item)}
              style={[styles.row, { flexDirection: 'row-reverse' }]}
            >
              <Text color={isDisabled ? colors.disabledText : colors.darkText} style={styles.text}>
                {item.name ?? item.value}
              </Text>
              <Picture
                name="chevron-left"
                size={16}
                color={isDisabled ? colors.disabledText : colors.orageNew}
              />
            </Pressable>
          );
        })}
      </ScrollView>
      {back && (
        <View style={styles.footer}>
          <ActionButton label={t('common.goBack')} onPress={() => onClose()} />
        </View>
      )}
    </BottomSheet>
  );
}

/**
 * `row` serves both the header and the choices. The choices override its direction with
 * `row-reverse`, which puts the chevron, though written after the text, at the left end.
 */
const styles = StyleSheet.create({
  sheet: { borderRadius: 25 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  header: { borderBottomWidth: 1, borderColor: colors.grayLightBorder },
  text: { flex: 1, textAlign: 'right' },
  footer: { flexDirection: 'row', padding: 16 },
});
