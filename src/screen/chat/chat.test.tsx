/*
 * Runs the inbox and chat pages against the sandbox bank, mostly through what a customer sees and
 * presses. Upsets queued in `bank.upsets` spoil coming answers, and `hold` keeps an answer back
 * until it is released, so that a test can leave the page meanwhile. Results are read from the
 * screen, from the recorded request bodies and, for alerts and the badge, from the store. The
 * inbox tests start from a fresh login with the list open.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { fill, goBack, openPage, pageInFront, press } from '@/app/testing';
import { resourcesI18n } from '@/i18n';
import { threads } from '@/sandbox/books/conversations';
import { asked, bank, fetchMock, hold, login, settle, store } from '@/screen/testing';
import { useLogoutEvent } from '@/state/useLogoutEvent';
import { threadRows, timeOf } from './thread';

const { t } = resourcesI18n;
/**
 * Subjects of two sandbox conversations, used to find their cards.
 */
const [CARD, LOAN] = ['کارت در خودپرداز', 'تسویه وام'];

/**
 * Fields in `answer` shape the refusal, and `isSuccessful: true` even turns it into a success with
 * contents of the test's choosing.
 */
const refuseNext = (path: string, answer = {}) => bank.upsets.push({ kind: 'refusal', path, answer });
/**
 * Gives the bodies in the order of the calls. `path` may match any part of the URL, and each
 * matching call needs a JSON body or the parsing throws.
 */
const bodiesTo = (path: string) =>
  fetchMock.mock.calls
    .filter(([url]) => String(url).includes(path))
    .map(([, init]) => JSON.parse(String(init?.body)));

async function write(text: string) {
  await fill(t('Conversations.yourMsg'), text);
  await press(t('GiftCard.send'));
}

test.each([
  ['fa', ['1402/07/14 09:00', '1402/07/13 10:22', '1402/07/13 08:00'], '13 مهر 02'],
  ['en', ['2025/08/01 09:00', '2025/07/31 10:22', '2025/07/31 08:00'], '31 July 25'],
] as const)('each day but the newest has its title (%s)', (language, dates, title) => {
  // Newest first, as the slice keeps them. The first date is the newest day and gets no title; of
  // the two on the day before, only the later one, at 10:22, carries it.
  const rows = threadRows(
    dates.map((date, id) => ({ id, date, body: '' })),
    language,
  );
  expect(rows.map(({ day }) => day)).toEqual([undefined, title, undefined]);
  expect(timeOf(rows[1].message)).toBe('10:22');
});

