/*
 * Measures how long one more page of a statement takes to show in a long list and in a short one.
 * A reader is a browser page with a queue of its held requests: the route puts them there, and
 * each waits until something continues it. `readUpTo` leaves the first request beyond the wanted
 * rows in the queue. `onePageMore` takes it, sets up the clock in the page and only then lets it
 * go.
 */
import { inTurns, logIn, press, slowDown } from './phone.mjs';

const PAGES = '**/Statement/GetFilteredStatement*';

const scrollToEnd = (page) =>
  page.getByTestId('statementRows').evaluate((list) => {
    list.scrollTop = list.scrollHeight;
    return window.drawn();
  });

/** Scrolls on, and gives the request for the next page, which the bank hasn't seen yet. */
async function scrollOn({ page, asked }) {
  const deadline = Date.now() + 30_000;
  while (!asked.length) {
    if (Date.now() > deadline) throw new Error('The statement asks for no further page.');
    await scrollToEnd(page);
  }
  return asked.shift();
}

/**
 * Opens today's statement and answers requests until one starts at `rows` or later, which goes
 * back into the queue. With pages of eight and 20 rows, three pages pass and the fourth request is
 * held.
 */
async function readUpTo(reader, rows) {
  const { page, asked } = reader;
  await page.evaluate(() => window.openPage('statement'));
  await press(page, 'حساب / کارت');
  await press(page, /600\d+|۶۰۰[۰-۹]+/);
  await press(page, 'انتخاب نوع صورتحساب');
  await press(page, 'صورت حساب کلی حساب');
  await press(page, 'امروز', 'radio');
  await press(page, 'دریافت');
  while (!asked.length) await page.waitForTimeout(10);
  for (let request = asked.shift(); ; request = await scrollOn(reader)) {
    if (request.request().postDataJSON().startIndex >= rows) return asked.push(request);
    await request.continue();
  }
}

async function newReader(browser, address) {
  const page = await logIn(browser, address, 'statement');
  const asked = [];
  await page.route(PAGES, (request) => asked.push(request));
  return { page, asked };
}

/** From the arrival of the bank's answer to the frame that holds its first row. */
async function onePageMore(reader) {
  const request = await scrollOn(reader);
  const list = reader.page.getByTestId('statementRows');
  await scrollToEnd(reader.page);
  await reader.page.waitForTimeout(500);
  // The mark is the new page's first row: a startIndex of 24 gives "row24x", and the closing x
  // keeps "row240x" from matching. The promise is kept on the window, not returned, since this
  // call would otherwise wait for an answer that is still held.
  await list.evaluate((rows, mark) => {
    performance.clearResourceTimings();
    window.pageTime = (async () => {
      const deadline = Date.now() + 30_000;
      while (!rows.textContent.includes(mark)) {
        if (Date.now() > deadline) throw new Error('The next page does not show.');
        await new Promise(requestAnimationFrame);
      }
      // A timer set in a frame's callback lets that frame be drawn first.
      const drawn = await new Promise((resolve) => setTimeout(() => resolve(performance.now())));
      const answer = performance.getEntriesByType('resource').find(({ name }) => /GetFiltered/.test(name));
      return drawn - answer.responseEnd;
    })();
  }, `row${request.request().postDataJSON().startIndex}x`);
  await request.continue();
  return reader.page.evaluate(() => window.pageTime);
}

/** One more page of a statement that shows 1,000 rows, against one that shows 20 (three pages of eight). */
export async function statement({ browser, app }) {
  const [long, short] = [await newReader(browser, app), await newReader(browser, app)];
  await readUpTo(long, 1000);
  await Promise.all([slowDown(long.page), slowDown(short.page)]);

  const times = await inTurns(
    7,
    () => onePageMore(long),
    async () => {
      // The long list may grow by a page each turn, but eight rows more would change a list of 20
      // too much, so the short one is opened anew.
      await readUpTo(short, 20);
      const time = await onePageMore(short);
      await press(short.page, 'بازگشت');
      await short.page.getByTestId('statementRows').waitFor({ state: 'detached' });
      await press(short.page, 'بازگشت');
      // A request left over from the closed statement would be taken for the first one of the
      // next.
      for (const request of short.asked.splice(0)) await request.abort();
      return time;
    },
  );
  await Promise.all([long.page.close(), short.page.close()]);
  return { times, note: 'one more page after 1,000 rows against after 20' };
}
