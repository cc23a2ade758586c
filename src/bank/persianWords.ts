const below20 = [
  ...['', 'یک', 'دو', 'سه', 'چهار', 'پنج', 'شش', 'هفت', 'هشت', 'نه', 'ده', 'یازده', 'دوازده', 'سیزده'],
  ...['چهارده', 'پانزده', 'شانزده', 'هفده', 'هیجده', 'نوزده'],
];
const tens = ['', '', 'بیست', 'سی', 'چهل', 'پنجاه', 'شصت', 'هفتاد', 'هشتاد', 'نود'];
const hundreds = ['', 'یکصد', 'دویست', 'سیصد', 'چهارصد', 'پانصد', 'ششصد', 'هفتصد', 'هشتصد', 'نهصد'];
const scales = ['', ' هزار', ' میلیون', ' میلیارد', ' تریلیارد'];

const join = (parts: string[]) => parts.filter(Boolean).join(' و ');

function groupInWords(group: number) {
  const rest = group % 100;
  return join([
    hundreds[Math.floor(group / 100)],
    ...(rest < 20 ? [below20[rest]] : [tens[Math.floor(rest / 10)], below20[rest % 10]]),
  ]);
}

/** A whole number of ASCII digits in Persian words; empty for zero and for more than 15 digits. */
export function numberInWords(digits: string) {
  const groups = digits.replace(/^0+/, '').match(/\d{1,3}(?=(\d{3})*$)/g) ?? [];
  if (groups.length > scales.length) return '';
  return join(
    groups.map((group, index) => {
      const words = groupInWords(Number(group));
      return words && words + scales[groups.length - 1 - index];
    }),
  );
}

/** "First", "second" ... in Persian. */
export function ordinalInWords(position: number) {
  if (position === 1) return 'اول';
  const words = numberInWords(String(position));
  if (words.endsWith('سه')) return words.replace(/سه$/, 'سوم');
  return words.endsWith('ی') ? `${words}\u200cام` : `${words}م`;
}

/** An amount of rials as people say it: tomans, and the rials that are left over. */
export function amountInWords(rials: string) {
  const [tomans, rest] = [rials.slice(0, -1), rials.slice(-1)].map(numberInWords);
  return join([tomans && `${tomans} تومان`, rest && `${rest} ریال`]);
}
