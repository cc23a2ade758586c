import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { colors } from './theme';

type Props = Pick<ActivityIndicatorProps, 'size' | 'color' | 'style'> & {
  /** What a screen reader says: that data load, if it isn't given. */
  name?: string;
  /** The text beside it, or the button round it, says it all. */
  silent?: boolean;
};

// Browsers know the first only, and phones, which get a spinner's properties as they are, only the others.
const unheard = {
  'aria-hidden': true,
  accessibilityElementsHidden: true,
  importantForAccessibility: 'no-hide-descendants',
} as const;

export function Spinner({ name, silent, size = 'large', color = colors.orangeTheme, style }: Props) {
  const { t } = useTranslation();
  const heard = {
    accessible: true,
    accessibilityRole: 'progressbar',
    accessibilityLabel: name ?? t('common.loadingData'),
  } as const;
  return <ActivityIndicator {...(silent ? unheard : heard)} size={size} color={color} style={style} />;
}

/** Most waits are over before anybody could see them: only a longer one shows its `children`. */
export function LongWait({ children }: { children: ReactNode }) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 300);
    return () => clearTimeout(timer);
  }, []);
  return isLong && children;
}
