import { type DrawingProps, pathsOf } from './drawings';

/** The browser draws vectors by itself. */
export const Drawing = (props: DrawingProps) => (
  <svg width={props.size} height={props.size} viewBox={props.drawing.viewBox} aria-hidden>
    {pathsOf(props).map((path) => (
      <path key={path.d} {...path} />
    ))}
  </svg>
);
