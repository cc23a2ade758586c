/*
 * Draws a refresh picture that can be pressed and that spins while its owner loads. It keeps no
 * loading state of its own: `loading` drives the spin, the busy mark and the blocking of presses
 * alike, so the owner must also turn it off again.
 */
import { Animated, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Pressable } from '../ui/Pressable';
import { colors } from '../ui/theme';
import { useSpin } from '../ui/useSpin';
import { KTVIcon } from './KTVIcon';

type Props = {
  /** Turns the picture; meanwhile presses count for nothing. */
  loading?: boolean;
  /**
   * Blocks presses as `loading` does, but also greys the picture, whatever `iconColor` says.
   */
  disabled?: boolean;
  onPress?: () => void;
  size?: number;
  iconColor?: string;
  style?: ViewStyle;
};

/** A press loads again. */
export function LoadingComponent({
  loading = false,
  disabled = false,
  onPress,
  size = 24,
  iconColor = '#EC6B06',
  style,
}: Props) {
  const { t } = useTranslation();
  const turning = useSpin(loading);
  return (
    <Pressable
      accessibilityLabel={t('common.update')}
      aria-busy={loading}
      disabled={loading || disabled}
      hitSlop={10}
      onPress={onPress}
    >
      <Animated.View style={turning}>
        <KTVIcon
          name="refresh"
          size={size}
          color={disabled ? colors.grayDark : iconColor}
          style={style}
          touchable={false}
        />
      </Animated.View>
    </Pressable>
  );
}
