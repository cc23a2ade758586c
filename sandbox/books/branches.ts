/*
 * Holds a fixed table of branches, cash machines and kiosks and turns it into answers in the
 * language asked for. Each entry carries its texts in both languages and points to a shared city,
 * which supplies the city's name and area code. House number, postal code and telephones are not
 * stored but computed from the entry's place in the table, its code and its city. A code alone
 * doesn't identify an entry, since a cash machine can share that of a branch; `isBranchCode`
 * therefore looks at the type as well.
 */
import type { BankBranch } from '@/api/answers/branches';
import type { Language, Text } from '../subject';

/**
 * The names by language come from `Text`, so a city can be indexed with the language directly; the
 * area code is kept without a leading zero.
 */
type City = Text & { areaCode: string };

const city = (fa: string, en: string, areaCode: string): City => ({ fa, en, areaCode });

/**
 * One object serves all places of the city, so a change to its area code alters the postal code
 * and `branchCitycode` of each of them.
 */
const tehran = city('تهران', 'Tehran', '21');
const karaj = city('کرج', 'Karaj', '26');
const isfahan = city('اصفهان', 'Isfahan', '31');
const shiraz = city('شیراز', 'Shiraz', '71');
const mashhad = city('مشهد', 'Mashhad', '51');
const tabriz = city('تبریز', 'Tabriz', '41');
const rasht = city('رشت', 'Rasht', '13');

/**
 * These numbers go out unchanged as the `type` of an answer, so renumbering them changes what the
 * app receives. `BRANCH` also decides who gets telephones and which codes `isBranchCode` accepts.
 */
const [BRANCH, CASH_MACHINE, KIOSK] = [1, 2, 3];

