/*
 * Looks into the outbox about once a second until a recent, not yet offered SMS of the sender
 * turns up, then asks whether it may be read. One listener counts at a time, told by its number in
 * `listening`.
 */
import { askOnPhone, inDialogLanguage } from './phoneDialog';
import { settings } from './settings';

type Sms = { id: number; from: string; text: string; at: string };

/** An SMS may have been sent shortly before anybody listens. */
const MINUTE = 60_000;
const offered = new Set<number>();
let listening = 0;

/** A sandbox build finds its SMS in the sandbox bank's outbox. */
export const SmsConsent = {
  async smsListener(sender?: string): Promise<{ receivedSmsMessage: string }> {
    // A later call or `removeSmsListener` raises the counter: turn 1 stops once it stands at 2.
    const turn = ++listening;
    while (settings.isSandbox && turn === listening) {
      const sent: Sms[] = await (await fetch(`${settings.apiHost}/sandbox/sms?json`)).json();
      const sms = sent.find(
        ({ id, from, at }) =>
          !offered.has(id) && (!sender || from === sender) && Date.now() - Date.parse(at) < MINUTE,
      );
      // The turn may have passed during the fetch; the SMS then stays free for the next listener.
      if (sms && turn === listening) {
        // Noted before the question, so a refused SMS isn't offered again.
        offered.add(sms.id);
        const question = inDialogLanguage('برنامه این پیامک را بخواند؟', 'May the app read this SMS?');
        const answer = await askOnPhone(`${question}\n\n${sms.text}`, [
          inDialogLanguage('اجازه می‌دهم', 'Allow'),
        ]);
        if (answer === 0) return { receivedSmsMessage: sms.text };
        break;
      }
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
    // Reached after a refusal, when the turn has passed, and at once outside sandbox builds.
    throw new Error('No SMS was read');
  },
  removeSmsListener(): void {
    listening++;
  },
};
