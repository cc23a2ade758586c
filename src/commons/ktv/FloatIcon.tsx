/*
 * Draws a circle with an icon and an optional badge, placed absolutely within its parent. The
 * circle takes the press, as the icon inside is not touchable. `style` is merged last, so a caller
 * can move or recolour the button.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pressable } from '../ui/Pressable';
import { KTVIcon } from './KTVIcon';

/**
 * Keys double as the list of permitted icons: a new icon needs its spoken name here before `icon`
 * accepts it.
 */
const spoken = {
  filter: 'common.filter',
  plus: 'common.add',
  mic: 'common.voiceAssistant',
} as const;

type Props = {
  icon?: keyof typeof spoken;
  onPress?: () => void;
  disabled?: boolean;
  iconColor?: string;
  position?: 'left' | 'right';
  /**
   * A count is read out after the name, such as a 3 for three active filters. The number 0 and an
   * empty string leave the name alone, but the string "0" would be read out.
   */
  badgeCount?: number | string;
  style?: StyleProp<ViewStyle>;
};

/** The round button that floats over a page, near a lower corner. */
export function FloatIcon({
  icon = 'filter',
  onPress,
  disabled = false,
  iconColor = '#fff',
  position = 'left',
  badgeCount = 0,
  style,
}: Props) {
  const { t } = useTranslation();
  const name = t(spoken[icon]);
  return (
    <Pressable
      accessibilityLabel={badgeCount ? `${name} ${badgeCount}` : name}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[
        {
          position: 'absolute',
          bottom: 15,
          [position]: 15,
          width: 50,
          height: 50,
          borderRadius: 25,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: disabled ? '#AEAEAE' : '#EC6B06',
        },
        style,
      ]}
    >
      <KTVIcon
        name={icon}
        size={27}
        color={iconColor}
        touchable={false}
        BadgeCount={badgeCount}
        badgeColor="red"
      />
    </Pressable>
  );
}
