/**
 * Checks the sizes, faces and style entries of `theme` for several platforms. `theme` computes
 * `fonts` while it loads, so each platform needs a fresh copy: `themeOn` empties the module
 * registry, mocks `os` and only then requires the module. A copy loaded before the mock would keep
 * another platform's sizes.
 */
const themeOn = (os: string): typeof import('./theme') => {
  jest.resetModules();
  jest.doMock('@/platform/os', () => ({ os }));
  return require('./theme');
};

test.each([
  ['ios', 12, 46],
  ['web', 12, 46],
  ['android', 10, 44],
])('sizes on %s', (os, small, largest) => {
  const { fonts, normalize } = themeOn(os);
  expect(fonts.smallFont).toBe(small);
  expect(fonts.xxxUltraLarge).toBe(largest);
  // 11.6 rounds to 12; on Android 2 comes off, which leaves 10.
  expect(normalize(11.6)).toBe(small);
});

test.each([
  ['ios', 'IRANSansXFaNum', 'Bold', { fontFamily: 'IRANSansXFaNum', fontWeight: '700' }],
  ['ios', 'IRANSansXFaNum', 'DemiBold', { fontFamily: 'IRANSansXFaNum' }],
  ['android', 'IRANSansXFaNum', 'Medium', { fontFamily: 'IRANSansXFaNum-Medium' }],
  ['android', 'IRANSans', 'Medium', { fontFamily: 'IRANSans' }],
  ['android', 'IRANSans', 'Thin', { fontFamily: 'IRANSans_Thin' }],
])('face on %s of %s %s', (os, family, weight, face) => {
  expect(themeOn(os).fontMaker(family, weight)).toEqual(face);
});

test('a theme replaces an entry whole and leaves the others', () => {
  const { themed } = themeOn('ios');
  const styleConstructor = themed('stylesheet.test', {
    box: { height: 41, width: 10 },
    text: { color: 'white' },
  });
  expect(styleConstructor({ 'stylesheet.test': { box: { margin: 1 } } })).toEqual({
    box: { margin: 1 },
    text: { color: 'white' },
  });
  // A call without a theme still gives the defaults, so the themed call before it hasn't changed
  // them.
  expect(styleConstructor().box).toEqual({ height: 41, width: 10 });
});
