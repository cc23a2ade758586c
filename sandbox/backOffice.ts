/*
 * Shows the SMS that the bank has sent, and takes requests that queue a failure, queue a spoken
 * sentence or reset the bank. `createBank` mounts it under `/sandbox`. The handlers keep no state
 * of their own but work on the `bank` they are given, so an upset pushed here is waiting when a
 * later API request is served. Input that doesn't fit gets a 400 with a reason and changes
 * nothing.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Bank } from './bank';
import { type Sms, sentSms } from './books/sms';
import { queuedSentences } from './books/speech';
import { dateText } from './dates';
import { isUpset } from './upsets';

/** Whether the bank answers at this path, which may stand for a pattern such as ":service/CreateReceiptPdf". */
const answersAt = ({ app }: Bank, path: string) =>
  app.routes.some((route) => RegExp(`^${route.path.replace(/:\w+/g, '[^/]+')}$`).test(`/api/${path}`));

/** What no customer sees: the SMS that were "sent", and the ways to make the bank fail. */
export function backOffice(bank: Bank) {
  const office = new Hono();

  // `?json` without a value arrives as an empty text, not as undefined, and so is enough to get
  // JSON.
  office.get('/sms', (context) =>
    context.req.query('json') === undefined
      ? context.html(smsPage(sentSms(bank)))
      : context.json(sentSms(bank)),
  );

  office.post('/next', async (context) => {
    // A body that isn't JSON becomes null, so it takes the same 400 as an unknown kind.
    const upset: unknown = await context.req.json().catch(() => null);
    if (!isUpset(upset)) return context.text('"kind" is one of refusal, slow, 401, 500, lost.', 400);
    // An upset without a path skips this check. `PurchaseVoucher/CreateReceiptPdf` passes because
    // `:service` in a route matches one part of any name.
    if (upset.path && !answersAt(bank, upset.path))
      return context.text(`The bank has no "${upset.path}". The paths stand in src/api/rows.`, 400);
    bank.upsets.push(upset);
    return context.body(null, 204);
  });

  office.post('/say', async (context) => {
    const text: unknown = (await context.req.json().catch(() => null))?.text;
    if (typeof text !== 'string') return context.text('"text" is what the next recording says.', 400);
    queuedSentences(bank).push(text);
    return context.body(null, 204);
  });

  office.post('/reset', (context) => {
    bank.reset();
    return context.body(null, 204);
  });

  return office;
}

/**
 * Reloads itself every 3 seconds, so new messages appear unasked. Hono's `html` escapes the texts
 * put into it.
 */
const smsPage = (messages: Sms[]) => html`<!doctype html>
<html lang="fa" dir="rtl">
  <meta charset="utf-8" />
  <meta name="viewport" content="width=device-width" />
  <meta http-equiv="refresh" content="3" />
  <title>پیامک‌ها</title>
  <style>
    body { max-width: 30rem; margin: 2rem auto; padding: 0 1rem; font: 1rem/1.8 Vazirmatn, Tahoma, sans-serif; color: #222; background: #f4f5f7 }
    article { margin: 1rem 0; padding: 0.75rem 1rem; border-radius: 0.75rem; background: #fff; white-space: pre-line }
    small { display: block; color: #667 }
    bdi { unicode-bidi: isolate; direction: ltr }
  </style>
  <h1>پیامک‌های بانک</h1>
  ${messages.length ? '' : html`<p>هنوز پیامکی فرستاده نشده است.</p>`}
  ${messages.map(
    ({ to, at, text }) =>
      html`<article>${text}<small><bdi>${to}</bdi> · <bdi>${dateText(at, 'fa')}</bdi></small></article>`,
  )}
</html>`;
