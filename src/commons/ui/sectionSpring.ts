/** How a page moves when one of its sections opens or closes. */
export const sectionSpring = {
  duration: 700,
  update: { type: 'spring', springDamping: 0.7, property: 'scaleXY' },
} as const;