/** Code, type, city, name and street in Persian, name and street in English, position. */
const places: [string, number, City, string, string, string, string, number?, number?][] = [
  ['1001', BRANCH, tehran, 'مرکزی', 'خیابان فردوسی', 'Central', 'Ferdowsi St', 35.6945, 51.4195],
  ['1002', BRANCH, tehran, 'ونک', 'خیابان ملاصدرا', 'Vanak', 'Mollasadra St', 35.7575, 51.4063],
  ['1003', BRANCH, tehran, 'بازار', 'خیابان پانزده خرداد', 'Bazaar', 'Panzdah Khordad St', 35.6772, 51.4213],
  ['1004', BRANCH, tehran, 'تجریش', 'خیابان شهرداری', 'Tajrish', 'Shahrdari St', 35.8056, 51.4313],
  ['1005', BRANCH, tehran, 'انقلاب', 'خیابان کارگر شمالی', 'Enghelab', 'North Kargar St', 35.7032, 51.3909],
  ['1006', BRANCH, tehran, 'بهارستان', 'خیابان جمهوری', 'Baharestan', 'Jomhouri St', 35.6921, 51.4311],
  ['1007', BRANCH, tehran, 'هفت تیر', 'خیابان کریم‌خان', 'Haft-e Tir', 'Karimkhan St', 35.7157, 51.4245],
  ['1008', BRANCH, tehran, 'صادقیه', 'بلوار فردوس', 'Sadeghieh', 'Ferdows Blvd', 35.7226, 51.3301],
  ['1009', BRANCH, tehran, 'نارمک', 'خیابان آیت', 'Narmak', 'Ayat St', 35.7302, 51.4941],
  ['1010', BRANCH, tehran, 'سعادت‌آباد', 'بلوار دریا', 'Saadat Abad', 'Darya Blvd', 35.7706, 51.3725],
  ['1011', BRANCH, tehran, 'پاسداران', 'خیابان پاسداران', 'Pasdaran', 'Pasdaran St', 35.7721, 51.4632],
  ['1012', BRANCH, tehran, 'فرودگاه', 'پایانه دوم مهرآباد', 'Airport', 'Mehrabad Terminal Two'],
  ['2001', BRANCH, karaj, 'مرکزی کرج', 'بلوار طالقانی', 'Karaj Central', 'Taleghani Blvd', 35.8272, 50.9921],
  ['2002', BRANCH, karaj, 'گوهردشت', 'بلوار رستاخیز', 'Gohardasht', 'Rastakhiz Blvd', 35.8601, 50.9662],
  ['3001', BRANCH, isfahan, 'چهارباغ', 'خیابان چهارباغ', 'Chaharbagh', 'Chaharbagh St', 32.6521, 51.6682],
  ['3002', BRANCH, isfahan, 'نقش جهان', 'خیابان سپه', 'Naghsh-e Jahan', 'Sepah St', 32.6583, 51.6741],
  ['3003', BRANCH, isfahan, 'جلفا', 'خیابان نظر', 'Jolfa', 'Nazar St', 32.6362, 51.6571],
  ['4001', BRANCH, shiraz, 'زند', 'بلوار زند', 'Zand', 'Zand Blvd', 29.6211, 52.5362],
  ['4002', BRANCH, shiraz, 'حافظیه', 'خیابان حافظ', 'Hafezieh', 'Hafez St', 29.6251, 52.5571],
  ['4003', BRANCH, shiraz, 'ارم', 'خیابان ارم', 'Eram', 'Eram St', 29.6352, 52.5261],
  ['5001', BRANCH, mashhad, 'احمدآباد', 'خیابان احمدآباد', 'Ahmadabad', 'Ahmadabad St', 36.2991, 59.5762],
  ['5002', BRANCH, mashhad, 'سجاد', 'بلوار سجاد', 'Sajjad', 'Sajjad Blvd', 36.3182, 59.5531],
  ['5003', BRANCH, mashhad, 'کوهسنگی', 'خیابان کوهسنگی', 'Kuhsangi', 'Kuhsangi St', 36.2872, 59.5721],
  ['6001', BRANCH, tabriz, 'بازار تبریز', 'خیابان دارایی', 'Tabriz Bazaar', 'Daraei St', 38.0801, 46.2942],
  ['6002', BRANCH, tabriz, 'آبرسان', 'خیابان آزادی', 'Abresan', 'Azadi St', 38.0641, 46.3232],
  ['7001', BRANCH, rasht, 'گلسار', 'بلوار گیلان', 'Golsar', 'Gilan Blvd', 37.3042, 49.5831],
  // It has the code of the branch that fills it.
  ['1002', CASH_MACHINE, tehran, 'خودپرداز ونک', 'میدان ونک', 'Vanak ATM', 'Vanak Sq', 35.7578, 51.4099],
  [
    '8001',
    CASH_MACHINE,
    tehran,
    'خودپرداز پارک شهر',
    'خیابان بهشت',
    'City Park ATM',
    'Behesht St',
    35.6812,
    51.4141,
  ],
  [
    '8002',
    CASH_MACHINE,
    tehran,
    'خودپرداز راه‌آهن',
    'میدان راه‌آهن',
    'Railway ATM',
    'Rah Ahan Sq',
    35.6591,
    51.3982,
  ],
  [
    '8003',
    CASH_MACHINE,
    tehran,
    'خودپرداز لاله‌زار',
    'خیابان لاله‌زار',
    'Lalehzar ATM',
    'Lalehzar St',
    35.6972,
    51.4232,
  ],
  [
    '8004',
    CASH_MACHINE,
    karaj,
    'خودپرداز عظیمیه',
    'میدان مهران',
    'Azimieh ATM',
    'Mehran Sq',
    35.8381,
    51.0102,
  ],
  ['8005', CASH_MACHINE, isfahan, 'خودپرداز خواجو', 'میدان خواجو', 'Khaju ATM', 'Khaju Sq', 32.6391, 51.6832],
  [
    '8006',
    CASH_MACHINE,
    shiraz,
    'خودپرداز سعدیه',
    'بلوار بوستان',
    'Saadieh ATM',
    'Bustan Blvd',
    29.6221,
    52.5812,
  ],
  [
    '8007',
    CASH_MACHINE,
    mashhad,
    'خودپرداز پارک ملت',
    'میدان آزادی',
    'Mellat Park ATM',
    'Azadi Sq',
    36.3152,
    59.5401,
  ],
  [
    '9001',
    KIOSK,
    tehran,
    'کیوسک تئاتر شهر',
    'چهارراه ولیعصر',
    'City Theatre Kiosk',
    'Valiasr St',
    35.7002,
    51.4061,
  ],
  [
    '9002',
    KIOSK,
    tehran,
    'کیوسک دروازه دولت',
    'خیابان سعدی',
    'Darvazeh Dowlat Kiosk',
    'Saadi St',
    35.7011,
    51.4252,
  ],
  ['9003', KIOSK, tabriz, 'کیوسک ائل‌گلی', 'بلوار ائل‌گلی', 'El Goli Kiosk', 'El Goli Blvd', 38.0262, 46.3641],
  [
    '9004',
    KIOSK,
    rasht,
    'کیوسک شهرداری',
    'میدان شهرداری',
    'Town Hall Kiosk',
    'Shahrdari Sq',
    37.2791,
    49.5842,
  ],
];

/** The bank's branches, cash machines and kiosks. Numbers of houses and telephones are made up. */
export const branchesIn = (lang: Language): BankBranch[] =>
  places.map(([code, type, city, nameFa, streetFa, nameEn, streetEn, latitude, longitude], index) => {
    // The number follows from the place in the table: the first entry gets 12, the second 19, and
    // the cash machine at index 26 gets 12 + 7 * 26 = 194. An entry put in the middle shifts the
    // numbers of all that come after it, while one added at the end leaves the others as they are.
    const house = 12 + 7 * index;
    // The postal code joins area code, a fixed middle part and the entry's code: 21, 1357 and 1001
    // give 2113571001. With two-digit area codes and four-digit codes it has ten digits. Cash
    // machines and kiosks get empty telephones, and an entry without a position, such as 1012,
    // gets empty strings in place of coordinates.
    return {
      type,
      branchCode: code,
      branchName: lang === 'fa' ? nameFa : nameEn,
      branchCity: city[lang],
      address:
        lang === 'fa' ? `${city.fa}، ${streetFa}، پلاک ${house}` : `No. ${house}, ${streetEn}, ${city.en}`,
      postalCode: `${city.areaCode}1357${code}`,
      branchCitycode: city.areaCode,
      branchOfficerPhone: type === BRANCH ? `0001${code}` : '',
      bankingServicesPhone: type === BRANCH ? `0002${code}` : '',
      latitude: latitude ?? '',
      longitude: longitude ?? '',
    };
  });

/** Cards and cheque books are handed out at branches only. */
export const isBranchCode = (wanted: string) =>
  places.some(([code, type]) => code === wanted && type === BRANCH);
