import type { ReactNode } from 'react';
import { PageFrame } from '../ui/PageFrame';
import { colors } from '../ui/theme';

type Props = {
  /** Behind everything; also seen below the content on phones without a home button. */
  notchBottomColor?: string;
  /** Of the strip behind the status bar. */
  backgroundColor?: string;
  notchTopColor?: string;
  children?: ReactNode;
};

/** The frame of a whole page. */
export function Screen({
  notchBottomColor = colors.grayApproxSnow,
  backgroundColor,
  notchTopColor,
  children,
}: Props) {
  return (
    <PageFrame color={notchBottomColor} stripColor={backgroundColor || notchTopColor || colors.grayHeader}>
      {children}
    </PageFrame>
  );
}
