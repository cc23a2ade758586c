/*
 * Maps the leading digits of a card, or the bank code inside an IBAN, to a bank's names in both
 * languages. The lookups in bankDirectory read one of the two tables and take the name for the
 * language in use. The English name is also what they pass on to find a bank's picture and
 * colours, so it serves as a key and not just as a label. The own bank joins both tables under
 * keys taken from `settings`, and two plain maps from card prefix to name are derived from the
 * card table at load.
 */
import type { Language } from '@/i18n';
import { settings } from '@/platform/settings';

/**
 * Both languages are required, so a bank can't be added with one name missing. The tables add
 * `undefined` to this type, which makes callers deal with a prefix that no bank has.
 */
type Names = Record<Language, string>;

/**
 * One object for both tables, and also what bankDirectory falls back on for accounts. Changing
 * `en` here changes the key by which the own bank's picture and text colours are found.
 */
export const ownBank: Names = { en: 'Olvana', fa: 'اولوانا' };

/** The banks by the first six digits of their cards. Some Persian names hold Arabic letters. */
export const cardBanks: Record<string, Names | undefined> = {
  '207177': { en: "Tose'e Saderat", fa: 'توسعه صادرات ايران' },
  '502229': { en: 'Pasargad', fa: 'پاسارگاد' },
  '502806': { en: 'City', fa: 'شهر' },
  '502908': { en: "Tose'e Taavon", fa: 'توسعه تعاون' },
  '502910': { en: 'Karafarin', fa: 'كارآفرين' },
  '502938': { en: 'Dey', fa: 'دی' },
  '504172': { en: 'Qarzolhasane Resalat', fa: 'قرض الحسنه رسالت' },
  '504706': { en: 'City', fa: 'شهر' },
  '505416': { en: 'Gardesh gari', fa: 'گردشگری' },
  '505785': { en: 'Iranzamin', fa: 'ايران زمين' },
  '505801': { en: 'Moasese Etebari Kosar', fa: 'مؤسسه اعتباری کوثر' },
  '507677': { en: 'Moasese Etebari Noor', fa: 'مؤسسه اعتباری نور' },
  '581874': { en: 'Iran Venezuela', fa: 'ایران و ونزوئلا' },
  '585947': { en: 'Middle East', fa: 'خاورمیانه' },
  '585983': { en: 'Tejarat', fa: 'تجارت' },
  '589210': { en: 'Sepah', fa: 'سپه' },
  '589463': { en: 'Refah Kargaran', fa: 'رفاه كارگران' },
  '603769': { en: 'Saderat', fa: 'صادرات' },
  '603770': { en: 'Keshavarzi', fa: 'كشاورزی' },
  '603799': { en: 'Melli', fa: 'ملی' },
  '606256': { en: 'Moasese Etebari Melal', fa: 'مؤسسه اعتباری ملل' },
  '606373': { en: 'Mehr', fa: 'بانک قرض الحسنه مهر ایران' },
  '610433': { en: 'Mellat', fa: 'ملت' },
  '621986': { en: 'Saman', fa: 'سامان' },
  '622106': { en: 'Parsian', fa: 'پارسيان' },
  '627353': { en: 'Tejarat', fa: 'تجارت' },
  '627381': { en: 'Ansar', fa: 'انصار' },
  '627412': { en: 'Eghtesad Novin', fa: 'اقتصاد نوين' },
  '627488': { en: 'Karafarin', fa: 'كارآفرين' },
  '627648': { en: "Tose'e Saderat", fa: 'توسعه صادرات ايران' },
  '627760': { en: 'Iran Post Bank', fa: 'پست بانک ايران' },
  '627884': { en: 'Parsian', fa: 'پارسيان' },
  '627961': { en: 'Sanat va Madan', fa: 'صنعت و معدن' },
  '628157': { en: "Moasese Etebari Tose'e", fa: 'مؤسسه اعتباری توسعه' },
  '636214': { en: 'Ayandeh', fa: 'آینده' },
  '636795': { en: 'Iran Central Bank', fa: 'بانک مرکزي ايران' },
  '636949': { en: 'Hekmat Iranian', fa: 'حكمت ايرانيان' },
  '639194': { en: 'Parsian', fa: 'پارسيان' },
  '639217': { en: 'Keshavarzi', fa: 'كشاورزی' },
  '639346': { en: 'Sina', fa: 'سينا' },
  '639347': { en: 'Pasargad', fa: 'پاسارگاد' },
  '639370': { en: 'Mehr Eghtesad', fa: 'بانک مهر اقتصاد' },
  '639599': { en: 'Ghavamin', fa: 'قوامین' },
  '639607': { en: 'Sarmayeh', fa: 'سرمايه' },
  '936450': { en: 'Rafe Moghayerat System', fa: 'سامانه رفع مغايرت' },
  [settings.ownCardPrefix]: ownBank,
};

