import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, renderHook } from '@testing-library/react-native';
import { receipts } from '../../sandbox/books/receipts';
import { balances, transactions } from '../../sandbox/books/transactions';
import type { Upset } from '../../sandbox/upsets';
import { appSignal } from '../api/appSignal';
import type { Outcome } from '../domain/operation/perform';
import { useSending } from '../domain/operation/useSending';
import { type Operation, ofCounter, ofCustomer, ofSigners } from './operations.testing';
import { asked, bank, fetchMock, login, settle, store } from './testing';

jest.mock('../state/navigation', () => ({ useAppNavigation() {}, useBackKey() {} }));
// The test certificate's signature is the text itself.
jest.mock('../domain/cheques/signInDastine', () => ({
  *signInDastine(signature: string): Generator {
    return yield Promise.resolve({ signature });
  },
}));

type Trouble = Upset['kind'] | 'no receipt' | 'none';

/** Taps twice, reopens the lock while the order is out, and taps again unless the bank has refused. */
async function confirm([, path, , prepare]: Operation, trouble: Trouble) {
  await login('demo');
  const order = await prepare();
  const before = { transactions: transactions(bank).length, receipts: receipts(bank).length };
  const askBank = fetchMock.getMockImplementation() as typeof fetch;
  fetchMock.mockClear();
  if (trouble === 'no receipt')
    fetchMock.mockImplementation((...request) =>
      asked().slice(0, -1).includes(path) ? Promise.reject(new TypeError('Offline')) : askBank(...request),
    );
  else if (trouble !== 'none') bank.upsets.push({ kind: trouble, path });

  let outcome: Outcome | undefined;
  const [onLogout, onUnknown] = [jest.fn(), jest.fn()];
  appSignal.removeAll();
  appSignal.add(onLogout);
  const send = async () => (outcome = await store.dispatch(order));
  const lock = renderHook(() => useSending({ send, onUnknown, onReceipt() {} })).result;
  act(() => {
    lock.current.confirm();
    lock.current.confirm();
    lock.current.reopen();
    lock.current.confirm();
  });
  await settle();
  if (outcome?.end !== 'refused') act(() => void lock.current.confirm());
  await settle();

  const { receipt, transferMoney } = store.getState();
  const moved = transactions(bank).slice(before.transactions);
  expect([...balances(bank).values()].reduce((sum, balance) => sum + balance)).toBe(0n);
  expect(receipts(bank).length - before.receipts).toBeLessThan(2);
  expect(asked().filter((one) => one === path)).toHaveLength(1);
  expect(onUnknown).toHaveBeenCalledTimes(outcome?.end === 'unknown' ? 1 : 0);
  return {
    end: outcome?.end,
    text: outcome && 'answer' in outcome ? outcome.answer.message : undefined,
    rials: moved.reduce((sum, { amount }) => sum + Number(amount), 0),
    isLoggedOut: onLogout.mock.calls.length > 0,
    /** What the stored receipt says, where the operation ends on one. */
    showsSuccess: transferMoney.transactionReceipt.keyValues
      ? transferMoney.transactionReceiptStatus
      : receipt.receiptDetails.receipt.length
        ? !receipt.receiptDetails.isError
        : undefined,
  };
}

describe.each([...ofCustomer, ...ofSigners, ...ofCounter])('%s goes out once', (...operation) => {
  const [, , rials] = operation;

  test.each(['none', 'no receipt'] as const)(
    'and is told as done, with the trouble "%s"',
    async (trouble) => {
      const told = await confirm(operation, trouble);
      expect(told).toMatchObject({ end: 'done', rials, text: null });
      expect(told.showsSuccess).not.toBe(false);
    },
  );

  test('and is of unknown outcome when the answer is lost', async () => {
    expect(await confirm(operation, 'lost')).toMatchObject({ end: 'unknown', rials });
  });

  test('and is told as refused', async () => {
    const told = await confirm(operation, 'refusal');
    expect(told).toMatchObject({ end: expect.stringMatching(/refused|failed/), rials: 0 });
    if (told.end === 'failed') expect(told.showsSuccess).toBe(false);
  });

  test('and a 401 ends the login, or else lets the page go', async () => {
    const told = await confirm(operation, '401');
    if (ofCounter.some(([name]) => name === operation[0])) expect(told.end).toBe('unknown');
    else expect([told.end, told.isLoggedOut]).toEqual([undefined, true]);
    expect(told.rials).toBe(0);
  });
});

