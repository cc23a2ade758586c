import { hex2Rgb, rgb2Hex } from '@/bank/colors';

/** The hue in degrees, the others from 0 to 1. Unrounded, so that a colour comes back as it went in. */
export type Hsl = { h: number; s: number; l: number };

export function hexToHsl(hex: string): Hsl {
  const bytes = hex2Rgb(hex) ?? { r: 0, g: 0, b: 0 };
  const [r, g, b] = [bytes.r / 255, bytes.g / 255, bytes.b / 255];
  const [max, min] = [Math.max(r, g, b), Math.min(r, g, b)];
  const [d, l] = [max - min, (max + min) / 2];
  if (d === 0) return { h: 0, s: 0, l };
  const sixths = max === r ? (g - b) / d + (g < b ? 6 : 0) : max === g ? (b - r) / d + 2 : (r - g) / d + 4;
  return { h: sixths * 60, s: d / (l > 0.5 ? 2 - max - min : max + min), l };
}

export function hslToHex({ h, s, l }: Hsl) {
  const reach = s * Math.min(l, 1 - l);
  const channel = (offset: number) => {
    const hour = (offset + h / 30) % 12;
    return 255 * (l - reach * Math.max(-1, Math.min(hour - 3, 9 - hour, 1)));
  };
  return rgb2Hex({ r: channel(0), g: channel(8), b: channel(4) });
}
