import { digitsIn } from '@/bank/digits';
import { secureStorage } from '@/storage';
import type { HttpResponse } from './http';
import type { Envelope } from './rows';

/** Where a PIN comes from that holds for a moment only, as a token's codes do. */
type PinSource = {
  /** The one of this moment; nothing where it can't be made any more. */
  renew: () => Promise<string | undefined>;
  /** It was sent new, and the bank has called it right or wrong. */
  judge: (isRight: boolean) => void;
};

/** In milliseconds: time to read a confirmation, and to sign. Later the PIN goes out as it is, void. */
const LIFE = 5 * 60_000;

/** By the PIN that a field has taken. Each is void by the time that its form may be confirmed. */
const sources = new Map<string, PinSource & { until: number; profile: number }>();

/** Changes with each login, each logout and each switch to another profile. */
const profileMark = () => secureStorage.changesOf('guid') + secureStorage.changesOf('cId');

const sourceOf = (pin: string) => {
  const source = sources.get(pin);
  return source && Date.now() < source.until && source.profile === profileMark() ? source : undefined;
};

/** Under these names requests hold the PIN that pays. */
const PIN_FIELDS = /^(accountPin|pin2|otpPassword)$/i;

/** A wrong PIN, and the last wrong one that an account allows. No other refusal says anything of the PIN. */
const WRONG_PIN = ['117', '634'];

/** These requests hold the PIN too, but the bank may answer them without a look at it. */
const INQUIRIES = /GetDestinationOwner|GetCmsData/;

export const momentaryPins = {
  add: (pin: string, source: PinSource) =>
    void sources.set(pin, { ...source, until: Date.now() + LIFE, profile: profileMark() }),

  /** The digits of a PIN that is typed: they go out as they are, even if a field has taken the same before. */
  typed(text: string) {
    const pin = digitsIn(text);
    sources.delete(pin);
    return pin;
  },

  clear: () => sources.clear(),

  /** What to send for the PIN of a form, which may have waited. One that was typed stays as it is. */
  latest: async (pin: string) => (await sourceOf(pin)?.renew()) ?? pin,

  /** Hears how the bank has answered a request with that PIN. */
  judge(pin: string, answer?: Partial<Envelope> | null) {
    const isWrong = WRONG_PIN.includes(String(answer?.errorCode));
    if (isWrong || answer?.isSuccessful) sourceOf(pin)?.judge(!isWrong);
  },
};

/** Sends a body with the latest PIN in place of one that was good for a moment. */
export async function sendLatestPin(
  { path, body }: { path: string; body?: unknown },
  send: (body: unknown) => Promise<HttpResponse>,
) {
  let pin: string | undefined;
  const text = JSON.stringify(body, (name, value) => {
    if (PIN_FIELDS.test(name) && sourceOf(value)) pin = value;
    return value;
  });
  if (pin === undefined) return send(body);

  const latest = await momentaryPins.latest(pin);
  const answer = await send(
    JSON.parse(text, (name, value) => (value === pin && PIN_FIELDS.test(name) ? latest : value)),
  );
  if (!answer.data?.isSuccessful || !INQUIRIES.test(path)) momentaryPins.judge(pin, answer.data);
  return answer;
}
