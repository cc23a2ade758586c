type Drawing = {
  viewBox: string;
  /** `fill` is the part's own colour; with `stroke`, a width, the part is a line. */
  paths: { d: string; fill: string; stroke?: number }[];
};
export type DrawingProps = { drawing: Drawing; size: number; color?: string };

/** What each part's path needs, on phones and in browsers. */
export const pathsOf = ({ drawing, color }: DrawingProps) =>
  drawing.paths.map(({ d, fill, stroke }) => ({
    d,
    fill: stroke ? 'none' : (color ?? fill),
    fillRule: 'evenodd' as const,
    stroke: stroke ? (color ?? fill) : 'none',
    strokeWidth: stroke,
    strokeLinecap: 'round' as const,
  }));

const INFO = '#7C867A';

const logo: Drawing = {
  viewBox: '0 0 24 24',
  paths: [
    {
      d: 'M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22Zm0 3.4a7.6 7.6 0 1 1 0 15.2 7.6 7.6 0 0 1 0-15.2Z',
      fill: '#ec6b06',
    },
    {
      d: 'M7.6 16.4C6.6 10.6 10.6 6.6 16.4 7.6 17.4 13.4 13.4 17.4 7.6 16.4Z',
      fill: '#058f00',
    },
  ],
};

/** What the icon set doesn't have. */
export const drawings = {
  InfoIcon: {
    viewBox: '0 0 16 16',
    paths: [
      { d: 'M13.94 3.84A7.25 7.25 0 0 1 3.84 13.94', fill: INFO, stroke: 1.5 },
      { d: 'M2.06 12.16A7.25 7.25 0 0 1 12.16 2.06', fill: INFO, stroke: 1.5 },
      { d: 'M8 4.7h.01', fill: INFO, stroke: 2 },
      { d: 'M8 7.5v4', fill: INFO, stroke: 1.6 },
    ],
  },
  Olvana: logo,
  olvana_icon: logo,
  LogoIcon: logo,
} satisfies Record<string, Drawing>;
