import { inTurns, logIn, newPhone, press, slowDown } from './phone.mjs';

/** An amount is typed and deleted again, over and over. */
const keys = [...'12500000', ...Array(8).fill('Backspace')];

async function typist(page, field) {
  await field.click();
  await slowDown(page);
  await field.evaluate((input) =>
    input.addEventListener('keydown', ({ timeStamp }) => {
      const drawn = new Promise((resolve) =>
        input.addEventListener('input', () => resolve(window.drawn()), { once: true }),
      );
      window.keyTime = drawn.then((time) => time - timeStamp);
    }),
  );
  let typed = 0;
  return async () => {
    // A finger's pause. Its length varies, so that keys fall anywhere between two frames.
    await page.waitForTimeout(60 + Math.random() * 17);
    await page.keyboard.press(keys[typed++ % keys.length]);
    return page.evaluate(() => window.keyTime);
  };
}

/** From a key in the smart transfer's amount field to the next frame, against a bare field. */
export async function typing({ browser, app, field }) {
  const form = await logIn(browser, app, 'direct');
  await press(form, 'انتقال وجه');
  await form.getByRole('tab').first().click();
  await press(form, 'مبدا');
  await press(form, /1204418530|۱۲۰۴۴۱۸۵۳۰/);
  const bare = await newPhone(browser, field);
  await bare.goto(field);

  const times = await inTurns(
    keys.length * 6,
    await typist(form, form.getByRole('textbox', { name: 'مبلغ' })),
    await typist(bare, bare.getByRole('textbox')),
  );
  await Promise.all([form.close(), bare.close()]);
  return { times, note: "the smart transfer's amount against a bare field" };
}
