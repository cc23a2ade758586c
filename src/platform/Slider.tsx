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
};

export const Slider = ({ label, min, max, color, ...props }: SliderProps) => (
  <PhoneSlider
    {...props}
    accessibilityLabel={label}
    minimumValue={min}
    maximumValue={max}
    minimumTrackTintColor={color}
    thumbTintColor={color}
    tapToSeek
    style={{ height: 32 }}
  />
);
