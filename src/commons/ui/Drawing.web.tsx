import type { DrawingProps } from './drawings';

/** The browser draws vectors by itself. */
export const Drawing = ({ drawing, size, color }: DrawingProps) => (
  <svg width={size} height={size} viewBox={drawing.viewBox} aria-hidden>
    {drawing.paths.map(({ d, fill, stroke }) => (
      <path
        key={d}
        d={d}
        fill={stroke ? 'none' : (color ?? fill)}
        fillRule="evenodd"
        stroke={stroke ? (color ?? fill) : 'none'}
        strokeWidth={stroke}
        strokeLinecap="round"
      />
    ))}
  </svg>
);
