/**
 * Makes the app's icon font, with only the glyphs that the app draws, and the table of their code points.
 * Run it after naming a new glyph in `src/commons/ui/pictureNames.ts`.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import subsetFont from 'subset-font';

const require = createRequire(import.meta.url);
const icons = '@expo/vector-icons/build/vendor/react-native-vector-icons';
const codePoints = require(`${icons}/glyphmaps/MaterialCommunityIcons.json`);

const names = readFileSync('src/commons/ui/pictureNames.ts', 'utf8').matchAll(/'([^']+)',/g);
const glyphs = [...new Set([...names].map(([, name]) => name))].sort();
const unknown = glyphs.filter((name) => !(name in codePoints));
if (unknown.length) throw new Error(`The icon set has no ${unknown.join(', ')}`);

const rows = glyphs.map((name) => `  '${name}': 0x${codePoints[name].toString(16)},\n`);
writeFileSync(
  'src/commons/ui/glyphs.ts',
  `/** Code points in the icon font. Made by \`scripts/icons.mjs\`. */\nexport const glyphs = {\n${rows.join('')}} as const;\n`,
);

const font = readFileSync(require.resolve(`${icons}/Fonts/MaterialCommunityIcons.ttf`));
const text = String.fromCodePoint(...glyphs.map((name) => codePoints[name]));
writeFileSync('assets/MaterialDesignIcons.ttf', await subsetFont(font, text, { targetFormat: 'truetype' }));
