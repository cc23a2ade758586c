/*
 * Draws a menu icon that can be pressed and keeps no state: the caller's `onPress` does the
 * opening, and the accessible name follows the app's language.
 */
import { useTranslation } from '@/i18n';
import { Picture } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';

/** Opens a drawer. */
export function HamburgerButton({ color, onPress }: { color?: string; onPress?: () => void }) {
  const { byLanguage } = useTranslation();
  return (
    <Pressable accessibilityLabel={byLanguage('منو', 'Menu')} hitSlop={20} onPress={onPress}>
      <Picture name="BarsIcon" color={color} />
    </Pressable>
  );
}
