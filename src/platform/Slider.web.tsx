import type { SliderProps } from './Slider';

/** The browser's own, which follows the keyboard too. As with all fields, the frame shows its focus. */
export function Slider({ label, onValueChange, color, hidesTrack, ...range }: SliderProps) {
  const filled = (100 * (range.value - range.min)) / (range.max - range.min || 1);
  // Left to itself, a browser draws a black track beside a light colour.
  const background = `linear-gradient(90deg, ${color} ${filled}%, #e4e4e4 0) center / 100% 4px no-repeat`;
  return (
    <div style={{ display: 'flex' }}>
      <input
        {...range}
        type="range"
        dir="ltr"
        aria-label={label}
        onChange={({ target }) => onValueChange(target.valueAsNumber)}
        style={{
          flex: 1,
          height: 32,
          margin: 0,
          outline: 0,
          appearance: 'none',
          accentColor: color,
          background: hidesTrack ? 'none' : background,
        }}
      />
    </div>
  );
}
