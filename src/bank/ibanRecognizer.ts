/*
 * Finds the bank of an IBAN by the three digits after its check digits, and for a few banks reads
 * the account number out of the rest. The table of names is turned into the sorted list of banks
 * once, when the module loads, so the own bank's code is taken from the settings at that moment.
 * Recognition checks the IBAN first, then looks the bank up in that list and applies the account
 * rule stored under the same code.
 */
import { settings } from '@/platform/settings';
import { isShebaValid } from './iban';

/**
 * Code, nickname, English name and Persian name. Codes stay text because they are compared with a
 * slice of the IBAN, where "012" keeps its zero. A nickname is no unique key: "mehr-iran" stands
 * under both 060 and 090.
 */
const names = [
  ['010', 'central-bank', 'Central Bank of Iran', 'بانک مرکزی جمهوری اسلامی ایران'],
  ['011', 'sanat-o-madan', 'Sanat O Madan Bank', 'بانک صنعت و معدن'],
  ['012', 'mellat', 'Mellat Bank', 'بانک ملت'],
  ['013', 'refah', 'Refah Bank', 'بانک رفاه کارگران'],
  ['015', 'sepah', 'Sepah Bank', 'بانک سپه'],
  ['016', 'keshavarzi', 'Keshavarzi', 'بانک کشاورزی'],
  ['017', 'melli', 'Melli', 'بانک ملی ایران'],
  ['018', 'tejarat', 'Tejarat Bank', 'بانک تجارت'],
  ['019', 'saderat', 'Saderat Bank', 'بانک صادرات ایران'],
  ['020', 'tosee-saderat', 'Tose Saderat Bank', 'بانک توسعه صادرات'],
  ['021', 'post', 'Post Bank', 'پست بانک ایران'],
  ['022', 'toose-taavon', 'Tosee Taavon Bank', 'بانک توسعه تعاون'],
  ['051', 'tosee', 'Tosee Bank', 'موسسه اعتباری توسعه'],
  ['052', 'ghavamin', 'Ghavamin Bank', 'بانک قوامین'],
  ['053', 'karafarin', 'Karafarin Bank', 'بانک کارآفرین'],
  ['054', 'parsian', 'Parsian Bank', 'بانک پارسیان'],
  ['055', 'eghtesad-novin', 'Eghtesad Novin Bank', 'بانک اقتصاد نوین'],
  ['056', 'saman', 'Saman Bank', 'بانک سامان'],
  ['057', 'pasargad', 'Pasargad Bank', 'بانک پاسارگاد'],
  ['058', 'sarmayeh', 'Sarmayeh Bank', 'بانک سرمایه'],
  ['059', 'sina', 'Sina Bank', 'بانک سینا'],
  ['060', 'mehr-iran', 'Mehr Iran Bank', 'بانک مهر ایران'],
  ['061', 'shahr', 'City Bank', 'بانک شهر'],
  ['062', 'ayandeh', 'Ayandeh Bank', 'بانک آینده'],
  ['063', 'ansar', 'Ansar Bank', 'بانک انصار'],
  ['064', 'gardeshgari', 'Gardeshgari Bank', 'بانک گردشگری'],
  ['065', 'hekmat-iranian', 'Hekmat Iranian Bank', 'بانک حکمت ایرانیان'],
  ['066', 'dey', 'Dey Bank', 'بانک دی'],
  ['069', 'iran-zamin', 'Iran Zamin Bank', 'بانک ایران زمین'],
  ['070', 'resalat', 'Resalat Bank', 'بانک قرض الحسنه رسالت'],
  ['090', 'mehr-iran', 'Mehr Iran Bank', 'بانک مهر ایران'],
  ['095', 'iran-venezuela', 'Iran and Venezuela Bank', 'بانک ایران و ونزوئلا'],
  [settings.ownIbanCode, 'olvana', 'Olvana Bank', 'بانک اولوانا'],
];

type Account = { accountNumber: string; formattedAccountNumber: string };

/**
 * Country, check digits and bank code take the first seven characters; the zeros that pad the
 * account go too, so "0000000700796858044" gives "700796858044".
 */
const afterBankCode = (iban: string) => iban.slice(7).replace(/^0+/, '');

/** The banks whose IBANs carry the account's number, by their code. */
const accountRules: Record<string, ((iban: string) => Account) | undefined> = {
  '054': (iban) => {
    // Takes a fixed width and keeps leading zeros, because the groups below are cut by position:
    // "020817909002" becomes "002-00817909-002".
    const number = iban.slice(-12);
    return {
      accountNumber: number,
      formattedAccountNumber: `0${number.slice(0, 2)}-0${number.slice(2, 9)}-${number.slice(9)}`,
    };
  },
  '057': (iban) => {
    // The last two digits are not part of the account number: "22080013447370101" gives
    // "220800134473701", shown as "220-800-13447370-1".
    const number = afterBankCode(iban).slice(0, -2);
    const groups = [number.slice(0, 3), number.slice(3, 6), number.slice(6, 14), number.slice(14, 15)];
    return { accountNumber: number, formattedAccountNumber: groups.join('-') };
  },
  '061': (iban) => ({ accountNumber: afterBankCode(iban), formattedAccountNumber: afterBankCode(iban) }),
};

/**
 * Sorting comes after the mapping because the own bank stands last in the table, whatever its
 * code. The sort works on the new array and leaves the table as it is.
 */
export const banks = names
  .map(([code, nickname, name, persianName]) => ({
    nickname,
    name,
    persianName,
    code,
    accountNumberAvailable: code in accountRules,
  }))
  .sort((one, other) => Number(one.code) - Number(other.code));

export const isValid = isShebaValid;

/** The bank of a valid IBAN, with the account where the IBAN carries it; false for an unknown bank too. */
export function recognize(iban: string): false | ((typeof banks)[number] & Partial<Account>) {
  // Validity comes first, so the slice is taken only from a text whose shape is known.
  const bank = isValid(iban) && banks.find(({ code }) => code === iban.slice(4, 7));
  // Without a rule for the bank the call gives undefined, and spreading that adds nothing, so the
  // account fields are then absent. The copy keeps one IBAN's account out of the shared list.
  return bank ? { ...bank, ...accountRules[bank.code]?.(iban) } : false;
}
