import { getDateFromString, getMiladiDate, getShamsiDate } from './dates';

test.each([[{ year: 1402, month: 3, day: 15 }], [{ year: 2023, month: 6, day: 5 }]])(
  'writes the day %j in both calendars',
  (day) => {
    expect([getShamsiDate(day), getMiladiDate(day)]).toEqual(['دوشنبه 15 خرداد 1402', 'Monday 5 June 2023']);
  },
);

test('puts slashes into eight digits only', () => {
  expect(['14020315', '1402/03/15', ''].map(getDateFromString)).toEqual(['1402/03/15', '1402/03/15', '']);
});
