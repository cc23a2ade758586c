import PhoneSlider from '@react-native-community/slider';

export type SliderProps = {
  /** What screen readers call it. */
  label: string;
  min: number;
  max: number;
  step: number;
  value: number;
  onValueChange: (value: number) => void;
  /** Of the track up to the value. */
  color: string;
  trackColor: string;
  /** Unless given, white within a ring of `color`; a phone's thumb has no ring, and is of `color` itself. */
  thumbColor?: string;
  /** Only the thumb is drawn, over a track of the caller's own. */
  hidesTrack?: boolean;
};

export const Slider = ({
  label,
  min,
  max,
  color,
  trackColor,
  thumbColor,
  hidesTrack,
  ...props
}: SliderProps) => (
  <PhoneSlider
    {...props}
    accessibilityLabel={label}
    minimumValue={min}
    maximumValue={max}
    minimumTrackTintColor={hidesTrack ? 'transparent' : color}
    maximumTrackTintColor={hidesTrack ? 'transparent' : trackColor}
    thumbTintColor={thumbColor ?? color}
    tapToSeek
    style={{ height: 32 }}
  />
);
