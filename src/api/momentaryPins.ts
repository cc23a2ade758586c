import type { HttpResponse } from './http';
import type { Envelope } from './rows';

/** Where a PIN comes from that holds for a moment only, as a token's codes do. */
type PinSource = {
  /** The one of this moment; nothing where it can't be made any more. */
  renew: () => Promise<string | undefined>;
  /** The bank has called it wrong, though it was new. */
  doubt: () => void;
};

/** By the PIN that a field has taken. Each is void by the time that its form may be confirmed. */
const sources = new Map<string, PinSource>();

/** Under these names requests hold the PIN that pays. */
const PIN_FIELDS = /^(accountPin|pin2|otpPassword)$/i;

/** A wrong PIN, and the last wrong one that an account allows. No other refusal says anything of the PIN. */
const WRONG_PIN = ['117', '634'];

export const momentaryPins = {
  add: (pin: string, source: PinSource) => void sources.set(pin, source),

  /** What to send for the PIN of a form, which may have waited. One that was typed stays as it is. */
  latest: async (pin: string) => (await sources.get(pin)?.renew()) ?? pin,

  /** Hears how the bank has answered a request with that PIN. */
  judge(pin: string, answer?: Partial<Envelope> | null) {
    if (WRONG_PIN.includes(String(answer?.errorCode))) sources.get(pin)?.doubt();
  },
};

/** Sends a body with the latest PIN in place of one that was good for a moment. */
export async function sendLatestPin(body: unknown, send: (body: unknown) => Promise<HttpResponse>) {
  let pin: string | undefined;
  const text = JSON.stringify(body, (name, value) => {
    if (PIN_FIELDS.test(name) && sources.has(value)) pin = value;
    return value;
  });
  if (pin === undefined) return send(body);

  const latest = await momentaryPins.latest(pin);
  const answer = await send(
    JSON.parse(text, (name, value) => (value === pin && PIN_FIELDS.test(name) ? latest : value)),
  );
  momentaryPins.judge(pin, answer.data);
  return answer;
}
