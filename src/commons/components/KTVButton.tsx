import { memo } from 'react';
import { Button, type ButtonProps } from '../ui/Button';

/** The action button of the newer screens: always as wide as what holds it. */
export const KTVButton = memo(function KTVButton({
  onPress,
  ...props
}: Omit<ButtonProps, 'style' | 'theme'>) {
  return <Button {...props} onPress={() => onPress?.()} />;
});