describe('the inbox', () => {
  beforeEach(async () => {
    await login('direct');
    await openPage('conversations');
  });

  test('drops the late answer of another conversation, and replies to the open one', async () => {
    // The card's answer is still out when the loan is opened. `inThread` compares the selected id
    // before and after the request, finds them different and stores nothing.
    const late = hold('Chat/Details');
    await press(CARD);
    await goBack();
    await press(LOAN);
    await late.release();
    expect(screen.queryByText('کارت شما پیدا شد.')).toBeNull();
    await write(' ممنون ');
    // The reply goes to the open thread, and its outer spaces are sent as typed.
    expect(bodiesTo('Chat/AddReply')).toEqual([{ ChatHeadId: 202, Body: ' ممنون ' }]);
  });

  test('sends no reply before the thread has loaded, and keeps one that is refused', async () => {
    // With `message` empty, the words shown come from `extendedMessage`.
    refuseNext('Chat/Details', { message: '', extendedMessage: 'not now' });
    await press(CARD);
    screen.getByText('not now');
    await write('سلام');
    // Without a loaded thread there is no `chatHeadId` to reply to, but the text stays for later.
    expect(asked()).not.toContain('Chat/AddReply');

    await press(t('main.retry'));
    refuseNext('Chat/AddReply');
    await press(t('GiftCard.send'));
    await press(t('main.ok'));
    screen.getByDisplayValue('سلام');
    await press(t('GiftCard.send'));
    expect(screen.queryByDisplayValue('سلام')).toBeNull();
    screen.getByText('سلام');
  });

  test('takes a message whose answer is lost for sent if the bank has it, and else keeps it', async () => {
    await press(CARD);
    // The bank has the reply though its answer is lost, so `sendOrFind` finds it in the thread. It
    // must appear once, not once as sent and once as found.
    bank.upsets.push({ kind: 'lost', path: 'Chat/AddReply' });
    await write('سلام');
    expect(screen.queryByDisplayValue('سلام')).toBeNull();
    expect(screen.getAllByText('سلام')).toHaveLength(1);

    // This time the bank hasn't taken it. The first 'سلام' has the same body but a known id, so it
    // isn't mistaken for the new one.
    bank.upsets.push({ kind: '500', path: 'Chat/AddReply' });
    await write('سلام');
    await press(t('main.ok'));
    screen.getByDisplayValue('سلام');
    await goBack();

    await press('افزودن');
    await press(t('Conversations.addMsgReceiver'));
    await press('پشتیبانی همراه بانک');
    await fill(t('Conversations.subject'), 'سقف');
    await press(t('Conversations.addMsg'));
    // A new conversation has no thread to look in, so it is found by subject in the list and then
    // by body in its thread.
    bank.upsets.push({ kind: 'lost', path: 'Chat/AddMessage' });
    await write('چقدر است؟');
    expect(pageInFront()).toBe('conversations');
    expect(screen.getAllByText('سقف')).toHaveLength(1);
  });

  test('looks for a message that may have gone through before it sends it again', async () => {
    await press(CARD);
    // The search after the lost reply fails as well, so the page reports a failure. The next press
    // searches first and finds the reply, which leaves one `AddReply` in all.
    bank.upsets.push({ kind: 'lost', path: 'Chat/AddReply' }, { kind: 'lost', path: 'Chat/Details' });
    await write('سلام');
    await press(t('main.ok'));
    await press(t('GiftCard.send'));
    expect(screen.getAllByText('سلام')).toHaveLength(1);
    expect(bodiesTo('Chat/AddReply')).toHaveLength(1);
  });

  // The third case is the subtle one: the same id is selected again, so only `isPageInFront` can
  // tell that the page which sent the message is gone.
  test.each([
    ['the inbox is in front', async () => {}],
    ['another conversation is', () => press(LOAN)],
    ['the same one is again', () => press(CARD)],
  ])('tells that a message has failed after its page was left, when %s', async (_, goOn) => {
    await press(CARD);
    refuseNext('Chat/AddReply', { message: 'closed today' });
    const answer = hold('Chat/AddReply');
    await write('سلام');
    await goBack();
    await goOn();
    await answer.release();
    const { showError, errorText } = store.getState().common;
    // The bank's own words follow on a second line. The chat page's slice gets an empty error, so
    // the failure isn't told twice.
    expect([showError, errorText]).toEqual([true, `${t('Conversations.notSent')}\nclosed today`]);
    expect(screen.queryByText('closed today')).toBeNull();
  });

  test('tells on the login page that a message may not have arrived, when the login has ended', async () => {
    await press(CARD);
    bank.upsets.push({ kind: '401', path: 'Chat/AddReply' });
    const answer = hold('Chat/AddReply');
    await write('سلام');
    // In the app the drawer's menu has it.
    renderHook(useLogoutEvent, {
      wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
    });
    await answer.release();
    const { showError, errorText } = store.getState().common;
    // An ended login brings no refusal from the bank, so there is no second line.
    expect([showError, errorText]).toEqual([true, t('Conversations.notSent')]);
  });

  test('opens a new conversation once, and tells when it can’t', async () => {
    await press('افزودن');
    await press(t('Conversations.addMsgReceiver'));
    await press('پشتیبانی همراه بانک');
    await fill(t('Conversations.subject'), 'سقف');
    await press(t('Conversations.addMsg'));
    refuseNext('Chat/AddMessage', { message: 'closed today' });
    await write('چقدر است؟');
    screen.getByText('closed today');
    await press(t('main.ok'));

    // After the refusal this is a retry: the list is searched first, has no such conversation, and
    // the message is sent again.
    const answer = hold('Chat/AddMessage');
    await press(t('GiftCard.send'));
    // The send button is gone while the request runs, so a second press can't open another
    // conversation.
    expect(screen.queryByLabelText(t('GiftCard.send'))).toBeNull();
    await answer.release();
    // `slice(1)` skips the refused first try.
    expect(bodiesTo('Chat/AddMessage').slice(1)).toEqual([
      { AdminGroupId: 1, Subject: 'سقف', Body: 'چقدر است؟' },
    ]);
    expect(pageInFront()).toBe('conversations');
    screen.getByText('سقف');
  });

  test('a deleted conversation leaves the search and its question, even if the list then fails', async () => {
    await press(t('common.search'));
    // The loan's subject lacks this word, so the card can only be found by its group's title.
    await fill(t('common.search'), 'تسهیلات');
    expect(screen.queryByText(CARD)).toBeNull();
    fireEvent(screen.getByText(LOAN), 'longPress');
    // Only the reload fails, after the deletion has succeeded. The card must leave without the
    // help of a new list.
    refuseNext('Chat/GetList', { message: '', extendedMessage: '' });
    await press(t('main.yes'));
    screen.getByText(t('main.connectionError').trim());
    expect(screen.queryByText(LOAN)).toBeNull();
    expect(screen.queryByText(t('Conversations.deleteMsg'))).toBeNull();
  });

  test('one that another phone has deleted leaves with its question', async () => {
    fireEvent(screen.getByText(LOAN), 'longPress');
    // Emptied in place, so that the sandbox's own array changes and not just this variable.
    const all = threads(bank);
    all.splice(0, all.length);
    await press(t('main.yes'));
    // Closes the refusal. The reload then brings an empty list, which takes the card and its
    // question away.
    await press(t('main.ok'));
    expect(screen.queryByText(LOAN)).toBeNull();
    expect(screen.queryByText(t('Conversations.deleteMsg'))).toBeNull();
  });

  test('lists a conversation once, however often the bank names it', async () => {
    // Two rows with the id 900: the first is kept and the second dropped, as the list's keys have
    // to be unique.
    const list = ['first', 'second'].map((subject) => ({ id: 900, subject }));
    refuseNext('Chat/GetList', { isSuccessful: true, list });
    await press(t('TransferScreen.updateList'));
    screen.getByText('first');
    expect(screen.queryByText('second')).toBeNull();
  });

  test('brings the badge up to date when it is left', async () => {
    // Leaving without opening anything gives 2. Later the card is read, and the second `goBack`
    // leaves the inbox, which fetches the count again and gets 0.
    await goBack();
    await settle();
    expect(store.getState().messages.notificationCount).toBe(2);
    await openPage('conversations');
    await press(CARD);
    await goBack();
    await goBack();
    expect(store.getState().messages.notificationCount).toBe(0);
  });
});
