/*
 * Times the account list's first row for a customer with 500 accounts against one with 5. Each
 * turn logs in on a new page, so the visit is a first one, and slows the page down once the menu
 * has gone quiet.
 */
import { inTurns, logIn, press, slowDown } from './phone.mjs';

const untilFirstRow = () =>
  new Promise((resolve) => {
    const look = (start) => {
      if (document.querySelector('[aria-label^="نوع"]')) resolve(performance.now() - start);
      else requestAnimationFrame(() => look(start));
    };
    // Capturing on the window comes before the app's own click handlers, so their work is counted
    // too.
    addEventListener('click', () => look(performance.now()), { once: true, capture: true });
  });

/** From the press in the menu to the first row, on the first visit after a login. */
export async function list({ browser, app }) {
  const open = (username) => async () => {
    const page = await logIn(browser, app, username);
    await press(page, 'منو');
    await page.waitForLoadState('networkidle');
    await slowDown(page);
    // The two run together because the evaluation ends only after the press: awaiting it first
    // would hang.
    const [time] = await Promise.all([page.evaluate(untilFirstRow), press(page, 'سپرده‌ها در یک نگاه')]);
    await page.close();
    return time;
  };
  return { times: await inTurns(9, open('list500'), open('list5')), note: '500 accounts against 5' };
}
