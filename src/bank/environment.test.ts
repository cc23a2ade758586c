/*
 * Checks which environment questions hold for each server, by pointing the app's host at one after
 * another.
 */
import { settings } from '@/platform/settings';
import * as environment from './environment';

test.each([
  { host: 'productionHost', hold: ['isOlvana', 'isProduction'] },
  {
    host: 'preproductionHost',
    hold: ['isOlvana', 'isOlvanaPreProduction', 'isOlvanaPreProductionOrStaging'],
  },
  { host: 'stagingHost', hold: ['isOlvanaPreProductionOrStaging', 'isOlvanaStaging'] },
  { host: 'testHost', hold: ['isBankTest'] },
] as const)('tells the servers apart: $host', ({ host, hold }) => {
  for (const name of ['productionHost', 'preproductionHost', 'stagingHost', 'testHost'] as const)
    jest.replaceProperty(settings, name, `https://${name}.test`);
  jest.replaceProperty(settings, 'apiHost', settings[host]);
  // Calls whatever the module exports, so each export must be a function that needs no arguments,
  // and a new one that holds must join `hold`, in alphabetical order.
  const holding = Object.entries(environment).flatMap(([name, holds]) => (holds() ? [name] : []));
  expect(holding.sort()).toEqual(hold);
  jest.restoreAllMocks();
});
