/*
 * Draws gift card frames and the small occasion icons as PNGs. A name that isn't drawn yet is
 * split into a kind and a suffix; the kind picks either one shape on a 96-pixel canvas or a motif
 * on a washed canvas of 900 by 600. Motifs place distance functions, which the canvas samples in
 * units of the given size, with y growing downwards. Later paint covers earlier paint, so the
 * order of calls within a motif decides what lies in front.
 */
import { type Canvas, canvas, type Shape } from './canvas';

const { abs, atan2, cos, hypot, max, min, PI, sin, SQRT1_2 } = Math;
const [WIDTH, HEIGHT] = [900, 600];

const disc: Shape = (x, y) => hypot(x, y) - 1;
const thread: Shape = (x, y) => max(abs(x - 0.05 * sin(y * 6)) - 0.014, abs(y) - 1);
const strip: Shape = (x, y) => max(abs(x) - 0.9, abs(y) - 0.35);
const pennant: Shape = (x, y) => max(-y - 0.6, abs(x) * 0.92 + y * 0.39 - 0.39);
/**
 * The overlap of two circles of radius 1.3 whose centres lie 0.9 above and below: a lens reaching
 * about 0.94 sideways and 0.4 up and down.
 */
const leaf: Shape = (x, y) => hypot(x, abs(y) + 0.9) - 1.3;
/**
 * `min` joins two shapes, `max` keeps their overlap: a body that narrows downwards, joined with a
 * small knot ending at y = 0.92.
 */
const balloon: Shape = (x, y) =>
  min(hypot(x / (0.74 - 0.1 * y), (y + 0.1) / 0.88) - 1, max(abs(x) - (y - 0.72) * 0.6, y - 0.92));
/**
 * The cosine's absolute value peaks every 72 degrees, which makes five petals between radius 0.55
 * and 1.
 */
const blossom: Shape = (x, y) => hypot(x, y) - 0.55 - 0.45 * abs(cos(atan2(y, x) * 2.5)) ** 0.7;
const heart: Shape = (x, y) =>
  min(hypot(abs(x) - 0.36, y + 0.26) - 0.51, (abs(x) + abs(y - 0.1) - 0.72) * SQRT1_2);
/**
 * A square joined with itself turned by 45 degrees: eight points, reaching 0.7 * √2, about 0.99,
 * so still within the circle.
 */
const star: Shape = (x, y) => min(max(abs(x), abs(y)), (abs(x) + abs(y)) * SQRT1_2) - 0.7;

/** The same scatter every time. */
const chance = (seed: number) => abs(sin(seed * 12.9898) * 43758.5453) % 1;

/** Small things all over the rim; the middle stays free for the number and the text. */
function scatter({ paint }: Canvas, shape: Shape, colors: string[], count: number, size: number) {
  for (let n = 1; n <= count; n++) {
    const [x, y] = [chance(n) * WIDTH, chance(n + 0.5) * HEIGHT];
    // Skipped places aren't made up for, so fewer than `count` things may appear.
    if (abs(x - WIDTH / 2) < 380 && y > 150 && y < 490) continue;
    paint(
      shape,
      colors[n % colors.length],
      { x, y, size: size * (0.5 + chance(n + 0.2)), turn: sin(n) },
      0.5,
    );
  }
}

type Motif = (picture: Canvas, colors: string[]) => void;
type Spot = [x: number, y: number, size: number];

/** A bunch in the upper left corner, and the same in the upper right. */
const inCorners = (spots: Spot[]) =>
  [...spots, ...spots.map(([x, y, size]): Spot => [WIDTH - x, y, size])].map(([x, y, size]) => ({
    x,
    y,
    size,
  }));

const bunch = inCorners([
  [55, 65, 78],
  [170, 48, 54],
  [42, 180, 42],
  [138, 135, 30],
  [255, 36, 30],
]);

const balloons: Motif = (picture, colors) => {
  scatter(picture, strip, colors, 150, 10);
  inCorners([
    [175, 62, 58],
    [45, 185, 52],
    [82, 82, 76],
  ]).forEach(({ x, y, size }, n) => {
    // The thread spans one size either way of its centre, so it begins 0.9 sizes below the
    // balloon's centre. Painted first, its top vanishes behind the knot.
    if (x < 100 || x > WIDTH - 100) picture.paint(thread, '#8a7f88', { x, y: y + size * 1.9, size }, 0.7);
    picture.paint(balloon, colors[n % colors.length], { x, y, size });
    picture.paint(
      leaf,
      '#ffffff',
      { x: x - size * 0.35, y: y - size * 0.45, size: size * 0.24, turn: -1 },
      0.6,
    );
  });
};

