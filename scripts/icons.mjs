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

const table = Object.fromEntries(glyphs.map((name) => [name, codePoints[name]]));
writeFileSync('src/commons/ui/glyphs.json', `${JSON.stringify(table, null, 2)}\n`);

const font = readFileSync(require.resolve(`${icons}/Fonts/MaterialCommunityIcons.ttf`));
const text = String.fromCodePoint(...glyphs.map((name) => codePoints[name]));
writeFileSync('assets/MaterialDesignIcons.ttf', await subsetFont(font, text, { targetFormat: 'truetype' }));
