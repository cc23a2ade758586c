import type { SliderProps } from './Slider';

// No inline style reaches the thumb, so it takes its colours from variables.
const thumb = `{
  appearance: none; box-sizing: border-box; width: 20px; height: 20px; border-radius: 50%;
  border: 2px solid var(--ring); background: var(--thumb);
}`;
const thumbRules = `.slider::-webkit-slider-thumb ${thumb} .slider::-moz-range-thumb ${thumb}`;

/** The browser's own, which follows the keyboard too. As with all fields, the frame shows its focus. */
export function Slider({
  label,
  onValueChange,
  color,
  trackColor,
  thumbColor = 'white',
  hidesTrack,
  ...range
}: SliderProps) {
  const filled = (100 * (range.value - range.min)) / (range.max - range.min || 1);
  // Left to itself, a browser draws a black track beside a light colour.
  const background = `linear-gradient(90deg, ${color} ${filled}%, ${trackColor} 0) center / 100% 4px no-repeat`;
  const variables = { '--ring': color, '--thumb': thumbColor };
  return (
    <div style={{ display: 'flex', ...variables }}>
      <style>{thumbRules}</style>
      <input
        {...range}
        type="range"
        className="slider"
        dir="ltr"
        aria-label={label}
        onChange={({ target }) => onValueChange(target.valueAsNumber)}
        style={{
          flex: 1,
          height: 32,
          margin: 0,
          outline: 0,
          appearance: 'none',
          background: hidesTrack ? 'none' : background,
        }}
      />
    </div>
  );
}
