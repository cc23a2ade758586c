/*
 * Draws a row of four icon buttons, two of which carry a count from the store. The profile button
 * calls back to the parent, and the other three navigate to their pages. Counts are read through
 * selectors that give 0 while their slice is loading, and a count of 0 draws no badge.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import type { RootState } from '@/store';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { FixedRow } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = { navigation?: AppNavigation; onProfilePress: () => void };

/** An old count is no help while the new one is on its way. */
const countIn = (slice: 'workflow' | 'messages') => (state: RootState) =>
  state[slice].loading ? 0 : state[slice].notificationCount;
/**
 * Made once, outside the component, so that each render passes the same function. It returns a
 * plain number, so the row is redrawn for this slice only when the number shown changes.
 */
const selectCartableCount = countIn('workflow');
const selectMessageCount = countIn('messages');

/** What the main pages offer in place of a way back. */
export function ToolbarServices({ navigation, onProfilePress }: Props) {
  const { t } = useTranslation();
  const cartableCount = useAppSelector(selectCartableCount);
  const messageCount = useAppSelector(selectMessageCount);

  // Without `navigation` the three page buttons are still drawn, but pressing them does nothing.
  return (
    <FixedRow style={styles.row}>
      <Service icon="ProfileIcon" name={t('common.profile')} onPress={onProfilePress} />
      <Service
        icon="DocumentIcon"
        name={t('Cartable.cartable')}
        count={cartableCount}
        onPress={() => navigation?.navigate('cartableScreen')}
      />
      <Service
        icon="LockIcon"
        size={21}
        name={t('Dalvira.dalvira')}
        onPress={() => navigation?.navigate('dalvira', { source: 'loggedin' })}
      />
      <Service
        icon="EnvelopeIcon"
        name={t('Conversations.inbox')}
        count={messageCount}
        onPress={() => navigation?.navigate('conversations')}
      />
    </FixedRow>
  );
}

type ServiceProps = { icon: PictureName; size?: number; name: string; count?: number; onPress: () => void };

/**
 * The count is part of the label, as in "name, 3", so that screen readers tell it too; 0 or a
 * missing count leaves the name alone. `Boolean` matters for the badge: a bare `0 &&` would hand
 * React the number 0 to draw outside a text element.
 */
const Service = ({ icon, size, name, count, onPress }: ServiceProps) => (
  <Pressable accessibilityLabel={count ? `${name}, ${count}` : name} onPress={onPress} style={styles.service}>
    <View>
      <Picture name={icon} size={size} color={colors.white} />
      {Boolean(count) && (
        <View style={styles.badge}>
          <Text size={fonts.verySmallFont} color={colors.white} align="center" style={{ lineHeight: 16 }}>
            {count}
          </Text>
        </View>
      )}
    </View>
  </Pressable>
);

/**
 * The four services share the width equally, so 224 gives each at most 56. The badge is as high as
 * its line of 16, and with a radius of 8 its ends are half circles; `minWidth` keeps it from
 * becoming narrower than high, while 120 simply makes it wider.
 */
const styles = StyleSheet.create({
  // On a narrow phone they move together, to leave room for the title and the menu.
  row: { width: '100%', maxWidth: 224 },
  service: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -5,
    left: -10,
    minWidth: 16,
    paddingHorizontal: 5,
    borderRadius: 8,
    backgroundColor: colors.orangeTheme,
  },
});
