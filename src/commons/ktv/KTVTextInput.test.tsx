/*
 * Checks the field from outside, by its labels, roles and callbacks: which text it reports, what
 * it hides, where the return key leads, and how a PIN is requested and waited for. The field holds
 * neither its text nor the status of the request, so the tests play the caller and draw it again
 * with new props. The countdown runs on fake timers, and the menu of methods gets its place from a
 * mocked measurement.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Keyboard, View } from 'react-native';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { KTVTextInput } from './KTVTextInput';

type Props = ComponentProps<typeof KTVTextInput>;

/**
 * The field takes its placeholder as its label, which is why the tests name it "pin".
 */
const field = () => screen.getByLabelText('pin');

// A bound of 0 is none, so "-5" passes. Commas don't count: "1,500" has 4 characters for
// maxLength, yet is 1500 against a maxValue of 1000. Persian digits are compared as numbers but
// reported as typed. "ab" becomes NaN, which is neither above nor below a bound, so it stays.
test.each<[text: string, reported: string, Props]>([
  ['13', '', { maxValue: 12 }],
  ['12', '12', { maxValue: 12 }],
  ['۱۳', '', { maxValue: 12 }],
  ['۱۲', '۱۲', { maxValue: 12 }],
  ['0', '', { minValue: 1 }],
  ['-5', '-5', { minValue: 0, maxValue: 0 }],
  ['1,500', '', { maxValue: 1000 }],
  ['1,500', '1,500', { maxValue: 2000, maxLength: 4 }],
  ['12345', '', { maxLength: 4 }],
  ['ab', 'ab', { maxValue: 1, minValue: 1 }],
  ['', '', { minValue: 1 }],
])('reports %p as %p with %p', (text, reported, bounds) => {
  const onChangeText = jest.fn();
  render(<KTVTextInput placeholder="pin" onChangeText={onChangeText} {...bounds} />);
  // Both events of one keystroke are fired, and exactly one report may come of them.
  fireEvent(field(), 'change', { nativeEvent: { text } });
  fireEvent.changeText(field(), text);
  expect(onChangeText.mock.calls).toEqual([[reported]]);
});

test('hides what turns secret later, until the eye is pressed', () => {
  render(<KTVTextInput placeholder="pin" input="1234" />);
  screen.rerender(<KTVTextInput placeholder="pin" input="1234" secureTextEntry />);
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('switch'));
  expect(field().props.secureTextEntry).toBe(false);
});

test('the return key leads to the next field, or closes the keyboard before one that takes no typing', () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementation();
  // Shared by both fields: the first follows it on the return key, the second fills it only while
  // it can be typed into. With "init" it stays null, and the keyboard is closed instead.
  const next: Props['next'] = createRef();
  const draw = (dynPinStatus: Props['dynPinStatus']) => (
    <>
      <KTVTextInput placeholder="amount" next={next} />
      <KTVTextInput placeholder="pin" Ref={next} tokenType={TOKEN_TYPE.TMP} dynPinStatus={dynPinStatus} />
    </>
  );
  render(draw('init'));
  const amount = screen.getByLabelText('amount');
  expect(amount.props.submitBehavior).toBe('submit');
  fireEvent(amount, 'submitEditing');
  expect(dismiss).toHaveBeenCalledTimes(1);

  // A time as the status unlocks the second field, so the ref is filled and can be spied on only
  // after this draw. The count of dismissals then has to stay at 1.
  screen.rerender(draw(Date.now()));
  const focus = jest.spyOn(next.current as never, 'focus');
  fireEvent(amount, 'submitEditing');
  expect([focus, dismiss].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  dismiss.mockRestore();
});

