import { Slider, type SliderProps } from '@/platform/Slider';
import { colors } from '../ui/theme';

type Props = Omit<SliderProps, 'color' | 'trackColor'> & Partial<SliderProps>;

/** Chooses a number in steps. It runs from left to right in both languages. */
export const RangeSlider = (props: Props) => (
  <Slider color={colors.orangeTheme} trackColor={colors.grayLightBorder} {...props} />
);