const bunting: Motif = (picture, colors) => {
  scatter(picture, disc, colors, 150, 7);
  for (let n = 0; n < 12; n++) {
    // Runs from 1/12 to 11/12 twice, for two sagging strings of six. The first pennant hangs at y
    // = 41 with a turn of 0.3, the third at 69 with 0.06.
    const along = ((n % 6) + 0.5) / 6;
    const place = {
      x: (n + 0.5) * 75,
      y: 28 + 170 * along * (1 - along),
      size: 58,
      turn: 0.36 * (1 - 2 * along),
    };
    picture.paint(pennant, colors[n % colors.length], place);
  }
};

const blossoms: Motif = (picture, colors) => {
  scatter(picture, leaf, colors, 130, 13);
  // All leaves come before the first flower; in a single loop they would cover neighbours already
  // painted.
  for (const [n, { x, y, size }] of bunch.entries())
    for (const turn of [n, n + PI * 0.7])
      picture.paint(leaf, '#7fb77e', {
        x: x + cos(turn) * size,
        y: y + sin(turn) * size,
        size: size * 0.6,
        turn,
      });
  for (const [n, place] of bunch.entries()) {
    picture.paint(blossom, colors[n % colors.length], { ...place, turn: n });
    picture.paint(blossom, '#ffffff', { ...place, size: place.size * 0.55, turn: n }, 0.45);
    picture.paint(disc, '#f6c344', { ...place, size: place.size * 0.2 });
  }
};

const hearts: Motif = (picture, colors) => {
  scatter(picture, heart, colors, 110, 14);
  for (const [n, place] of bunch.entries())
    picture.paint(
      heart,
      colors[n % colors.length],
      { ...place, turn: place.x < WIDTH / 2 ? -0.3 : 0.3 },
      0.92,
    );
};

const tiles: Motif = ({ paint }, [dark, light, gold]) => {
  // Stars of size 50 at steps of 100 just touch. The canvas clips what crosses its edges, so the
  // bottom row shows only upper halves.
  for (let x = 0; x <= WIDTH; x += 100) {
    paint(star, dark, { x, y: 52, size: 50 });
    paint(star, '#ffffff', { x, y: 52, size: 36 });
    paint(star, light, { x, y: 52, size: 30 });
    paint(disc, gold, { x, y: 52, size: 10 });
    paint(star, gold, { x: x + 50, y: 108, size: 13 });
    paint(star, light, { x, y: HEIGHT, size: 50 }, 0.3);
  }
};

/**
 * `tiles` reads its colours by position, as dark, light and gold; the other motifs cycle through
 * theirs.
 */
const frames: Record<string, [motif: Motif, top: string, bottom: string, colors: string[]]> = {
  balloons: [balloons, '#fffaf0', '#ffe3d3', ['#f25f5c', '#ffc145', '#3fb8af', '#8f7ee7']],
  bunting: [bunting, '#f5fbff', '#d6ecff', ['#ff7b9c', '#ffc145', '#4aa8ff', '#58c99b']],
  blossoms: [blossoms, '#fffafc', '#ffe0ea', ['#f4789f', '#f9a8c2', '#e2558a']],
  meadow: [blossoms, '#fdfff5', '#dcf3d6', ['#9b84e8', '#ffa94d', '#6cb8f0']],
  hearts: [hearts, '#fff9f7', '#ffdcd9', ['#e5484d', '#ff8f8f', '#f76b8a']],
  tiles: [tiles, '#fffdf6', '#d8f1ef', ['#164b86', '#22a7b3', '#dfa935']],
};

const icons: Record<string, Shape> = { balloon, blossom, heart, star };

function draw(name: string) {
  // A name that doesn't fit leaves `kind` undefined, which neither table owns. `hasOwn` also keeps
  // out inherited names such as "constructor".
  const [, kind, isChosen] = name.match(/^([a-z]+)(-chosen)?\.png$/) ?? [];
  if (Object.hasOwn(icons, kind)) {
    const icon = canvas(96, 96);
    // Without a wash, the icon's surroundings stay transparent.
    icon.paint(icons[kind], isChosen ? '#058f00' : '#8a8a8a', { x: 48, y: 48, size: 44 });
    return icon.toPng();
  }
  if (!Object.hasOwn(frames, kind)) return undefined;
  const [motif, top, bottom, colors] = frames[kind];
  const picture = canvas(WIDTH, HEIGHT);
  picture.wash(top, bottom);
  motif(picture, colors);
  return picture.toPng();
}

/**
 * Only names that gave a picture are kept. Callers share the one Buffer, so they must not write to
 * it.
 */
const drawn = new Map<string, Buffer>();

/** A frame ("hearts.png") or the icon of an occasion ("heart.png", "heart-chosen.png"). */
export function giftCardPicture(name: string) {
  const png = drawn.get(name) ?? draw(name);
  if (png) drawn.set(name, png);
  return png;
}
