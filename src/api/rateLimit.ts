import { stopwatch } from '@/platform/stopwatch';
import { secureStorage } from '@/storage';

/** Each of these has the bank send an SMS or try a code. */
export const rateLimitRequests = ['sendsms2', 'validatesms2'];

/** The status of a request that the phone itself refused. */
export const requestLimitExceededClientStatusCode = 150;

/** How long ago the requests under the limit were sent, whatever service sent them. */
let sent: (() => number)[] = [];

/** Fails when the phone has sent as many of these requests as the bank allows in a while. */
export async function admit(path: string) {
  if (!rateLimitRequests.includes(path)) return;
  const interval = Number(await secureStorage.getItem('rateLimitInterval')) * 60_000;
  const limit = Number(await secureStorage.getItem('requestLimit'));
  const message = await secureStorage.getItem('requestLimitExceededMessaged');

  // Nothing may wait from here on, or two requests take the same last place.
  const recent = sent.filter((age) => age() < interval);
  if (recent.length >= limit) throw { status: requestLimitExceededClientStatusCode, message };
  sent = [...recent, stopwatch()];
}
