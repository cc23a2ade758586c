/*
 * Draws the side panel in which gift card occasions are selected, narrow with icons or wide with
 * names. Selection and expansion belong to the parent, which hears of presses through onPress and
 * onToggle. One inner function draws the entry for all and those of the categories, so they look
 * and behave alike.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { GiftCardCategory } from '../giftSlice';
import { useOffer } from '../useOffer';
import { ALL } from './categories';

type Props = {
  categories: GiftCardCategory[];
  /**
   * Holds ids in the same text form that onPress reports, with ALL among the possible ones. What a
   * press does to the selection is up to the parent.
   */
  selection: string[];
  onPress: (id: string) => void;
  isExpanded: boolean;
  onToggle: () => void;
};

/** The occasions, at the right side in both languages: icons only, or with their names. */
export function CategoryPanel({ categories, selection, onPress, isExpanded, onToggle }: Props) {
  const { t } = useTranslation();
  const { pictureAt } = useOffer();
  const size = isExpanded ? 30 : 25;

  // The entry for all is the one called without icons, and that is how the fallback picture below
  // tells it from a category.
  function entry(id: string, name: string, icons?: GiftCardCategory) {
    const isSelected = selection.includes(id);
    const color = isSelected ? colors.green : '#8a8a8a';
    // A category brings two addresses, address2 for the selected state. If no uri results, a named
    // picture tinted green or grey stands in; a fetched picture is not tinted and shows its state
    // by the address alone.
    const uri = pictureAt(isSelected ? icons?.address2 : icons?.address);
    return (
      <Pressable
        key={id}
        role="checkbox"
        aria-checked={isSelected}
        accessibilityLabel={name}
        onPress={() => onPress(id)}
        style={[styles.entry, { width: isExpanded ? '50%' : '100%' }]}
      >
        {uri ? (
          <Image aria-hidden source={{ uri }} style={{ width: size, height: size }} />
        ) : (
          <Picture name={icons ? 'gift_card' : 'services'} size={size} color={color} />
        )}
        {isExpanded && (
          <Text size={fonts.smallFont} color={color} align="center">
            {name}
          </Text>
        )}
      </Pressable>
    );
  }

  // A category is hidden only if isEnable is exactly false, so one without the flag still appears.
  // Entries of half the width wrap into two columns when expanded, and those of full width form a
  // single one.
  return (
    <View style={[styles.panel, { width: isExpanded ? '40%' : '15%' }]}>
      <ScrollView contentContainerStyle={styles.entries}>
        {entry(ALL, t('GiftCard.all'))}
        {categories
          .filter(({ isEnable }) => isEnable !== false)
          .map((category) => entry(String(category.id), category.categoryName, category))}
      </ScrollView>
      <Pressable
        accessibilityLabel={t('GiftCard.cardOccasion')}
        aria-expanded={isExpanded}
        hitSlop={8}
        onPress={onToggle}
        style={styles.toggle}
      >
        <Picture name={isExpanded ? 'chevron-right' : 'chevron-left'} size={22} color={colors.white} />
      </Pressable>
    </View>
  );
}

/**
 * The toggle is 30 wide and starts 15 to the left of the panel, so it sits astride the panel's
 * left edge.
 */
const styles = StyleSheet.create({
  panel: { borderLeftWidth: 1, borderColor: colors.gray, backgroundColor: colors.white },
  entries: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8 },
  entry: { alignItems: 'center', paddingVertical: 14, gap: 4 },
  toggle: {
    position: 'absolute',
    top: '40%',
    left: -15,
    width: 30,
    height: 30,
    borderRadius: 15,
    justifyContent: 'center',
    backgroundColor: colors.orangeTheme,
  },
});
