import { settings } from '../platform/settings';
import { isOlvana, isOlvanaPreProductionOrStaging, isProduction } from './environment';

test.each([
  { host: 'productionHost', seen: [true, true, false] },
  { host: 'preproductionHost', seen: [false, true, true] },
  { host: 'stagingHost', seen: [false, false, true] },
  { host: 'testHost', seen: [false, false, false] },
] as const)('tells the servers apart: $host', ({ host, seen }) => {
  for (const name of ['productionHost', 'preproductionHost', 'stagingHost', 'testHost'] as const)
    jest.replaceProperty(settings, name, `https://${name}.test`);
  jest.replaceProperty(settings, 'apiHost', settings[host]);
  expect([isProduction(), isOlvana(), isOlvanaPreProductionOrStaging()]).toEqual(seen);
  jest.restoreAllMocks();
});
