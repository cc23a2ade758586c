import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { createBank, pathsOf } from './bank';
import { addLongList, addLongStatement } from './longLists';

// Over the shell's, which may be a release's.
if (existsSync('.env')) Object.assign(process.env, parseEnv(readFileSync('.env', 'utf8')));
const { PORT = '8787', STATE_FILE, WEB_ROOT, LONG_LISTS, LONG_STATEMENT } = process.env;

const bank = createBank({ file: STATE_FILE });
const { app } = bank;
const paths = pathsOf(bank);
for (const count of LONG_LISTS?.split(',') ?? []) addLongList(bank, Number(count));
if (LONG_STATEMENT) addLongStatement(bank, Number(LONG_STATEMENT));

if (WEB_ROOT) {
  // One address shows everything. What is neither a file nor the bank's is a page of the app.
  const page = () => readFileSync(join(WEB_ROOT, 'index.html'), 'utf8');
  app.get('*', serveStatic({ root: WEB_ROOT }));
  const isNoPage = RegExp(`${paths}|\\.\\w+$`);
  app.get('*', ({ req, html }, next) => (isNoPage.test(req.path) ? next() : html(page())));
}

serve({ fetch: app.fetch, port: Number(PORT) }, ({ port }) => {
  const address = `http://localhost:${port}`;
  // A script that starts the bank tells people itself where to go.
  if (process.send) process.send({ address, paths });
  else console.log(`The sandbox bank answers at ${address}`);
});
// However that script ends, its bank does not outlive it.
process.on('disconnect', () => process.exit());
