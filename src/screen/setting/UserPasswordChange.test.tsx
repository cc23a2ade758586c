import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { resourcesI18n } from '@/i18n';
import type { AppNavigation } from '@/state/navigation';
import { dashboard2Reducer } from '@/state/slices/dashboard2';
import { messagesReducer } from '@/state/slices/notificationCounts';
import { profileReducer } from '@/state/slices/profile';
import { userActions, userReducer, userTypes } from '@/state/slices/user';
import { workflowReducer } from '@/state/slices/workflow';
import { secureStorage } from '@/storage';
import ChangePassword from './UserPasswordChange';

const slices = combineReducers({
  dashboard2: dashboard2Reducer,
  messages: messagesReducer,
  profile: profileReducer,
  user: userReducer,
  workflow: workflowReducer,
});

const user = userEvent.setup();
const replace = jest.fn();

async function open(params: { forceChangePassword?: boolean; password?: string } = {}) {
  const sent: unknown[] = [];
  const store = createStore(
    (state: ReturnType<typeof slices> | undefined, action: { type: string; payload?: unknown }) => {
      if (action.type === userTypes.SAGAS_CHANGE_PASSWORD_SIDEBAR) sent.push(action.payload);
      return slices(state, action);
    },
  );
  const navigation = { replace, isFocused: () => true, addListener: () => () => {} };
  render(
    <Provider store={store}>
      <ChangePassword
        navigation={navigation as unknown as AppNavigation}
        route={{ key: 'page', name: 'changePasswordScreen', params }}
      />
    </Provider>,
  );
  await act(async () => {});
  return { store, sent };
}

const field = (name: string) => screen.getByLabelText(name);
const eyes = () => screen.getAllByRole('switch').length;
const confirm = () => user.press(screen.getByRole('button', { name: 'Confirm' }));

async function fillIn(current: string, next: string, again: string) {
  if (current) await user.type(field('Current password'), current);
  if (next) await user.type(field('New password'), next);
  if (again) await user.type(field('Confirm password'), again);
}

beforeEach(async () => {
  await secureStorage.clearData();
  await resourcesI18n.changeLanguage('en');
});

const isRequired = (name: string) => `Please fill the ${name}`;
const isShort = (name: string) => `${name} should be more equal than 8`;
const isSame = 'Current password and new password should not be the same';
const isForeign = 'Please change keyboard to English';
const differs = 'Password and confirm password are not the same';

test.each([
  [['', '', ''], ['Current password', 'New password', 'Confirm password'].map(isRequired)],
  [
    ['old', 'old', 'old'],
    [isSame, isShort('Confirm password')],
  ],
  [['old12345', 'new1234', 'new1234'], ['New password', 'Confirm password'].map(isShort)],
  [['old12345', 'new12345', 'new1234'], [differs]],
  [
    ['old12345', 'رمزnew12345', 'رمزnew12345'],
    [isForeign, isForeign],
  ],
])('refuses %j', async ([current, next, again], messages) => {
  const { sent } = await open();
  await fillIn(current, next, again);
  expect(screen.queryByRole('button', { name: /Please|should|same/ })).toBeNull();
  await confirm();
  const shown = screen.getAllByRole('button', { name: /Please|should|same/ });
  expect(shown.map(({ props }) => props.accessibilityLabel)).toEqual(messages);
  expect(sent).toEqual([]);
});

test('sends what was typed, in the digits of the login', async () => {
  const { sent } = await open();
  await fillIn('old12345', 'new ۱۲۳۴۵ ', 'new12345');
  await confirm();
  expect(sent).toEqual([
    {
      currentPassword: 'old12345',
      newPassword: 'new12345',
      confirmPassword: 'new12345',
      isPassExpired: false,
      callback: expect.any(Function),
    },
  ]);
});

test.each([
  ['stored on the phone', {}],
  ['of the login', { forceChangePassword: true, password: 'secret12' }],
])('nobody can read the password %s, which the first edit removes', async (_, params) => {
  await secureStorage.setItem('password', 'secret12');
  await open(params);
  expect(field('Current password').props.value).toBe('secret12');
  expect(eyes()).toBe(2);
  await user.type(field('Current password'), 'x');
  expect(field('Current password').props.value).not.toContain('secret');
  expect(eyes()).toBe(3);
});

test('the paste that has emptied the current password counts the second time', async () => {
  await open({ forceChangePassword: true, password: 'secret12' });
  await user.paste(field('Current password'), 'other123');
  expect(field('Current password').props.value).toBe('');
  await user.paste(field('Current password'), 'other123');
  expect(field('Current password').props.value).toBe('other123');
});

test('refuses a pasted password with blanks, which nobody could type at the login', async () => {
  const { sent } = await open({ forceChangePassword: true, password: 'secret12' });
  for (const name of ['New password', 'Confirm password']) await user.paste(field(name), 'my new pass 1');
  await confirm();
  expect(screen.getAllByLabelText('The password must not contain spaces')).toHaveLength(2);
  expect(sent).toEqual([]);
});

test('lists the rules that the bank found broken', async () => {
  const { store } = await open();
  act(() => {
    store.dispatch(
      userActions.setNewPassError([
        { key: 'length', errorMessage: 'Too short', subErrors: [] },
        {
          key: 'characters',
          errorMessage: 'It needs',
          subErrors: [{ errorMessage: 'a letter' }, { errorMessage: 'a digit' }],
        },
      ]),
    );
    store.dispatch(userActions.setNewPassHasError(true));
  });
  screen.getByText('1. Too short\n2. It needs\n\t1.2. a letter\n\t2.2. a digit', { normalizer: String });
});
