/** Channels from 0 to 255. */
type Rgb = { r: number; g: number; b: number };
/** The hue in degrees, the others from 0 to 100. */
type Hsv = { h: number; s: number; v: number };

/** Each conversion takes the three numbers, or one record of them. */
type Args<Color> = [Color] | [number, number, number];

const rgbOf = ([r, g = 0, b = 0]: Args<Rgb>): Rgb => (typeof r === 'object' ? r : { r, g, b });
const hsvOf = ([h, s = 0, v = 0]: Args<Hsv>): Hsv => (typeof h === 'object' ? h : { h, s, v });

export const normalize = (hue: number) => ((hue % 360) + 360) % 360;

/** Which sixth of the colour circle the hue lies in, and where: from 0 up to 6. */
function sector({ r, g, b }: Rgb, max: number, range: number) {
  if (!range) return 0;
  if (max === r) return (g - b) / range + (g < b ? 6 : 0);
  return max === g ? (b - r) / range + 2 : (r - g) / range + 4;
}

export function rgb2Hsv(...color: Args<Rgb>): Hsv {
  const rgb = rgbOf(color);
  const max = Math.max(rgb.r, rgb.g, rgb.b);
  const range = max - Math.min(rgb.r, rgb.g, rgb.b);
  return {
    h: Math.round(sector(rgb, max, range) * 60),
    s: Math.round(max && (range / max) * 100),
    v: Math.round((max / 255) * 100),
  };
}

export function hsv2Rgb(...color: Args<Hsv>): Rgb {
  const { h, s, v } = hsvOf(color);
  const place = normalize(h) / 60;
  const part = place % 1;
  const [saturation, value] = [s / 100, v / 100];
  const low = value * (1 - saturation);
  const falling = value * (1 - part * saturation);
  const rising = value * (1 - (1 - part) * saturation);
  const [r, g, b] = [
    [value, rising, low],
    [falling, value, low],
    [low, value, rising],
    [low, falling, value],
    [rising, low, value],
    [value, low, falling],
  ][Math.floor(place)].map((channel) => Math.floor(channel * 255));
  return { r, g, b };
}

export function rgb2Hex(...color: Args<Rgb>) {
  const { r, g, b } = rgbOf(color);
  return `#${[r, g, b].map((channel) => Math.round(channel).toString(16).padStart(2, '0')).join('')}`;
}

/** Null for anything but six hexadecimal digits, with or without "#". */
export function hex2Rgb(text: string): Rgb | null {
  const digits = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(text);
  if (!digits) return null;
  const [r, g, b] = digits.slice(1).map((pair) => Number.parseInt(pair, 16));
  return { r, g, b };
}

export const hsv2Hex = (...color: Args<Hsv>) => rgb2Hex(hsv2Rgb(...color));

export const hex2Hsv = (text: string) => rgb2Hsv(hex2Rgb(text) ?? { r: 0, g: 0, b: 0 });
