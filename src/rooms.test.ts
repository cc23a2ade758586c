import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const read = (file: string) => readFileSync(join(__dirname, file), 'utf8');

/** From the top down, as the table of ARCHITECTURE.md lists them. */
const rooms = [...read('../ARCHITECTURE.md').matchAll(/^\| `src\/(\w+)/gm)].map(([, room]) => room);

/** What a file imports of ours, types aside. */
const importsOf = (file: string) =>
  [
    ...read(file).matchAll(
      /(?:^(?:import|export) (?!type )[^;]*? from |^import |(?<!typeof )import\()'(\.[^']+)'/gm,
    ),
  ].map(([, path]) => join(file, '..', path));

const mayImport = (from: string, to: string) => {
  const [room, feature] = from.split('/');
  const [otherRoom, otherFeature, file] = to.split('/');
  if (room !== otherRoom) return rooms.indexOf(room) < rooms.indexOf(otherRoom);
  return room !== 'screen' || !file || feature === otherFeature;
};

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\.|testing\.|__mocks__/.test(file),
);

test('rooms import from rooms below them, and features nothing from each other', () => {
  const upward = files.flatMap((file) =>
    importsOf(file)
      .filter((imported) => !mayImport(file, imported))
      .map((imported) => `${file} imports ${imported}`),
  );
  expect(upward).toEqual([]);
});

test('no two modules differ by capitals alone: on a Mac one of them would be imported for both', () => {
  const modules = [...new Set(files.map((file) => file.replace(/(\.(web|ios|android))?\.tsx?$/, '')))];
  const lowerCase = modules.map((module) => module.toLowerCase());
  expect(modules.filter((_, place) => lowerCase.indexOf(lowerCase[place]) !== place)).toEqual([]);
});
