import { readdirSync } from 'node:fs';
import { format } from 'node:util';
// The app runs on from one test to the next, as it does on a phone: "pure" doesn't clear it away.
import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import { Alert, Platform } from 'react-native';
import { tree } from '@/app/navigation/Page';
import { pages } from '@/app/navigation/pages';
import { createBank } from '@/sandbox/bank';
import { latestCode } from '@/sandbox/visitor';
import { openAccountRoutes } from '@/state/routes';
import { plainStorage, TokenManager } from '@/storage';

const bank = createBank();
/** What becomes of a field in the rows of the bank's answers: a real bank leaves some out, and writes digits as numbers. */
let spoil = (value: unknown) => value;
const complaints: string[] = [];
let unanswered = 0;
/** The open pages after a login. */
let home: ReturnType<typeof tree.getRootState>;

// The drawer's library looks whether it is still there.
const isExpected = (complaint: string) => /^InteractionManager has been deprecated/.test(complaint);

// Nobody goes on typing.
jest.mock('@/commons/ui/useIsSettled', () => ({ useIsSettled: () => true }));

// The first login compiles half the app, and on a fresh clone nothing is cached.
configure({ asyncUtilTimeout: 100_000 });

/** The app may rely on these. */
const isWhole = (field: string) => /(id|code|key|type|state|status)$/i.test(field);

function spoilRows(said: unknown, isRow = false): unknown {
  if (Array.isArray(said)) return said.map((row) => spoilRows(row, true));
  if (typeof said !== 'object' || said === null) return said;
  const fields = Object.entries(said).map(([field, value]) => [
    field,
    typeof value === 'object' || !isRow || isWhole(field) ? spoilRows(value, isRow) : spoil(value),
  ]);
  return Object.fromEntries(fields);
}

async function spoiled(answer: Response) {
  const isData = answer.headers.get('content-type')?.includes('json');
  return isData ? Response.json(spoilRows(await answer.json()), answer) : answer;
}

async function start() {
  // Not before the phone's storage is filled: it is read while the module loads.
  const { App } = await import('@/app/App');
  render(<App />);
}

beforeAll(async () => {
  // Answers and timers come when they like.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  for (const level of ['warn', 'error'] as const)
    jest.spyOn(console, level).mockImplementation((...parts) => complaints.push(format(...parts)));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    unanswered += 1;
    const sent = `${url} ${init?.body ?? ''}`;
    if (/undefined/.test(sent)) complaints.push(`The bank was sent ${sent}`);
    try {
      return await spoiled(await bank.app.request(String(url), init));
    } finally {
      unanswered -= 1;
    }
  });

  await plainStorage.setItem('lang', 'en');
  await start();
});

afterEach(() => expect(complaints.splice(0).filter((text) => !isExpected(text))).toEqual([]));
afterAll(() => screen.unmount());

const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

async function typeSentCode(label: string) {
  const field = await screen.findByLabelText(label);
  fireEvent.changeText(field, latestCode(bank));
}

const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }));

/** Until the app has asked the bank all that it wants to know, and has drawn the answers. */
async function settle() {
  for (let quietTurns = 0; quietTurns < 10; quietTurns = unanswered ? 0 : quietTurns + 1)
    await new Promise((next) => setTimeout(next));
}

async function registerBySms() {
  await press('OK');
  await press('SMS');
  await typeSentCode('Activation code');
}

async function registerByFace() {
  const alert = jest.spyOn(Alert, 'alert');
  const film = 'Identification with face detection';
  await screen.findByRole('button', { name: film });
  for (const preparation of screen.getAllByRole('switch')) fireEvent.press(preparation);
  await press(film);
  await waitFor(() => expect(alert).toHaveBeenCalled());
  const [, , buttons] = alert.mock.calls[0];
  buttons?.find(({ text }) => text === 'success')?.onPress?.();
}

async function logIn() {
  await type('Username', 'demo');
  await type('Password', 'demo1234');
  await press('Login');
  await typeSentCode('Activation Code');
  await press('Confirm');
  await screen.findByRole('button', { name: 'Profile' });
  await settle();
  home = tree.getRootState();
}

test('every service of the phone loads', () => {
  const services = readdirSync(`${__dirname}/../src/platform`).flatMap(
    (file) => /^\w+(?=\.tsx?$)/.exec(file) ?? [],
  );
  for (const service of services) require(`../src/platform/${service}`);
});

test('a new phone registers', async () => {
  await type('National code', '1234567891');
  await type('Mobile number', '09120000001');
  await press('Submit');
  await (Platform.OS === 'android' ? registerBySms() : registerByFace());
  await screen.findByLabelText('Username');
});

test('a customer logs in', logIn);

/** Filters the page's list, and types into whatever else may search it. */
async function search() {
  for (const button of screen.queryAllByLabelText('Filter')) fireEvent.press(button);
  const fields = screen.queryAllByDisplayValue('');
  if (!fields.length) return;
  for (const field of fields) fireEvent.changeText(field, '1');
  for (const button of screen.queryAllByText('Apply Filter')) fireEvent.press(button);
  await settle();
}

const nothing = (value: unknown) => (typeof value === 'boolean' ? value : null);

/** A number for a text, and a text for a number. */
function otherKind(value: unknown) {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' ? Number(value) || Date.parse(value) || value.length : value;
}

const answers: [string, typeof spoil][] = [['all that the bank should tell', spoil]];
// The faults that these find are the same on both systems.
if (Platform.OS === 'android')
  answers.push(['rows that tell nothing', nothing], ['numbers for texts and texts for numbers', otherKind]);

describe.each(answers)('opens without parameters, errors or warnings, given %s:', (_, change) => {
  /** The navigation itself complains of a page that it can't reach. */
  const open = async (route: string) => {
    await pages[route].load();
    tree.navigate(route as never);
    await settle();
  };

  async function startAnew() {
    screen.unmount();
    await start();
    await logIn();
  }

  beforeAll(async () => {
    if (!home) throw new Error('Without a login no page can be tried.');
    if (change === spoil) return;
    spoil = change;
    // The tabs load their lists at the login.
    await startAnew();
  });

  // The page before may have put another in its place, logged the customer out, or crashed the app.
  beforeEach(async () => {
    if (tree.isReady() && (await TokenManager.getToken())) tree.resetRoot(home);
    else await startAnew();
    await settle();
  });

  test.each(Object.keys(pages))('%s', async (route) => {
    if (openAccountRoutes.some((name) => name === route)) await open('openAccoutModal');
    await open(route);
    await search();
    expect(screen.queryByText(/null|undefined|NaN|1970/)).toBeNull();
    expect(screen.queryByLabelText(/null|undefined|NaN/)).toBeNull();
  });
});