describe('no way leads round the road:', () => {
  const root = join(__dirname, '..');
  const read = (file: string) => readFileSync(join(root, file), 'utf8');
  const files = readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(
      (file) => /^(api|app|domain|screen|state)\/.*\.tsx?$/.test(file) && !/\.test\.|testing\./.test(file),
    )
    .map((file) => ({ file, text: read(file) }));
  const importsOf = (file: string, text: string) =>
    [...text.matchAll(/^import (?!type )([^;]*) from '(\.[^']+)'/gm)].map(([, names, path]) => ({
      module: `${join(file, '..', path)}.ts`,
      names: names.replace(/\btype \w+/g, '').match(/\w+/g) ?? ([] as string[]),
    }));

  const table = read('screen/operations.testing.ts');
  /** The modules that the table takes its operations from, with their names. */
  const makers = importsOf('screen/operations.testing.ts', table)
    .filter(({ module }) => /^screen\/.*\//.test(module))
    .map(({ module, names }) => ({
      module,
      names: names[0] === 'as' ? (table.match(new RegExp(`(?<=\\b${names[1]}\\.)\\w+`, 'g')) ?? []) : names,
    }));

  test('requests that answer an operation are made by modules of the table alone', () => {
    const isOperation =
      /post<\w*(Operation|Sale|GiftCardResult)|withLang<|: transfer<|:\s+chakad<(?!.*(CmsData|Acknowledged|ChequeBookRequests))|opening<OpeningResult<New/s;
    const rows = files
      .filter(({ file }) => file.startsWith('api/rows/'))
      .flatMap(({ text }) => text.split(/^export const \w+Rows = \{$/m)[1]?.split(/^(?= {2}\w+:)/m) ?? [])
      .filter((row) => isOperation.test(row))
      .map((row) => row.trim().split(':')[0]);
    const sends = new RegExp(`(Api\\.(${rows.join('|')})|\\.fetchDoTransaction\\w+)\\b`);
    const senders = files.filter(
      ({ file, text }) => sends.test(text) && !makers.some(({ module }) => module === file),
    );
    expect(rows.length).toBeGreaterThan(50);
    // The first two only name rows anew. A token costs nothing, and each request needs a code of its own.
    expect(senders.map(({ file }) => file).sort()).toEqual([
      'api/TransferMoneyServiceProvider.ts',
      'domain/records/services.ts',
      'screen/dalvira/activation/DalviraServiceProvider.ts',
    ]);
  });

  test('whoever takes an operation of the table hands it to the lock', () => {
    // The lock itself, a page that holds it, or what such a page has handed down or is handed.
    const lock =
      /useSending\(|useChequeOperation\(|<\w*Confirmation\b|<LetterPage\b|\boperation(\.send\(|=\{)|send: \(operation|sending: \{ send/;
    const helpers = ['findTransactionCode', 'operateAtCounter'];
    const unlocked = files.flatMap(({ file, text }) =>
      importsOf(file, text).flatMap(({ module, names }) =>
        (makers.find((maker) => maker.module === module)?.names ?? [])
          .filter((name) => names.includes(name) && !helpers.includes(name) && !lock.test(text))
          .map((name) => `${file}: ${name}`),
      ),
    );
    expect([...new Set(unlocked)]).toEqual([]);
  });
});
