import type { PictureName } from '@/commons/ui/Picture';

/**
 * The marks of the banks, with the colour of a bank's name on the picture of its card. Where there is no
 * colour, there is no such picture.
 */
const cardTextColors = {
  Ansar: '#c63a3b',
  Ayandeh: '#4e2a18',
  City: '#dc1f26',
  Dey: '#028a9f',
  'Eghtesad Novin': '#702773',
  'Gardesh gari': '#b21f24',
  Ghavamin: '#b11116',
  'Hekmat Iranian': '#065baa',
  'Iran Central Bank': undefined,
  'Iran Post Bank': '#ffffff',
  'Iran Venezuela': '#232176',
  Iranzamin: '#592f92',
  Karafarin: '#000000',
  Keshavarzi: '#007d00',
  Khavarmiane: undefined,
  Mehr: '#ffffff',
  'Mehr Eghtesad': undefined,
  Mellat: '#000000',
  Melli: '#ffffff',
  'Moasese Etebari Kosar': '#fef303',
  'Moasese Etebari Melal': undefined,
  'Moasese Etebari Noor': undefined,
  "Moasese Etebari Tose'e": '#ffffff',
  Olvana: '#000',
  Parsian: '#ffffff',
  Pasargad: '#ffd400',
  'Refah Kargaran': '#094c7e',
  Resalat: '#019baf',
  Saderat: '#ffffff',
  Saman: '#0070b8',
  'Sanat va Madan': '#ffffff',
  Sarmayeh: '#204c6a',
  Sepah: '#ffffff',
  Sina: '#184c9c',
  Tejarat: '#2d438d',
  "Tose'e Saderat": '#ffffff',
  "Tose'e Taavon": '#00b1ac',
  unknown_bank: undefined,
} satisfies Partial<Record<PictureName, string>>;

export type BankMark = keyof typeof cardTextColors;

/** Other English names of banks that have a mark. */
const aliases: Record<string, BankMark | undefined> = {
  Shahr: 'City',
  'Middle East': 'Khavarmiane',
  'Middle east': 'Khavarmiane',
  'Qarzolhasane Resalat': 'Resalat',
  'Gharz ol hasane Resalat': 'Resalat',
};

const hasMark = (name: string): name is BankMark => Object.hasOwn(cardTextColors, name);

/** Like the other three it takes a bank's English name. */
export const getImage = (name = ''): BankMark => aliases[name] ?? (hasMark(name) ? name : 'unknown_bank');

/** The bank whose card picture is to be drawn; "unknown_bank" for a bank without one. */
export const getBackgroundImage = (name = ''): BankMark => {
  const mark = getImage(name);
  return cardTextColors[mark] ? mark : 'unknown_bank';
};

export const getBankNameTextColor = (name?: string) => cardTextColors[getImage(name)] ?? '#000000';

export const getCardNumberTextColor = (name?: string) => (name === 'Pasargad' ? '#ffffff' : '#000000');
