/** How long the bank may take for an answer, in milliseconds. */
export const TIMEOUT = 90_000;

/** How long anybody waits for an answer that the app can do without. */
export const PATIENCE = 15_000;

export type HttpConfig = {
  /** An entry without a value is not sent. */
  headers?: Record<string, string | number | boolean | null | undefined>;
  /** Added to the address's query, again without the entries that hold no value. */
  params?: Record<string, unknown>;
  /** In milliseconds; without one a request waits as long as the platform does. */
  timeout?: number;
};

export type HttpRequest = HttpConfig & {
  method: 'GET' | 'POST';
  url: string;
  body?: unknown;
  /** The HTTP statuses that count as an answer; any other is a failure. Without a rule: 200 to 299. */
  accepts?: (status: number) => boolean;
};

// biome-ignore lint/suspicious/noExplicitAny: the caller names the answer it expects
export type HttpResponse<Data = any> = { data: Data; status: number; headers: Record<string, string> };

/** A request that got no accepted answer. `response` is present when the bank answered at all. */
export class HttpFailure extends Error {
  constructor(
    message: string,
    readonly response?: HttpResponse,
    readonly request?: { responseText: string },
  ) {
    super(message);
  }
}

const isGiven = ([, value]: [string, unknown]) => value !== undefined && value !== null;

/** As `fetch` takes them: texts only, and none without a value. */
const headerTexts = (headers: HttpConfig['headers'] = {}) =>
  Object.fromEntries(
    Object.entries(headers)
      .filter(isGiven)
      .map(([name, value]) => [name, String(value)]),
  );

const addressOf = ({ url, params = {} }: HttpRequest) => {
  const query = Object.entries(params)
    .filter(isGiven)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
};

/** A record that the bank couldn't fill comes as `null` among the others of its list. */
const hasHoles = (text: string) => /[[,]\s*null\s*[,\]]/.test(text);
const withoutHoles = (_: string, value: unknown) =>
  // Among texts and numbers, each value has its place.
  Array.isArray(value) && value.every((record) => typeof record === 'object') ? value.filter(Boolean) : value;

const parsed = (text: string) => {
  try {
    return JSON.parse(text, hasHoles(text) ? withoutHoles : undefined);
  } catch {
    return text;
  }
};

/**
 * For an answer that isn't JSON. The bank sends files as Base64 text; anything else is the login page of a Wi-Fi,
 * which answers in the bank's place, or half an answer.
 */
const isForeign = (text: string) => /[^\w+/=]/.test(text);

/** `fetch` reports a lost connection as a `TypeError`, which is a program error everywhere else. */
export function failUnconnected(error: unknown): never {
  throw new HttpFailure(String(error).includes('timed out') ? 'Request timed out' : 'Network Error');
}

/** Follows no redirect: the other address would get the PIN too, and answer in the bank's place. */
export const reach = (request: HttpRequest, signal?: AbortSignal) =>
  fetch(addressOf(request), {
    method: request.method,
    headers: headerTexts(request.headers),
    body: JSON.stringify(request.body),
    redirect: 'error',
    signal,
  }).catch(failUnconnected);

async function send(request: HttpRequest, signal: AbortSignal) {
  const { accepts = (status) => status >= 200 && status < 300 } = request;
  const answer = await reach(request, signal);
  const responseText = await answer.text().catch(failUnconnected);
  const { status } = answer;
  const data = parsed(responseText);
  const response = { data, status, headers: Object.fromEntries(answer.headers) };
  if (!accepts(status))
    throw new HttpFailure(`Request failed with status code ${status}`, response, { responseText });
  if (data === responseText && isForeign(data)) throw new HttpFailure('Network Error');
  return response;
}

/** Sends one request, its body as JSON. Fails with an `HttpFailure`. */
export async function request<Data>(options: HttpRequest): Promise<HttpResponse<Data>> {
  const { timeout } = options;
  const abort = new AbortController();
  const sending = send(options, abort.signal);
  if (timeout === undefined) return sending;

  let timer: ReturnType<typeof setTimeout> | undefined;
  const timedOut = new Promise<never>((_, fail) => {
    timer = setTimeout(() => {
      fail(new HttpFailure('Request timed out'));
      abort.abort();
    }, timeout);
  });
  return Promise.race([sending, timedOut]).finally(() => clearTimeout(timer));
}

type HttpSettings<Answer> = Pick<HttpRequest, 'timeout' | 'accepts'> & {
  baseURL?: string;
  /** What happens around each sending: change the request, refuse it, read its answer or its failure. */
  around?: (request: HttpRequest, send: (request: HttpRequest) => Promise<HttpResponse>) => Promise<Answer>;
};

/**
 * A client for calls that share an address and rules. Paths given to it follow the base address; `around`
 * still sees them without it.
 */
export function createHttp<Answer = HttpResponse>({
  baseURL,
  around = (request, send) => send(request) as Promise<Answer>,
  ...rules
}: HttpSettings<Answer> = {}) {
  const underBase = (options: HttpRequest) =>
    request({ ...options, url: [baseURL, options.url].filter(Boolean).join('/') });
  const run = (options: HttpRequest) => around({ ...rules, ...options }, underBase);
  return {
    get: (url: string, config?: HttpConfig) => run({ ...config, method: 'GET', url }),
    post: (url: string, body?: unknown, config?: HttpConfig) => run({ ...config, method: 'POST', url, body }),
  };
}

/** The plain client: no time-out of its own, no logout. */
export const http = createHttp();
