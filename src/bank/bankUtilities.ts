import { resourcesI18n } from '../i18n';
import { getBankInfo } from './bankDirectory';
import { ibanBanks } from './bankNames';

/** Transfers name the destination's bank in English, and the bank knows these three under other names. */
const namesInTransfers: Record<string, string | undefined> = {
  '022': "Tose'e Ta'avon",
  '060': 'Gharz ol hasane mehr Iran',
  '069': 'Iran Zamin',
};

/** The bank of an IBAN, with or without its "IR"; named in the app's language unless a table is given. */
export function getBankFromIban(
  iban: string,
  table: 'FA' | 'EN' = resourcesI18n.language === 'fa' ? 'FA' : 'EN',
) {
  const code = iban.replace(/^IR/, '').slice(2, 5);
  const bank = ibanBanks[code];
  return {
    name: table === 'FA' ? bank?.fa : (namesInTransfers[code] ?? bank?.en),
    logo: getBankInfo(iban).image,
  };
}
