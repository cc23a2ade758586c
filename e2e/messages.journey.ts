/*
 * Follows the messages in both languages: answers an existing thread, searches in it, then begins
 * a conversation and deletes it. The messages themselves are in Persian throughout; the labels
 * follow the language. Deleting the conversation at the end also shows that it had reached the
 * list.
 */
import en from '@/i18n/texts/first/en.json';
import fa from '@/i18n/texts/first/fa.json';
import { fill, openAccounts, openRoute, press, pressEscape, screenshot, see } from './browser';

const words = {
  fa: { search: 'جستجو', older: 'مورد قدیمی‌تر', send: 'ارسال', add: 'افزودن', group: 'پشتیبانی همراه بانک' },
  en: { search: 'Search', older: 'Older match', send: 'Send', add: 'Add', group: 'Mobile bank support' },
};

test.each(['fa', 'en'] as const)('in %s a customer reads, answers, writes and deletes', async (language) => {
  const { Conversations: texts, main } = { fa, en }[language];
  const word = words[language];
  const page = await openAccounts('direct', language);

  await openRoute(page, 'conversations');
  await see(page, 'تسویه وام');
  await screenshot(page, `inbox ${language}`);
  await press(page, /کارت در خودپرداز/);
  await see(page, 'کارت شما پیدا شد.');
  await fill(page, texts.yourMsg, 'سپاس، فردا می‌آیم.');
  await press(page, word.send);
  // Counted from 0, so this waits for a second footer in the thread, not the first.
  await page.getByText(texts.chatFooter).nth(1).waitFor();
  await screenshot(page, `thread ${language}`);

  await press(page, word.search);
  await fill(page, word.search, 'کارت');
  await press(page, word.older);
  // The counter has to show the move to the older match.
  await see(page, '3 / 2');
  await screenshot(page, `thread search ${language}`);
  await pressEscape(page);

  await press(page, word.add);
  await press(page, new RegExp(`^${texts.addMsgReceiver}`));
  await press(page, word.group);
  await fill(page, texts.subject, 'سقف انتقال');
  await screenshot(page, `new conversation ${language}`);
  await press(page, texts.addMsg);
  await see(page, texts.chatEmptyMsg);
  await fill(page, texts.yourMsg, 'سقف روزانه چقدر است؟');
  await press(page, word.send);

  const added = page.getByRole('button', { name: /سقف انتقال/ });
  // The button is held for 700 ms, which brings up the question to delete; a short click wouldn't
  // test that.
  await added.click({ delay: 700 });
  await press(page, main.yes);
  await page.getByText('سقف انتقال').waitFor({ state: 'detached' });
});
