import type { SliderProps } from './Slider';

/** The browser's own, which follows the keyboard too. As with all fields, the frame shows its focus. */
export const Slider = ({ label, onValueChange, color, ...range }: SliderProps) => (
  <div style={{ display: 'flex' }}>
    <input
      {...range}
      type="range"
      dir="ltr"
      aria-label={label}
      onChange={({ target }) => onValueChange(target.valueAsNumber)}
      style={{ flex: 1, height: 32, outline: 0, margin: 0, accentColor: color }}
    />
  </div>
);