describe('a request for a PIN', () => {
  const accepted = Date.UTC(2026, 0, 1);
  beforeEach(() => jest.useFakeTimers({ now: accepted }));
  afterEach(() => jest.useRealTimers());

  // Moves the clock and the timers together, whereas `setSystemTime` moves the clock alone.
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  // The wait is 60 seconds from acceptance, and its end is reported one second after the face
  // shows zero: 20 seconds in, 40 are left and 41 ticks are needed. Drawn at 60 seconds or later,
  // it is over at once, hence 0 ticks.
  test.each([
    { after: 0, face: '۰۰:۶۰', ticks: 61 },
    { after: 20, face: '۰۰:۴۰', ticks: 41 },
    { after: 59, face: '۰۰:۰۱', ticks: 2 },
    { after: 60, face: '۰۰:۰۰', ticks: 0 },
    { after: 600, face: '۰۰:۰۰', ticks: 0 },
  ])('drawn $after seconds after it was accepted, it is over after $ticks more', ({ after, face, ticks }) => {
    jest.setSystemTime(accepted + after * 1000);
    const onPinTimerFinished = jest.fn();
    render(<KTVTextInput showDynPin dynPinStatus={accepted} onPinTimerFinished={onPinTimerFinished} />);
    screen.getByText(face);
    // One tick short of the end nothing may be reported yet; the ten seconds after that must bring
    // one report and no second.
    if (ticks) pass(ticks - 1);
    expect(onPinTimerFinished).toHaveBeenCalledTimes(ticks ? 0 : 1);
    pass(10);
    expect(onPinTimerFinished).toHaveBeenCalledTimes(1);
  });

  test('lasts no longer on a clock that is set back', () => {
    const onPinTimerFinished = jest.fn();
    render(<KTVTextInput showDynPin dynPinStatus={accepted} onPinTimerFinished={onPinTimerFinished} />);
    pass(15);
    // Half an hour back. Of the 60 seconds 15 have passed, and 15 more must leave 30, not half an
    // hour more. The last 32 make 62, just beyond the 61 needed.
    jest.setSystemTime(accepted - 1_800_000);
    pass(15);
    screen.getByText('۰۰:۳۰');
    pass(32);
    expect(onPinTimerFinished).toHaveBeenCalledTimes(1);
  });

  test('counts down from any status, and no longer once the status is "init" again', () => {
    const onPinTimerFinished = jest.fn();
    const draw = (dynPinStatus: Props['dynPinStatus']) => (
      <KTVTextInput showDynPin dynPinStatus={dynPinStatus} onPinTimerFinished={onPinTimerFinished} />
    );
    render(draw('init'));
    screen.rerender(draw(accepted));
    pass(15);
    screen.getByText('۰۰:۴۵');
    screen.rerender(draw('init'));
    screen.getByText('درخواست رمز');
    // Far longer than the wait, so a timer left running would have reported by now.
    pass(100);
    expect(onPinTimerFinished).not.toHaveBeenCalled();
  });

  test('lets an account whose code comes by SMS be typed into only while a code is awaited', () => {
    const draw = (dynPinStatus: Props['dynPinStatus']) => (
      <KTVTextInput placeholder="pin" tokenType={TOKEN_TYPE.TMP} dynPinStatus={dynPinStatus} />
    );
    render(draw('init'));
    expect(field().props.editable).toBe(false);
    screen.rerender(draw(accepted));
    expect(field().props.editable).toBe(true);
  });
});

const measure = View.prototype.measureInWindow as jest.Mock;
const request = () => screen.getByRole('button', { name: 'درخواست رمز' });

test('offers the methods for the cards of the bank', () => {
  // Jest lays nothing out, so the mock answers at once with a place: 90 by 39 at 16, 200.
  measure.mockImplementation((onPlace) => onPlace(16, 200, 90, 39));
  const onDynPinPress = jest.fn();
  render(<KTVTextInput showDynPin={false} dynPinStatus="init" onDynPinPress={onDynPinPress} />);
  // Each choice closes the menu, so every round has to open it again.
  for (const name of ['دالویرا', 'پیامک']) {
    fireEvent.press(request());
    fireEvent.press(screen.getByRole('menuitem', { name }));
    expect(screen.queryByRole('menuitem')).toBeNull();
  }
  expect(onDynPinPress.mock.calls).toMatchObject([[{ key: 'dalvira' }], [{ key: 'sms' }]]);
});

test('opens the choice of method when it is asked to, unless it is disabled', () => {
  measure.mockImplementation((onPlace) => onPlace(16, 200, 90, 39));
  const draw = (props: Props) => <KTVTextInput showDynPin dynPinStatus="init" {...props} />;
  // True from the first draw opens nothing; a turn from false to true does. A turn made while
  // disabled is lost, so the prop goes back to false before the last try.
  render(draw({ openMethodSelection: true }));
  expect(screen.queryByRole('menuitem')).toBeNull();
  screen.rerender(draw({ openMethodSelection: false }));
  screen.rerender(draw({ openMethodSelection: true, dynPinDisabled: true }));
  expect(screen.queryByRole('menuitem')).toBeNull();
  screen.rerender(draw({ openMethodSelection: false }));
  screen.rerender(draw({ openMethodSelection: true }));
  expect(screen.getAllByRole('menuitem')).toHaveLength(2);
});

// The last column holds the arguments of the one call expected: a method for the card, none for
// the other two. The second press comes during "loading" and must add no call.
test.each<[string, Props, method: unknown[]]>([
  ['another bank’s card', { showDynPin: true, isOlvanaCard: false }, [{ key: 'SMS' }]],
  ['an account with a soft token', { tokenType: TOKEN_TYPE.SFT, editable: false }, []],
  ['a code of the caller’s own', { onRequestCode: () => {} }, []],
])('asks at once for %s, and not again while it waits', (_, props, method) => {
  const onDynPinPress = jest.fn();
  const draw = (dynPinStatus: Props['dynPinStatus']) => (
    <KTVTextInput {...props} dynPinStatus={dynPinStatus} onDynPinPress={onDynPinPress} />
  );
  render(draw('init'));
  fireEvent.press(request());
  screen.rerender(draw('loading'));
  fireEvent.press(request());
  expect(onDynPinPress.mock.calls).toEqual([method]);
});

test('draws no request of a card’s PIN unless it is asked to, nor in a field that is only read', () => {
  // `showDynPin` is left out here, which differs from false: with false the button is drawn, as
  // the test of the methods shows.
  render(<KTVTextInput dynPinStatus="init" />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<KTVTextInput dynPinStatus="init" showDynPin editable={false} />);
  expect(screen.queryByRole('button')).toBeNull();
});
