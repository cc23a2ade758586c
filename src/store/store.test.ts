/*
 * Checks how the app store treats actions and thunks when a logout or a profile switch comes
 * between. All tests share one store, and the thunk tests reset it before each run. The error text
 * of the common slice serves as the probe: it shows whether a late dispatch still reached the
 * state.
 */
import { rootActions } from '@/state/root';
import { commonActions } from '@/state/slices/common';
import { dashboard2Actions } from '@/state/slices/dashboard2';
import { profileActions } from '@/state/slices/profile';
import { type AppThunk, createAppStore } from '.';

// A profile switch would send them to the bank.
jest.mock('./rootWorker', () => ({ *root() {} }));

const { store, persistor } = createAppStore();

beforeAll(() => persistor.restored);

test('an action for the workers leaves every slice as it is', () => {
  store.dispatch({ type: 'THE_FIRST_ACTION' });
  const before = store.getState();
  store.dispatch(rootActions.resetFactory({ sagas: true }));
  store.dispatch(dashboard2Actions.setCurrentConfirmTransactionData([], { sagas: true }));
  // Compares identity, so even an equal copy of the state would fail.
  expect(store.getState()).toBe(before);
});

describe('a thunk', () => {
  const logout = rootActions.resetFactory();
  const note = commonActions.setErrorText;
  const noted = () => store.getState().common.errorText;
  const late =
    (text: string): AppThunk<Promise<string>> =>
    async (dispatch) => {
      // Yields once, so an action dispatched right after the thunk starts comes before its note.
      await Promise.resolve();
      dispatch(note(text));
      return text;
    };

  beforeEach(() => store.dispatch(logout));

  test.each([
    ['a logout', logout, ''],
    ['a profile switch', profileActions.runProfileSideEffects(), ''],
    [
      'the first profile',
      profileActions.setUserProfile({ currentCustomer: { commercialCustomerId: 4 } }),
      'late',
    ],
  ])('that outlives %s still answers its caller', async (_, action, stored) => {
    const answer = store.dispatch(late('late'));
    store.dispatch(action);
    expect([await answer, noted()]).toEqual(['late', stored]);
    // A thunk started after the change stores normally again.
    await store.dispatch(late('next'));
    expect(noted()).toBe('next');
  });

  test('starts no other for the next profile', async () => {
    const second = jest.fn();
    const answer = store.dispatch(async (dispatch) => {
      await dispatch(late('first'));
      await dispatch(second);
    });
    store.dispatch(profileActions.runProfileSideEffects());
    // The first inner thunk still resolves, but its note is dropped; dispatching the second then
    // throws, so it is never called.
    await expect(answer).rejects.toThrow('has been left');
    expect([second.mock.calls, noted()]).toEqual([[], '']);
  });

  test('goes on after a logout of its own, which ends the others', async () => {
    const own = store.dispatch(async (dispatch) => {
      await Promise.resolve();
      // Nested one level deeper, the logout still counts as the outer thunk's own. The other thunk
      // resumes later, so its note would overwrite 'own' if it were let through.
      dispatch((inner) => inner(logout));
      dispatch(note('own'));
    });
    await Promise.all([own, store.dispatch(late('other'))]);
    expect(noted()).toBe('own');
  });
});
