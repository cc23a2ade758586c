import { crc32, deflateSync } from 'node:zlib';

/** How far a point lies outside a shape that fills the circle of radius 1 or less; negative inside. */
export type Shape = (x: number, y: number) => number;

type Place = { x: number; y: number; size: number; turn?: number };

const bytesOf = (hex: string) => [...Buffer.from(hex.slice(1), 'hex')];

/** Just enough of a painter for the bank's own pictures. Colours are "#rrggbb". */
export function canvas(width: number, height: number) {
  const pixels = Buffer.alloc(width * height * 4);

  function blend(x: number, y: number, color: number[], cover: number) {
    const at = (y * width + x) * 4;
    const under = (pixels[at + 3] / 255) * (1 - cover);
    for (let part = 0; part < 3; part++)
      pixels[at + part] = Math.round((color[part] * cover + pixels[at + part] * under) / (cover + under));
    pixels[at + 3] = Math.round((cover + under) * 255);
  }

  /** Fills everything, fading from one colour at the top to another at the bottom. */
  function wash(top: string, bottom: string) {
    const [from, to] = [bytesOf(top), bytesOf(bottom)];
    for (let y = 0; y < height; y++) {
      const pixel = [...from.map((part, place) => part + ((to[place] - part) * y) / height), 255];
      pixels.fill(Uint8Array.from(pixel), y * width * 4, (y + 1) * width * 4);
    }
  }

  function paint(shape: Shape, hex: string, { x, y, size, turn = 0 }: Place, opacity = 1) {
    const [color, sin, cos] = [bytesOf(hex), Math.sin(turn), Math.cos(turn)];
    for (let row = Math.max(0, Math.floor(y - size - 1)); row < Math.min(height, y + size + 1); row++)
      for (
        let column = Math.max(0, Math.floor(x - size - 1));
        column < Math.min(width, x + size + 1);
        column++
      ) {
        const [dx, dy] = [(column - x) / size, (row - y) / size];
        const cover = Math.min(1, 0.5 - shape(dx * cos + dy * sin, dy * cos - dx * sin) * size);
        if (cover > 0) blend(column, row, color, cover * opacity);
      }
  }

  return { wash, paint, toPng: () => pngOf(pixels, width, height) };
}

export type Canvas = ReturnType<typeof canvas>;

function pngOf(pixels: Buffer, width: number, height: number) {
  const word = (value: number) => Buffer.from(value.toString(16).padStart(8, '0'), 'hex');
  const chunk = (name: string, ...data: Buffer[]) => {
    const body = Buffer.concat([Buffer.from(name), ...data]);
    return Buffer.concat([word(body.length - 4), body, word(crc32(body))]);
  };
  const unfiltered = Buffer.of(0);
  const rows = Array.from({ length: height }, (_, y) => [
    unfiltered,
    pixels.subarray(y * width * 4, (y + 1) * width * 4),
  ]);
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    // Eight bits each of red, green, blue and opacity.
    chunk('IHDR', word(width), word(height), Buffer.of(8, 6, 0, 0, 0)),
    chunk('IDAT', deflateSync(Buffer.concat(rows.flat()))),
    chunk('IEND'),
  ]);
}
