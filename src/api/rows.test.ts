import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { bankApi } from './bankApi';

/** These two have clients of their own; the rows of all other files meet in `bankApi`. */
const apart = ['counter.ts', 'preLogin.ts'];

const folder = join(__dirname, 'rows');
const names = readdirSync(folder)
  .filter((file) => !file.includes('.test.') && !apart.includes(file))
  .flatMap((file) => Object.entries<object>(require(join(folder, file))))
  .flatMap(([name, rows]) => (name.endsWith('Rows') ? Object.keys(rows) : []));

test('every row is an operation of the logged-in client, and none hides another of its name', () => {
  const all = ['headers', 'call', 'smsCall', ...names];
  expect(all.filter((name, index) => all.indexOf(name) !== index)).toEqual([]);
  expect(new Set(all)).toEqual(new Set(Object.keys(bankApi)));
});
