import type { ComponentProps } from 'react';
import { colors } from '../ui/theme';
import { KTVButton } from './KTVButton';

/** The quiet one of two buttons. */
export const CancelButton = ({ style, ...props }: ComponentProps<typeof KTVButton>) => (
  <KTVButton
    {...props}
    color={colors.white}
    buttonTextColor={colors.grayZambezi}
    style={[{ borderWidth: 1, borderColor: colors.grayDark }, style]}
  />
);
