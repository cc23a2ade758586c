import { Switch as PlatformSwitch, type SwitchProps } from 'react-native';

type Props = {
  value: boolean;
  onValueChange: (value: boolean) => void;
  thumbColor: string;
  trackColor?: SwitchProps['trackColor'];
  /** What is switched, for screen readers. */
  accessibilityLabel: string;
};

/** The phone's own switch. */
export const Switch = ({ thumbColor, trackColor, ...props }: Props) => (
  <PlatformSwitch
    {...props}
    hitSlop={10}
    thumbColor={thumbColor}
    trackColor={trackColor}
    ios_backgroundColor={trackColor?.false ?? undefined}
    // In a browser the thumb has another colour while it is on.
    {...{ activeThumbColor: thumbColor }}
  />
);
