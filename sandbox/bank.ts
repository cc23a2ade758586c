import type { ServerResponse } from 'node:http';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { backOffice } from './backOffice';
import type { User } from './books/people';
import { holderOf, userOf } from './books/sessions';
import { dateText } from './dates';
import { eCounterPage } from './eCounter';
import { fields } from './fields';
import { giftCardPicture } from './pictures/giftCards';
import { rulesPages } from './rulesPages';
import { openStore } from './store';
import { type CustomerQuestion, Download, type Question, Refusal, type Route, refuse } from './subject';
import * as subjects from './subjects';
import { tokenHelp } from './tokenHelp';
import { nextUpset, type Upset } from './upsets';

export type Bank = {
  app: Hono;
  /** Everything the bank remembers, as the state file holds it. */
  state: Record<string, unknown>;
  now: () => Date;
  /** Shared with the app, for signed requests. */
  secret: string;
  /** What shall go wrong with the next requests. */
  upsets: Upset[];
  /** Writes the state file, where there is one. */
  save: () => void;
  /** Back to the first day, with the demo customers' data. */
  reset: () => void;
};

type Options = { file?: string; now?: () => Date; secret?: string };

const appHeaders = [
  ...['content-type', 'timeout', 'authorization', 'commercialCustomerId', 'lang', 'AppVersion'],
  ...['activationTicket', 'MobileNumber', 'nationalCode', 'VUser', 'VNonce', 'VTicket'],
];

/** The demo bank. `app.request(address, options)` asks it without a port, as `fetch` would. */
export function createBank({
  file,
  now = () => new Date(),
  secret = process.env.EXPO_PUBLIC_GET_PERSONAL_INFO_SECRET,
}: Options = {}): Bank {
  if (!secret) throw new Error('EXPO_PUBLIC_GET_PERSONAL_INFO_SECRET is not set.');
  const store = openStore(file);
  const app = new Hono({ getPath: ({ url }) => new URL(url).pathname.replace(/\/{2,}/g, '/') });
  const bank: Bank = {
    app,
    state: store.load(),
    now,
    secret,
    upsets: [],
    save: () => store.save(bank.state),
    reset() {
      bank.state = {};
      bank.upsets = [];
      bank.save();
    },
  };

  app.use(cors({ origin: '*', allowHeaders: appHeaders }));
  app.route('/sandbox', backOffice(bank));
  app.get('/dalvirahelp.html', (context) => context.html(tokenHelp));
  for (const [path, page] of Object.entries(rulesPages)) app.get(path, (context) => context.html(page));
  app.get('/ecounter/*', ({ req, html }) => html(eCounterPage(req.path.split('/')[2])));
  app.get('/giftcards/:name', (context) => {
    const png = giftCardPicture(context.req.param('name'));
    return png ? context.body(new Uint8Array(png), 200, { 'content-type': 'image/png' }) : context.notFound();
  });
  for (const route of Object.values(subjects).flat())
    app.on(route.method, `/api/${route.path}`, (context) => serve(bank, route, context));
  app.notFound((context) => context.text('The sandbox bank has no answer to this request.', 404));
  app.onError((error, context) => {
    // Only the place: a message may hold what the customer sent.
    const place = error.stack?.split('\n').filter((line) => line.startsWith('    at '));
    console.error([`${context.req.method} ${context.req.path} failed`, ...(place ?? [])].join('\n'));
    return context.text('The sandbox bank failed.', 500);
  });
  return bank;
}

/** A pattern for the paths at which the bank answers, by their first part. All others belong to the app. */
export function pathsOf({ app }: Bank) {
  const parts = new Set(app.routes.map(({ path }) => path.split('/')[1]).filter((part) => part !== '*'));
  return `^/+(${[...parts].join('|').replaceAll('.', '\\.')})([/?]|$)`;
}

async function serve(bank: Bank, route: Route, context: Context) {
  const upset = await nextUpset(bank, context.req.path.replace('/api/', ''));
  if (upset.kind === '500') return context.text('Internal Server Error', 500);

  const body = parse(await context.req.text());
  if (body === undefined) return context.text('The body is not JSON.', 400);
  const query = fields({ ...context.req.query(), ...context.req.param() });
  const header = (name: string) => context.req.header(name) ?? '';
  const question: Question = {
    bank,
    lang: (query.text('lang') || header('lang')) === 'en' ? 'en' : 'fa',
    sent: body === null ? query : fields(body),
    header,
    origin: new URL(context.req.url).origin,
    service: context.req.param('service'),
  };
  const user = route.isOpen ? undefined : userOf(question);
  if (upset.kind === '401' || user === null) return context.json({ message: 'Unauthorized' }, 401);

  const answer = reply(question, user, route, upset);
  bank.save();
  if (upset.kind !== 'lost')
    return answer instanceof Download
      ? context.body(new Uint8Array(await answer.make()), 200, { 'content-type': answer.mediaType })
      : context.json(answer);
  // The worst case: the bank has done its work, and nobody hears of it.
  const outgoing: ServerResponse | undefined = context.env?.outgoing;
  if (!outgoing) throw 'The connection was lost.';
  // Browsers send a request again if its connection breaks before an answer has begun.
  outgoing.writeHead(200, { 'content-length': 1 }).flushHeaders();
  outgoing.socket?.destroySoon();
  return RESPONSE_ALREADY_SENT;
}

/** An empty text counts as null; undefined says that it can't be read. */
function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return undefined;
  }
}

/** The counter makes its receipts on the phone, so these tell the time and a code with every refusal. */
const endsOnCounterReceipt =
  /VC_(DoTransfer|TopUp|PurchaseVoucher|ChargeEtc|PayCardBills|PayLoan|GetCardBalance)$|^Sejam\/Pay$/;

function reply(
  question: Question,
  user: User | undefined,
  { path, answer, capitals, bothLanguages }: Route,
  upset: Partial<Upset>,
) {
  let envelope: object;
  try {
    if (upset.kind === 'refusal') refuse('این درخواست اکنون انجام نمی‌شود.', "This can't be done right now.");
    const customer = user && { user, holder: holderOf(question, user) };
    const result = answer({ ...question, ...customer } as CustomerQuestion);
    if (Array.isArray(result) || result instanceof Download) return result;
    envelope = {
      isSuccessful: true,
      message: null,
      extendedMessage: null,
      errorCode: 0,
      ...(result as object),
    };
  } catch (refusal) {
    if (!(refusal instanceof Refusal)) throw refusal;
    const text = refusal.reason[question.lang];
    const { errorCode, reason } = refusal;
    const described = bothLanguages && { responseDescFa: reason.fa, responseDescEn: reason.en };
    envelope = {
      isSuccessful: false,
      message: text,
      extendedMessage: text,
      errorCode,
      ...described,
      ...(endsOnCounterReceipt.test(path) && {
        errorCode: errorCode ?? 12,
        dateTime: dateText(question.bank.now().toISOString(), question.lang),
      }),
      ...upset.answer,
    };
  }
  return capitals ? withCapitals(envelope) : envelope;
}

const withCapitals = (record: object) =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]) => [name[0].toUpperCase() + name.slice(1), value]),
  );
