/*
 * Runs RenamePage against the store from the test helpers, with the page's `goBack` as the mocked
 * part. Each test begins with a login and two loaded lists, because the new names are looked for
 * in the store and not on the page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { accountActions } from '@/domain/records/accountSlice';
import { cardActions } from '@/domain/records/cardSlice';
import { login, store } from '@/screen/testing';
import type { AppNavigation } from '@/state/navigation';
import RenamePage from './RenamePage';

const goBack = jest.fn();
/**
 * The cast hides that the rest is absent; `goBack` is the one method that the page calls on this
 * prop.
 */
const navigation = { goBack } as unknown as AppNavigation;
const Stack = createNativeStackNavigator();

/**
 * The navigator provides the context, while the page gets its props by hand.
 */
async function show(name: 'changeAccName' | 'changeCardName', id: number) {
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name={name}>
            {() => <RenamePage navigation={navigation} route={{ key: '', name, params: { id } }} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // An empty async `act` lets effects and settled promises from the first render finish before a
  // test goes on.
  await act(async () => {});
}

beforeEach(async () => {
  goBack.mockClear();
  await login('direct');
  store.dispatch(accountActions.setUserAccounts([], { sagas: true }));
  store.dispatch(cardActions.setUserCards([], { sagas: true }));
  // The lists arrive after the dispatches return, so both are awaited.
  await waitFor(() => expect(store.getState().card.userCards).not.toEqual([]));
  await waitFor(() => expect(store.getState().account.accounts).not.toEqual([]));
});

// `renamed` is a function so that the store is read afresh on each try of `waitFor`. The ids must
// belong to the first record of each list.
test.each([
  { route: 'changeAccName', id: 111, renamed: () => store.getState().account.accounts[0] },
  { route: 'changeCardName', id: 211, renamed: () => store.getState().card.userCards[0] },
] as const)('$route closes at once, and the name follows', async ({ route, id, renamed }) => {
  await show(route, id);
  fireEvent.press(screen.getByText('تایید'));
  // The name was still empty at that press, so the page has to stay.
  expect(goBack).not.toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText(/نام/), 'خرج خانه');
  fireEvent.press(screen.getByText('تایید'));
  // Checked without waiting: closing must not depend on the answer, which the next line waits for.
  expect(goBack).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(renamed()).toMatchObject({ id, name: 'خرج خانه' }));
});

test('stays while the accounts are on their way', async () => {
  await show('changeAccName', 111);
  // The flag is raised by hand, so the page is held without a request being under way.
  await act(async () => store.dispatch(accountActions.setLoading(true)));
  fireEvent.press(screen.getByLabelText('بستن'));
  expect(goBack).not.toHaveBeenCalled();
});
