/*
 * Checks rules of the source tree by reading the files as text and matching their import and
 * export lines, without running them. The order of layers comes from the table in ARCHITECTURE.md,
 * so a change to that table changes what the first test allows. The other tests follow the same
 * imports to look for circles and for what the start loads, or compare file names and exports.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');

/** The folders of `src` as the table of ARCHITECTURE.md lists them, from the top down: each is a room of its own. */
const layers = [...read('../ARCHITECTURE.md').matchAll(/^\| `src\/(\w+)/gm)].map(([, layer]) => layer);

const find = (file: string, imports: RegExp) =>
  [...read(file).matchAll(imports)].map(([, path]) =>
    path.startsWith('@/') ? path.slice(2) : join(file, '..', path),
  );

/** What a file of ours brings with it, types aside. */
const companionsOf = (file: string) =>
  find(file, /^(?:import|export) (?!type )(?:[^;]*? from )?'((?:\.|@\/)[^']+)'/gm);

const importsOf = (file: string) => [
  ...companionsOf(file),
  ...find(file, /(?<!typeof )import\('((?:\.|@\/)[^']+)'/g),
];

const mayImport = (from: string, to: string) => {
  const [layer, feature] = from.split('/');
  const [otherLayer, otherFeature, file] = to.split('/');
  // A folder missing from the table has index -1: it may import from the listed layers, but none
  // of them may import from it.
  if (layer !== otherLayer) return layers.indexOf(layer) < layers.indexOf(otherLayer);
  // Within screen, a path of two parts such as screen/PlaceholderPage is open to every feature;
  // screen/account/InfoPage is only for account.
  return layer !== 'screen' || !file || feature === otherFeature;
};

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\.|testing\.|__mocks__/.test(file),
);

test('layers import from layers below them, and features nothing from each other', () => {
  const upward = files.flatMap((file) =>
    importsOf(file)
      .filter((imported) => !mayImport(file, imported))
      .map((imported) => `${file} imports ${imported}`),
  );
  expect(upward).toEqual([]);
});

test('no topics import each other in a circle', () => {
  // An empty array, unlike undefined, disappears in flat and flatMap, so files outside domain
  // count as no topic.
  const topicOf = (file: string) => file.match(/^domain\/(\w+)/)?.[1] ?? [];
  const needs = new Map<string, Set<string>>();
  for (const file of files)
    for (const topic of [topicOf(file)].flat()) {
      const others = importsOf(file).flatMap(topicOf);
      needs.set(topic, new Set([...(needs.get(topic) ?? []), ...others.filter((other) => other !== topic)]));
    }
  // Follows the needs until a topic comes up again on the way: if a needs b and b needs a, the
  // answer is 'a → b → a'. Topics on one way are all different, so the search ends.
  const circlesFrom = (topic: string, way: string[]): string[] =>
    way.includes(topic)
      ? [[...way, topic].join(' → ')]
      : [...(needs.get(topic) ?? [])].flatMap((next) => circlesFrom(next, [...way, topic]));
  expect([...needs.keys()].flatMap((topic) => circlesFrom(topic, []))).toEqual([]);
});

test('no two modules differ by capitals alone: on a Mac one of them would be imported for both', () => {
  // The platform's ending goes too, so sound.ts and sound.web.ts count as one module and not as a
  // pair.
  const modules = [...new Set(files.map((file) => file.replace(/(\.(web|ios|android))?\.tsx?$/, '')))];
  const lowerCase = modules.map((module) => module.toLowerCase());
  expect(modules.filter((_, place) => lowerCase.indexOf(lowerCase[place]) !== place)).toEqual([]);
});

test('the features bring no pages and requests into the start, whose length they would share', () => {
  const start = new Set<string>();
  const load = (module: string) => {
    // What remains of the name must be an ending or an index file; a variant such as sound.web.ts
    // leaves '.web.ts' and is not followed.
    const file = files.find((name) => /^(\.tsx?|\/index\.ts)$/.test(name.replace(module, '')));
    if (!file || start.has(file)) return;
    start.add(file);
    companionsOf(file).forEach(load);
  };
  // The login has the first page.
  for (const register of companionsOf('store/features.ts')) if (!register.includes('/login/')) load(register);
  expect([...start].filter((file) => /^(commons|api|sms)\/|\.tsx$/.test(file))).toEqual([]);
  // Shows that the walk got somewhere: an empty set would pass the check above.
  expect(start).toContain('state/core.ts');
});

test('what is exported keeps its value: the bundler hands over the first one', () => {
  expect(files.filter((file) => /^export let /m.test(read(file)))).toEqual([]);
});
