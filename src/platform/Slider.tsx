import PhoneSlider from '@react-native-community/slider';

export type SliderProps = {
  /** What screen readers call it. */
  label: string;
  min: number;
  max: number;
  step: number;
  value: number;
  onValueChange: (value: number) => void;
  color: string;
  /** Only the thumb is drawn, over a track of the caller's own. */
  hidesTrack?: boolean;
};

export const Slider = ({ label, min, max, color, hidesTrack, ...props }: SliderProps) => (
  <PhoneSlider
    {...props}
    accessibilityLabel={label}
    minimumValue={min}
    maximumValue={max}
    minimumTrackTintColor={hidesTrack ? 'transparent' : color}
    maximumTrackTintColor={hidesTrack ? 'transparent' : undefined}
    thumbTintColor={color}
    tapToSeek
    style={{ height: 32 }}
  />
);
