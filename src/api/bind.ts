import { resourcesI18n } from '@/i18n';
import { secureStorage } from '@/storage';
import { baseURL } from './baseUrl';
import { smartApiCall } from './channel';
import type { Headers } from './headers';
import { type HttpResponse, http, TIMEOUT } from './http';
import { sendLatestPin } from './momentaryPins';
import { type Prepared, prepare, type Watch } from './prepared';
import {
  type Answer,
  LANG,
  type Marks,
  type Once,
  type Query,
  type Request,
  type Session,
  type ViaSms,
} from './rows';

// biome-ignore lint/suspicious/noExplicitAny: every row names its own arguments and answer
type AnyRequest = Request<any>;
// biome-ignore lint/suspicious/noExplicitAny: as above
type Rows = Record<string, (...values: any[]) => AnyRequest | ((session: Session) => AnyRequest)>;

type AnswerOf<Made> =
  Made extends Request<infer Fields>
    ? Answer<Fields>
    : Made extends (session: Session) => Request<infer Fields>
      ? Answer<Fields>
      : never;

type Operations<R extends Rows> = {
  [Name in keyof R]: (
    ...values: [...Parameters<R[Name]>, viaSms?: ViaSms]
  ) => R[Name] extends Once
    ? Prepared<AnswerOf<ReturnType<R[Name]>>>
    : Promise<HttpResponse<AnswerOf<ReturnType<R[Name]>>>>;
};

/** What sets a client apart from the others. */
type Client = { headers: (request: Marks) => Promise<Headers>; route: NonNullable<Marks['route']> };

const storedKeys = [
  'cId',
  'username',
  'guid',
  'mobileNumber',
  'activationTicket',
  'nationalCode',
  'customerCode',
] as const;

const readSession = async () => {
  const stored = storedKeys.map(async (key) => [key, await secureStorage.getItem(key)]);
  return { lang: resourcesI18n.language, ...Object.fromEntries(await Promise.all(stored)) } as Session;
};

const addressOf = (path: string, query: Query) => {
  const parts = query.map((part) => {
    const [name, value = ''] = part === LANG ? [LANG, resourcesI18n.language] : part;
    return `${name}=${encodeURIComponent(String(value))}`;
  });
  return baseURL + path + (parts.length ? `?${parts.join('&')}` : '');
};

async function send(request: AnyRequest, client: Client, watch?: Watch): Promise<HttpResponse> {
  const { method, path, query, body, sign, route = client.route, failOn401, outlivesLogin } = request;
  const headers = { ...(await client.headers(request)), ...request.headers };
  if (sign) {
    const { generateSecureHeaders } = await import('./crypto');
    Object.assign(headers, generateSecureHeaders(sign.map(String).join('#')));
  }
  const address = addressOf(path, query);
  if (route === 'download') return (await import('./download')).download(address, body, headers);
  const { get, post } = route === 'direct' ? http : smartApiCall;
  const config = { headers, timeout: TIMEOUT, failOn401, outlivesLogin, on401: watch?.onTurnedAway };
  return sendLatestPin(request, (latest) => {
    watch?.onDeparture();
    return method === 'get' ? get(address, config) : post(address, latest, config);
  });
}

/** Turns rows into operations: `(...values) => the bank's answer`. A row marked `once` is only prepared. */
export function bind<R extends Rows>(rows: R, client: Client): Operations<R> {
  const operations: Record<string, unknown> = {};
  for (const name in rows)
    operations[name] = (...values: unknown[]) => {
      const ask = async (watch?: Watch) => {
        const made = rows[name](...values);
        return send(typeof made === 'function' ? made(await readSession()) : made, client, watch);
      };
      return 'isOnce' in rows[name] ? prepare(ask) : ask();
    };
  return operations as Operations<R>;
}

type Call = { method: string; url: string; params?: unknown; isThroughSMS?: ViaSms };

/** Reaches any path; `url` includes the query. It knows neither types nor `once`, so features use rows. */
export const callOf =
  (client: Client) =>
  async ({ method, url, params }: Call) =>
    method === 'get' || method === 'post'
      ? send({ method, path: url, query: [], body: params }, client)
      : undefined;
