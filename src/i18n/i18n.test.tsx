/*
 * Checks the lookup of texts, the filling in of values and the change of language against the
 * app's real Persian and English texts. The translators share one language inside the module, so
 * each test starts from Persian again. English texts, once loaded, stay loaded for the tests that
 * follow, and a test that needs them absent has to load the module afresh.
 */
import { act, renderHook } from '@testing-library/react-native';
import { isTextKey, type Language, resourcesI18n, stringsI18n, type TextKey, useTranslation } from '.';
import { texts as english } from './texts/en';
import { texts as persian } from './texts/fa';
import { findText, type Texts, type Values } from './translator';

beforeEach(() => resourcesI18n.changeLanguage('fa'));

/**
 * Holds what a replacement string would expand ("$&", "$1"), both kinds of place, and a line
 * break. In 'validations.isInvalid' it even contains the place it fills, so a second pass over the
 * result would replace it again.
 */
const odd = '$& <&> {{field}} %{min}\n$1';

test.each<[Language, string, Values | undefined, string]>([
  ['fa', 'Statement.account/card', undefined, 'حساب / کارت'],
  ['en', 'Statement.account/card', undefined, 'Account/Card'],
  ['en', 'common.orientation-locker', undefined, 'Screen rotation lock'],
  ['en', 'CardLessCash.amountInputError', { min: 1, max: '20' }, 'Amount should be between 1 and 20 rials.'],
  [
    'en',
    'CardLessCash.amountInputError',
    { min: odd, max: 5 },
    `Amount should be between ${odd} and 5 rials.`,
  ],
  ['en', 'validations.isInvalid', { field: odd }, `${odd} is invalid`],
  ['en', 'validations.isInvalid', undefined, ' is invalid'],
  // Only in Persian.
  ['en', 'Voucher.tts', undefined, 'مقدار شارژ و نام اپراتور مورد نظر را بگو'],
  // Empty on purpose, so Persian must not stand in.
  ['en', 'registration.hasBeenSent', undefined, ''],
  ['fa', '', undefined, ''],
  ['fa', 'common.notThere', undefined, 'common.notThere'],
  ['en', 'common.cardInformation', undefined, 'common.cardInformation'],
  ['en', 'common.toString', undefined, 'common.toString'],
])('%s: "%s" with %j', async (language, key, values, text) => {
  // The first change to English loads its texts, so without the wait the old language would still
  // answer.
  await resourcesI18n.changeLanguage(language);
  expect(stringsI18n.t(key as TextKey, values)).toBe(text);
  expect(resourcesI18n.t(key as TextKey, values)).toBe(text);
});

/**
 * Joins the names on the way down with dots, as `findText` splits them: { common: { rial: '…' } }
 * gives 'common.rial'. The keys keep the order of the texts.
 */
const keysOf = (texts: Texts, group = ''): string[] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'string' ? group + key : keysOf(text, `${group}${key}.`),
  );

test('what a page shows has an English text, with places for the same values', () => {
  // Sorted and without repeats, so each language may order and repeat its places freely. The marks
  // count too: %{min} and {{min}} differ. A text without places gives ''.
  const placesOf = (texts: Texts, key: string) =>
    [...new Set(findText(texts, key)?.match(/%\{\w+\}|\{\{\w+\}\}/g))].sort().join();
  const keys = keysOf(persian);
  // Compared with undefined, so an empty English text counts as present. The list has to follow
  // the order of the Persian texts.
  expect(keys.filter((key) => findText(english, key) === undefined)).toEqual([
    // Spoken, by an assistant that understands Persian only.
    'Voucher.tts',
    // No page shows these.
    'common.etc_uppercase',
    'common.newDestCard',
    'common.newDestAccount',
    'common.youAreUsingLastVersion',
    'common.thereIsANewVersion',
  ]);
  // Missing and empty English texts are passed over here, as they have no places to compare.
  expect(
    keys.filter((key) => findText(english, key) && placesOf(english, key) !== placesOf(persian, key)),
  ).toEqual([]);
});

test('a key that is made while the app runs can be told from one that has no text', () => {
  expect(['aocLimits.nothing', 'aocLimits', 'common.rial'].filter(isTextKey)).toEqual(['common.rial']);
  // @ts-expect-error a misspelt key must not compile
  expect(resourcesI18n.t('common.serverEror')).toBe('common.serverEror');
});

test('every screen follows a change of either translator', async () => {
  const { result } = renderHook(useTranslation);
  // Reads `result.current` anew at each call, since every change puts a new object there.
  const shown = () => [
    result.current.language,
    result.current.isRtl,
    result.current.t('Statement.account/card'),
  ];
  expect(shown()).toEqual(['fa', true, 'حساب / کارت']);
  await act(() => resourcesI18n.changeLanguage('en'));
  expect(shown()).toEqual(['en', false, 'Account/Card']);
  // Persian needs no loading, so the setter and the change it starts both finish within this call,
  // and nothing has to be awaited.
  act(() => {
    stringsI18n.locale = 'fa';
  });
  expect(shown()).toEqual(['fa', true, 'حساب / کارت']);
});

test('the later of two changes counts, also when the earlier one has texts to load', async () => {
  // A fresh module has no English texts yet. The change to 'en' therefore waits for its import
  // while 'fa' is shown at once; when the import is done, `latest` is 'fa' and English is not
  // shown.
  jest.resetModules();
  const fresh: typeof import('.') = require('.');
  await Promise.all([fresh.resourcesI18n.changeLanguage('en'), fresh.resourcesI18n.changeLanguage('fa')]);
  expect(fresh.stringsI18n.locale).toBe('fa');
});
