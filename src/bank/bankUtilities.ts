import { resourcesI18n } from '../i18n';
import { getBankInfo, isOlvanaCard } from './bankDirectory';
import { cardBanks, ibanBanks } from './bankNames';
import * as pictures from './bankPictures';

type Text = string | null | undefined;

/** Transfers name the destination's bank in English, and the bank knows these three under other names. */
const namesInTransfers: Record<string, string | undefined> = {
  '022': "Tose'e Ta'avon",
  '060': 'Gharz ol hasane mehr Iran',
  '069': 'Iran Zamin',
};

/** The bank of an IBAN, with or without its "IR"; named in the app's language unless a table is given. */
function getBankFromIban(iban: Text, table: 'FA' | 'EN' = resourcesI18n.language === 'fa' ? 'FA' : 'EN') {
  const code = (iban ?? '').replace(/^IR/, '').slice(2, 5);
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
  'Qarzolhasane Resalat': 'gharzolhasaneResalat',
  "Tose'e Saderat": 'ToseSaderat',
  "Tose'e Taavon": 'toseTaavon',
};

const keyOf = (name: string) =>
  oddKeys[name] ?? name.toLowerCase().replace(/ (.)/g, (_, letter: string) => letter.toUpperCase());

const nameOf = (key: Text) => Object.values(cardBanks).find((bank) => bank && keyOf(bank.en) === key)?.en;

/** Where the keys and the directory of cards differ. */
const oddPrefixes: Record<string, string | undefined> = { '502910': undefined, '604932': 'sepah' };

function getBankFromCard(card: Text) {
  if (!card) return '';
  const prefix = card.slice(0, 6);
  const name = cardBanks[prefix]?.en;
  return prefix in oddPrefixes ? oddPrefixes[prefix] : name && keyOf(name);
}

function getBankLogo(key: Text) {
  if (!key || key === 'rafeMoghayeratSystem') return 'unknown/logo.png';
  return `${key === 'gharzolhasaneMehrIran' ? 'mehr' : key}/logo.png`;
}

function getBankBackground(key: Text) {
  const name = nameOf(key);
  const hasNone = !key || (name && pictures.getBackgroundImage(name) === 'unknown_bank');
  return hasNone ? null : `${key}/background.jpg`;
}

const shortened = (color: string) => color.replace(/^#(.)\1{5}$/, '#$1$1$1');

type Bins<Row> = Record<string, Row | undefined>;

const getBankItemByBankBin = <Row>(card: Text, bins: Bins<Row>) =>
  card ? bins[card.slice(0, 6)] : undefined;

/** Tells a bank by an IBAN, by a card number in bare digits, or by its key. */
export const BankUtilities = {
  getBankFromIban,
  getBankFromCard,
  getBankLogo,
  bankLogoFromCardNumber: (card: Text) => getBankLogo(getBankFromCard(card)),
  getBankBackground,
  isOlvanaCard: (card: Text) => (card ? isOlvanaCard(card) : undefined),
  getBankNameTextColor: (key: Text) => shortened(pictures.getBankNameTextColor(nameOf(key))),
  getBankNumberTextColor: (key: Text) => shortened(pictures.getCardNumberTextColor(nameOf(key))),
  removeIbanFlag: (text: string) => text.replace(/[IR|]/g, ''),
  getBankItemByBankBin,
  getBankNameByLang: (card: Text, bins: Bins<{ farsiName: string; englishName: string }>) =>
    getBankItemByBankBin(card, bins)?.[resourcesI18n.language === 'fa' ? 'farsiName' : 'englishName'],
};
