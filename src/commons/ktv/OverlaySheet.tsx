/*
 * Rounds a headed sheet and centres its content, replacing any `style` passed in.
 */
import { HeadedSheet, type HeadedSheetProps } from '../ui/HeadedSheet';

export const OverlaySheet = (props: HeadedSheetProps) => (
  <HeadedSheet {...props} style={{ borderRadius: 10, alignItems: 'center' }} />
);