/** The banks by the three digits that follow the check digits of an IBAN. */
export const ibanBanks: Record<string, Names | undefined> = {
  '010': { en: 'Iran Central Bank', fa: 'بانک مرکزی ايران' },
  '011': { en: 'Sanat va Madan', fa: 'صنعت و معدن' },
  '012': { en: 'Mellat', fa: 'ملت' },
  '013': { en: 'Refah Kargaran', fa: 'رفاه كارگران' },
  '015': { en: 'Sepah', fa: 'سپه' },
  '016': { en: 'Keshavarzi', fa: 'كشاورزی' },
  '017': { en: 'Melli', fa: 'ملی' },
  '018': { en: 'Tejarat', fa: 'تجارت' },
  '019': { en: 'Saderat', fa: 'صادرات' },
  '020': { en: "Tose'e Saderat", fa: 'توسعه صادرات' },
  '021': { en: 'Iran Post Bank', fa: 'پست بانک ايران' },
  '022': { en: "Tose'e Taavon", fa: 'توسعه تعاون' },
  '051': { en: "Moasese Etebari Tose'e", fa: 'مؤسسه اعتباری توسعه' },
  '052': { en: 'Ghavamin', fa: 'قوامین' },
  '053': { en: 'Karafarin', fa: 'كارآفرين' },
  '054': { en: 'Parsian', fa: 'پارسيان' },
  '055': { en: 'Eghtesad Novin', fa: 'اقتصاد نوين' },
  '056': { en: 'Saman', fa: 'سامان' },
  '057': { en: 'Pasargad', fa: 'پاسارگاد' },
  '058': { en: 'Sarmayeh', fa: 'سرمايه' },
  '059': { en: 'Sina', fa: 'سینا' },
  '060': { en: 'Mehr', fa: 'قرض الحسنه مهر ایران' },
  '061': { en: 'Shahr', fa: 'شهر' },
  '062': { en: 'Ayandeh', fa: 'آینده' },
  '063': { en: 'Ansar', fa: 'انصار' },
  '064': { en: 'Gardesh gari', fa: 'گردشگری' },
  '065': { en: 'Hekmat Iranian', fa: 'حکمت ایرانیان' },
  '066': { en: 'Dey', fa: 'دی' },
  '069': { en: 'Iranzamin', fa: 'ایران زمین' },
  '070': { en: 'Gharz ol hasane Resalat', fa: 'قرض الحسنه رسالت' },
  '073': { en: 'Moasese Etebari Kosar', fa: 'مؤسسه اعتباری کوثر' },
  '075': { en: 'Moasese Etebari Melal', fa: 'مؤسسه اعتباری ملل' },
  '078': { en: 'Middle east', fa: 'خاورمیانه' },
  '080': { en: 'Moasese Etebari Noor', fa: 'مؤسسه اعتباری نور' },
  '095': { en: 'Iran Venezuela', fa: 'ایران و ونزوئلا' },
  [settings.ownIbanCode]: ownBank,
};

/**
 * Flattens the card table to one language: '603799' with { en: 'Melli', fa: 'ملی' } becomes
 * '603799': 'Melli' for 'en'. The prefixes stay as they are, so several can lead to the same name,
 * as 585983 and 627353 both do to Tejarat. The `?.` is there for the `undefined` in the table's
 * type.
 */
const cardBankNames = (language: Language) =>
  Object.fromEntries(Object.entries(cardBanks).map(([prefix, names]) => [prefix, names?.[language]]));

/**
 * Built once at load, after cardBanks, which has to be declared above it. A later change to that
 * table would not show up here, and a prefix that it lacks gives undefined.
 */
export const mapCardNumberToBankNameEn = cardBankNames('en');
export const mapCardNumberToBankNameFa = cardBankNames('fa');
