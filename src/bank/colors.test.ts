/*
 * Checks the conversions between hexadecimal, RGB and HSV colours in both directions, with
 * separate numbers and with records.
 */
import { hex2Hsv, hex2Rgb, hsv2Hex, hsv2Rgb, normalize, rgb2Hex, rgb2Hsv } from './colors';

// The last row shows the rounding: 127 / 255 rounds to a value of 50, and back again 127.5 and
// 63.75 are floored to 127 and 63.
test.each([
  ['#ff0000', [255, 0, 0], [0, 100, 100]],
  ['#00ff00', [0, 255, 0], [120, 100, 100]],
  ['#0000ff', [0, 0, 255], [240, 100, 100]],
  ['#000000', [0, 0, 0], [0, 0, 0]],
  ['#7f3f7f', [127, 63, 127], [300, 50, 50]],
] as const)('%s is the same colour in each notation', (hex, [r, g, b], [h, s, v]) => {
  expect([rgb2Hsv(r, g, b), rgb2Hsv({ r, g, b }), hex2Hsv(hex)]).toEqual(Array(3).fill({ h, s, v }));
  expect([hsv2Rgb(h, s, v), hsv2Rgb({ h, s, v }), hex2Rgb(hex)]).toEqual(Array(3).fill({ r, g, b }));
  expect([rgb2Hex(r, g, b), hsv2Hex(h, s, v)]).toEqual([hex, hex]);
});

// A negative hue counts backwards, so -120 is 240, pure blue.
test('hues go round', () => {
  expect([360, -120, 725].map(normalize)).toEqual([0, 240, 5]);
  expect(hsv2Rgb(-120, 100, 100)).toEqual({ r: 0, g: 0, b: 255 });
});

test('reads six hexadecimal digits only', () => {
  expect(['0AFF00', '#0f0', '#0aff00 '].map(hex2Rgb)).toEqual([{ r: 10, g: 255, b: 0 }, null, null]);
});
