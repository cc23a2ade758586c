import type { PictureName } from '../ui/Picture';

/** Pictures that pages place directly. */
export const commonImages = {
  ChequePlus: 'ChequePlus',
  OlvanaCard: 'OlvanaCard',
  Ellipse: 'Ellipse',
  FlashOn: 'FlashOn',
  FlashOff: 'FlashOff',
} satisfies Record<string, PictureName>;
