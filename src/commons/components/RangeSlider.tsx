import { Slider, type SliderProps } from '../../platform/Slider';
import { colors } from '../ui/theme';

/** Chooses a number in steps. It runs from left to right in both languages. */
export const RangeSlider = (props: Omit<SliderProps, 'color'> & { color?: string }) => (
  <Slider color={colors.orangeTheme} {...props} />
);
