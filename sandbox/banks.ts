/*
 * Turns a compact table of banks into the flat list `bankBins`, with one entry for each card
 * prefix. A bank with several prefixes is written once and spread by `flatMap`: the row with
 * '502229' and '639347' becomes two entries with the same names and key. The entries keep the
 * order of the table, and the bank's own prefix comes from `OWN_CARDS`, so it is changed there and
 * not here.
 */
import type { BankBin } from '@/api/answers/settings';
import { OWN_CARDS } from './numbers';

/**
 * Everything after the third text counts as a prefix, so a forgotten name would silently turn the
 * first prefix into a name. A row without prefixes passes the type but adds nothing to the list.
 */
type Row = [key: string, farsiName: string, englishName: string, ...bins: string[]];

/**
 * Keys needn't be unique: `mehr` stands in two rows with different names, so look a bank up by its
 * prefix and not by its key. The prefixes written out here have six digits, and none of them
 * occurs twice; keep it so, or one card would belong to two banks.
 */
const banks: Row[] = [
  ['ToseSaderat', 'بانک توسعه صادرات ایران', "Tose'e Saderat Bank", '207177', '627648'],
  ['pasargad', 'بانک پاسارگاد', 'Pasargad Bank', '502229', '639347'],
  ['city', 'بانک شهر', 'City Bank', '502806', '504706'],
  ['toseTaavon', 'بانک توسعه تعاون', "Tose'e Taavon Bank", '502908'],
  ['dey', 'بانک دی', 'Dey Bank', '502938'],
  ['gardeshgari', 'بانک گردشگری', 'Gardeshgari Bank', '505416'],
  ['iranzamin', 'بانک ایران زمین', 'Iranzamin Bank', '505785'],
  ['sepah', 'بانک سپه', 'Sepah Bank', '589210', '604932'],
  ['refahKargaran', 'بانک رفاه کارگران', 'Refah Kargaran Bank', '589463'],
  ['saderat', 'بانک صادرات', 'Saderat Bank', '603769'],
  ['keshavarzi', 'بانک کشاورزی', 'Keshavarzi Bank', '603770', '639217'],
  ['melli', 'بانک ملی', 'Melli Bank', '603799'],
  ['mehr', 'بانک مهر', 'Mehr Bank', '606373'],
  ['mellat', 'بانک ملت', 'Mellat Bank', '610433'],
  ['saman', 'بانک سامان', 'Saman Bank', '621986'],
  ['parsian', 'بانک پارسیان', 'Parsian Bank', '622106', '627884', '639194'],
  ['tejarat', 'بانک تجارت', 'Tejarat Bank', '627353', '585983'],
  ['ansar', 'بانک انصار', 'Ansar Bank', '627381'],
  ['eghtesadNovin', 'بانک اقتصاد نوین', 'Eghtesad Novin Bank', '627412'],
  ['karafarin', 'بانک کارآفرین', 'Karafarin Bank', '627488'],
  ['iranPost', 'پست بانک ایران', 'Iran Post Bank', '627760'],
  ['sanatVaMadan', 'بانک صنعت و معدن', 'Sanat va Madan Bank', '627961'],
  ['moaseseEtebariTose', 'مؤسسه اعتباری توسعه', "Moasese Etebari Tose'e", '628157'],
  ['ayandeh', 'بانک آینده', 'Ayandeh Bank', '636214'],
  ['iranCentral', 'بانک مرکزی ایران', 'Iran Central Bank', '636795'],
  ['hekmatIranian', 'بانک حکمت ایرانیان', 'Hekmat Iranian Bank', '636949'],
  ['sina', 'بانک سینا', 'Sina Bank', '639346'],
  ['sarmayeh', 'بانک سرمایه', 'Sarmayeh Bank', '639607'],
  ['rafeMoghayerat', 'سامانه رفع مغایرت', 'Rafe Moghayerat System', '936450'],
  ['olvana', 'بانک اولوانا', 'Olvana Bank', OWN_CARDS],
  ['ghavamin', 'بانک قوامین', 'Ghavamin Bank', '639599'],
  ['moaseseEtebariMelal', 'مؤسسه اعتباری ملل', 'Moasese Etebari Melal', '606256'],
  ['moaseseEtebariNoor', 'مؤسسه اعتباری نور', 'Moasese Etebari Noor', '507677'],
  ['moaseseEtebariKosar', 'مؤسسه اعتباری کوثر', 'Moasese Etebari Kosar', '505801'],
  ['middleEast', 'بانک خاور میانه', 'Middle east Bank', '585947'],
  ['iranVenezuela', 'بانک ایران و ونزوئلا', 'Iran Venezuela Bank', '581874'],
  ['mehr', 'بانک مهر اقتصاد', 'Mehr Eghtesad Bank', '639370'],
];

/** Whose cards begin how. */
export const bankBins: BankBin[] = banks.flatMap(([key, farsiName, englishName, ...bins]) =>
  bins.map((bin) => ({ bin, farsiName, englishName, key })),
);
