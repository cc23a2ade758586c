import { resourcesI18n } from '@/i18n';
import { getBankInfo, isOlvanaCard } from './bankDirectory';
import { cardBanks, ibanBanks } from './bankNames';
import * as pictures from './bankPictures';
import { asText, type Told } from './digits';

/** Transfers name the destination's bank in English, and the bank knows these three under other names. */
const namesInTransfers: Record<string, string | undefined> = {
  '022': "Tose'e Ta'avon",
  '060': 'Gharz ol hasane mehr Iran',
  '069': 'Iran Zamin',
};

/** The bank of an IBAN, with or without its "IR"; named in the app's language unless a table is given. */
function getBankFromIban(iban: Told, table: 'FA' | 'EN' = resourcesI18n.byLanguage('FA', 'EN')) {
  const code = asText(iban).replace(/^IR/, '').slice(2, 5);
  const bank = ibanBanks[code];
  return {
    name: table === 'FA' ? bank?.fa : (namesInTransfers[code] ?? bank?.en),
    logo: getBankInfo(iban).image,
  };
}

/** A bank's key is its English name in camel case, but for these. */
const oddKeys: Record<string, string | undefined> = {
  'Gardesh gari': 'gardeshgari',
  'Iran Central Bank': 'iranCentral',
  'Iran Post Bank': 'iranPost',
  "Moasese Etebari Tose'e": 'moaseseEtebariTose',
  'Gharz ol hasane Resalat': 'gharzolhasaneResalat',
  'Qarzolhasane Resalat': 'gharzolhasaneResalat',
  "Tose'e Saderat": 'ToseSaderat',
  "Tose'e Taavon": 'toseTaavon',
};

const keyOf = (name: string) =>
  oddKeys[name] ?? name.toLowerCase().replace(/ (.)/g, (_, letter: string) => letter.toUpperCase());

const nameOf = (key: Told) => Object.values(cardBanks).find((bank) => bank && keyOf(bank.en) === key)?.en;

/** The keys that go by an account differ from those that go by a card. */
const oddAccountKeys: Record<string, string | undefined> = {
  iranCentral: 'iranCentralBank',
  iranPost: 'iranPostBank',
  mehr: 'gharzolhasaneMehrIran',
  middleEast: 'middleeast',
  sanatVaMadan: 'sanatvaMadan',
  ToseSaderat: 'toseeSaderat',
};

export const bankKeyTable = {
  /** The banks' keys by their codes in an IBAN. */
  get account() {
    const keys = Object.entries(ibanBanks).map(([code, bank]) => [code, keyOf(bank?.en ?? '')]);
    return Object.fromEntries(keys.map(([code, key]) => [code, oddAccountKeys[key] ?? key]));
  },
};

/** Where the keys and the directory of cards differ. */
const oddPrefixes: Record<string, string | undefined> = { '502910': undefined, '604932': 'sepah' };

function getBankFromCard(card: Told) {
  if (!card) return '';
  const prefix = String(card).slice(0, 6);
  const name = cardBanks[prefix]?.en;
  return prefix in oddPrefixes ? oddPrefixes[prefix] : name && keyOf(name);
}

function getBankLogo(key: Told) {
  if (!key || key === 'rafeMoghayeratSystem') return 'unknown/logo.png';
  return `${key === 'gharzolhasaneMehrIran' ? 'mehr' : key}/logo.png`;
}

function getBankBackground(key: Told) {
  const name = nameOf(key);
  const hasNone = !key || (name && pictures.getBackgroundImage(name) === 'unknown_bank');
  return hasNone ? null : `${key}/background.jpg`;
}

const shortened = (color: string) => color.replace(/^#(.)\1{5}$/, '#$1$1$1');

type Bins<Row> = Record<string, Row | undefined>;

const getBankItemByBankBin = <Row>(card: Told, bins: Bins<Row>) => bins[asText(card).slice(0, 6)];

/** Tells a bank by an IBAN, by a card number in bare digits, or by its key. */
export const BankUtilities = {
  getBankFromIban,
  getBankFromCard,
  getBankLogo,
  bankLogoFromCardNumber: (card: Told) => getBankLogo(getBankFromCard(card)),
  getBankBackground,
  isOlvanaCard: (card: Told) => (card ? isOlvanaCard(card) : undefined),
  getBankNameTextColor: (key: Told) => shortened(pictures.getBankNameTextColor(nameOf(key))),
  getBankNumberTextColor: (key: Told) => shortened(pictures.getCardNumberTextColor(nameOf(key))),
  removeIbanFlag: (text: Told) => asText(text).replace(/[IR|]/g, ''),
  getBankItemByBankBin,
  getBankNameByLang: (card: Told, bins: Bins<{ farsiName: string; englishName: string }>) =>
    getBankItemByBankBin(card, bins)?.[resourcesI18n.byLanguage('farsiName', 'englishName')],
};

/** How a card's bank is drawn: the bank's own by its name, any other by its logo. */
export const bankLogoDetails = (card: Told, bins: Bins<{ key: string }>) =>
  isOlvanaCard(card)
    ? { logo: null, logoType: 'LOGO' }
    : { logo: getBankLogo(getBankItemByBankBin(card, bins)?.key), logoType: 'BANK_LOGO' };
