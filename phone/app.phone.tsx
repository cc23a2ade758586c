import { readdirSync } from 'node:fs';
import { format } from 'node:util';
// The app runs on from one test to the next, as it does on a phone: "pure" doesn't clear it away.
import { configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import { Alert, Platform } from 'react-native';
import { tree } from '@/app/navigation/Page';
import { pages } from '@/app/navigation/pages';
import { createBank } from '@/sandbox/bank';
import { sentSms } from '@/sandbox/books/sms';
import { openAccountRoutes } from '@/state/routes';
import { plainStorage, TokenManager } from '@/storage';

const bank = createBank();
const complaints: string[] = [];
let unanswered = 0;
/** The open pages after a login. */
let home: ReturnType<typeof tree.getRootState>;

// The drawer's library looks whether it is still there.
const isExpected = (complaint: string) => /^InteractionManager has been deprecated/.test(complaint);

// The first login compiles half the app, and on a fresh clone nothing is cached.
configure({ asyncUtilTimeout: 100_000 });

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
    try {
      return await bank.app.request(String(url), init);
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
  await screen.findByLabelText('Activation code');
  await type('Activation code', sentSms(bank)[0].text.replace(/\D/g, ''));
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
  await type('Username', 'direct');
  await type('Password', 'demo1234');
  await press('Login');
  await screen.findByText('Instant payment');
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

describe('opens without parameters, errors or warnings:', () => {
  /** The navigation itself complains of a page that it can't reach. */
  const open = async (route: string) => {
    await pages[route].load();
    tree.navigate(route as never);
    await settle();
  };

  // The page before may have put another in its place, logged the customer out, or crashed the app.
  beforeEach(async () => {
    if (!home) throw new Error('Without a login no page can be tried.');
    if (tree.isReady() && (await TokenManager.getToken())) tree.resetRoot(home);
    else {
      screen.unmount();
      await start();
      await logIn();
    }
    await settle();
  });

  test.each(Object.keys(pages))('%s', async (route) => {
    if (openAccountRoutes.some((name) => name === route)) await open('openAccoutModal');
    await open(route);
  });
});
