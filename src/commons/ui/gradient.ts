import type { ViewStyle } from 'react-native';
import { os } from '@/platform/os';

/** A view's background, written as in CSS. With a `size` it is repeated. */
export const gradient = (css: string, size?: string) =>
  (os === 'web'
    ? { backgroundImage: css, backgroundSize: size }
    : { experimental_backgroundImage: css, experimental_backgroundSize: size }) as ViewStyle;
