/*
 * Renders the sheet with the shared test store and the simulated bank, and checks which reasons it
 * offers, what a press reports, and what it shows when the bank's list fails or comes late. What
 * the bank is to do has to be arranged before `open`, because the list is requested as the sheet
 * mounts, not when it becomes visible.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { pickerActions } from '@/domain/pickers/pickerSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { resourcesI18n } from '@/i18n';
import { bank, hold, login, settle, store } from '@/screen/testing';
import { OWN_REASON_CODE } from './ownDestination';
import { ReasonListActionSheet } from './ReasonListActionSheet';

const heard = jest.fn();
/**
 * Takes the name from the bank's list in the store, whatever the language. That list must have
 * arrived, or a missing row would prove nothing; hence the check in the test before this is used.
 */
const ownReason = () =>
  screen.queryByText(
    store.getState().transferMoney.reasonCodesList.find(({ code }) => code === OWN_REASON_CODE)?.name ?? '',
  );

async function open(key: string, isDestinationMine?: boolean) {
  heard.mockClear();
  await login('direct');
  // Without a value for `isDestinationMine` the sheet compares the destination with these cards,
  // so they have to be in the store before it opens.
  store.dispatch(cardActions.setUserCards([], { sagas: true }));
  const card = { type: 'card', identityType: 'destination', loanType: null, isLoan: false } as const;
  store.dispatch(pickerActions.setSelectedTransferDestination({ ...card, key, entity: { number: key } }));
  const sheet = (isOpen: boolean) => (
    <Provider store={store}>
      <ReasonListActionSheet
        isOpen={isOpen}
        onSelect={heard}
        onCancel={() => heard('closed')}
        isDestinationMine={isDestinationMine}
      />
    </Provider>
  );
  // Mounted closed first: the rows follow the store only until the sheet opens. Opened at once, it
  // would keep the app's own codes even after the bank had answered.
  const { rerender } = render(sheet(false));
  await settle();
  rerender(sheet(true));
}

// In the last row the number is the customer's own card, yet the `false` of the page wins over
// what the store says.
test.each([
  ['an own card', '9900113109277460', undefined, true],
  ["somebody else's card", '9900117233905185', undefined, false],
  ['an own card, where the page knows better', '9900113109277460', false, false],
])('the reason of transfers to oneself, with %s', async (_, card, isMine, isOffered) => {
  await open(card, isMine);
  expect(store.getState().transferMoney.reasonCodesList).not.toEqual([]);
  expect(ownReason() !== null).toBe(isOffered);
});

test.each([
  ['500', 'fa', 'تسویه مالیاتی'],
  ['refusal', 'en', 'Taxes'],
] as const)('without the list of the bank (%s) a payment still finds its reason in %s', async (...row) => {
  const [kind, language, name] = row;
  bank.upsets.push({ kind, path: 'TransferMoney/GetReasonCodes' });
  await resourcesI18n.changeLanguage(language);
  await open('9900117233905185');
  expect(screen.queryByText(/^(مدیریت نقدینگی|Liquidity management)$/)).toBeNull();
  fireEvent.press(screen.getByText(name));
  // The reason is reported before the sheet asks to be closed, and in the same form as one of the
  // bank's, with `code` and `name`.
  expect(heard.mock.calls).toEqual([[{ code: 'TCAP', name }], ['closed']]);
});

test('the rows of an open sheet stay when the list of the bank arrives', async () => {
  await resourcesI18n.changeLanguage('en');
  // Held back, so that the sheet opens while the store has no list yet and shows the app's codes.
  const late = hold('TransferMoney/GetReasonCodes');
  await open('9900117233905185');
  await late.release();
  // Makes sure that the list did arrive; otherwise the row below would be there for want of
  // anything to replace it.
  expect(store.getState().transferMoney.reasonCodesList).not.toEqual([]);
  screen.getByText('Taxes');
});
