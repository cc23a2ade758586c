/*
 * Turns the bank's error codes into messages in the app's language. Two lists group codes under an
 * English and a Persian text: those in `explained` show as written, while those in `kinds` get the
 * code itself put in front. When the module loads, both are flattened into one sorted table with a
 * row for each code. `findErrorText` searches that table and picks the language at the time of the
 * call; `getErrorMsg` goes through it with the number at the start of a code. The search stops at
 * the first match, so a code should stand in one group only.
 */
import { resourcesI18n } from '@/i18n';

/**
 * The order matters: both texts are plain strings, so the compiler would not notice English and
 * Persian swapped. Codes that share a meaning share an entry, and each becomes a row of its own:
 * [107, 205, 207] gives three rows with the same text, and [581, 582] gives "Error Code 581, The
 * password was not accepted." and the same with 582. A code with letters needs an entry for each
 * spelling, as with ib9 and IB9, because the search minds case. Such codes count as 0 in the sort
 * and so come before 100.
 */
type Texts = [codes: (number | string)[], english: string, persian: string];

/** The bank's own texts keep their Arabic letters: they are shown as it writes them. */
const explained: Texts[] = [
  [
    ['ib9', 'IB9'],
    'Transaction can not be done due to withdraw rule',
    'با توجه به قاعده برداشت امکان انجام تراکنش وجود ندارد',
  ],
  [[100, 200], 'Transaction Rejected.', 'تراکنش شما رد شد.'],
  [[101, 201], 'The card has expired.', 'تاریخ انقضای کارت گذشته است.'],
  [[102, 202], 'The transaction was declined as suspicious.', 'تراکنش مشکوک تشخیص داده شد و انجام نشد.'],
  [[104, 204], 'The card is restricted.', 'استفاده از کارت محدود شده است.'],
  [[106, 206], 'Reached maximum pin incorrect', 'ورود رمز اشتباه بيش از حد مجاز'],
  [
    [107, 205, 207],
    'Please contact the bank that issued the card.',
    'لطفا با بانک صادرکننده کارت تماس بگیرید.',
  ],
  [
    [108],
    'The card has special conditions. Please contact the bank that issued it.',
    'کارت شرایط ویژه دارد. لطفا با بانک صادرکننده آن تماس بگیرید.',
  ],
  [[109], 'The merchant is invalid.', 'پذیرنده نامعتبر است.'],
  [[110], 'The amount is invalid.', 'مبلغ نامعتبر است.'],
  [[111], 'The card number is invalid.', 'شماره کارت نامعتبر است.'],
  [[112], 'Please enter the PIN.', 'وارد کردن رمز الزامی است.'],
  [[113], 'The fee is not acceptable.', 'کارمزد قابل قبول نیست.'],
  [[114], 'There is no account of the requested type.', 'حسابی از نوع درخواستی وجود ندارد.'],
  [[115, 301], 'The requested service is not supported.', 'خدمت درخواستی پشتیبانی نمی‌شود.'],
  [[116], 'Insufficient Amount', 'موجودي کافي نيست'],
  [[117], 'The PIN is incorrect.', 'رمز نادرست است.'],
  [[118], 'The card was not found.', 'اطلاعاتی از این کارت ثبت نشده است.'],
  [
    [119],
    'This transaction is not allowed for the cardholder.',
    'دارنده کارت مجاز به انجام این تراکنش نیست.',
  ],
  [[120], 'This terminal does not allow the transaction.', 'انجام این تراکنش در این پایانه مجاز نیست.'],
  [[121], 'The amount exceeds the withdrawal limit.', 'مبلغ بیش از سقف مجاز برداشت است.'],
  [[122], 'The transaction was declined for security reasons.', 'تراکنش به دلایل امنیتی رد شد.'],
  [[123], 'The number of withdrawals exceeds the limit.', 'تعداد برداشت‌ها بیش از حد مجاز است.'],
  [[125], 'The card is not active yet.', 'کارت هنوز فعال نشده است.'],
  [[126, 128], 'The PIN could not be checked.', 'بررسی رمز ممکن نشد.'],
  [[127], 'The PIN has the wrong number of digits.', 'تعداد ارقام رمز درست نیست.'],
  [[129, 210], 'The card is suspected to be counterfeit.', 'کارت مشکوک به جعل است.'],
  [[208], 'The card has been reported lost.', 'مفقودی این کارت اعلام شده است.'],
  [[209], 'The card has been reported stolen.', 'سرقت این کارت اعلام شده است.'],
  [[302], 'The record was not found.', 'اطلاعات موردنظر یافت نشد.'],
  [[304, 307], 'One of the details entered is invalid.', 'اطلاعات واردشده معتبر نیست.'],
  [
    [305],
    'The record is in use. Please try again later.',
    'اطلاعات در حال استفاده است. لطفا بعدا تلاش نمایید.',
  ],
  [[306], 'The operation was not successful.', 'عملیات ناموفق بود.'],
  [[308], 'The record already exists.', 'اطلاعات تکراری است.'],
  [[500], 'Server error', 'خطای سیستمی'],
  [[521], 'Password is incorrect.', 'رمز عبور نادرست است.'],
  [
    [634],
    'The account is blocked, because the account pin was entered incorrectly for 3 times.',
    'رمز حساب 3 مرتبه متوالي اشتباه وارد شده و حساب به مدت 24 ساعت مسدود خواهد گرديد.',
  ],
  [
    [659],
    'Incorrect password, user cannot try any more.',
    'رمز عبور نادرست است و امکان تلاش دوباره وجود ندارد.',
  ],
  [[660], 'Incorrect password, last chance', 'رمز عبور نادرست است. تنها یک فرصت دیگر دارید.'],
  [
    [663],
    'Username or password is incorrect. Please try again.',
    'نام کاربری یا کلمه عبور صحیح نمی باشد. لطفا مجدداً تلاش نمایید',
  ],
  [
    [690],
    'For doing this transaction, you have to enter one time password.',
    'براي انجام اين تراکنش بايد رمز يکبار مصرف وارد کنيد.',
  ],
  [
    [691],
    'For doing this transaction, you have to enter normal password.',
    'براي انجام اين تراکنش بايد رمز معمولي وارد کنيد.',
  ],
  [[902, 998], 'Invalid transaction.', 'تراکنش نامجاز'],
  [[903], 'Please enter the transaction again.', 'لطفا اطلاعات تراکنش را دوباره وارد کنید.'],
  [
    [906],
    'The bank is running its end-of-day processing. Please try again later.',
    'بانک در حال انجام عملیات پایان روز است. لطفا بعدا تلاش نمایید.',
  ],
  [[907, 912], 'The bank that issued the card is not available.', 'بانک صادرکننده کارت در دسترس نیست.'],
  [[908], 'The destination of the transaction was not found.', 'مقصد تراکنش یافت نشد.'],
  [[909], 'System malfunction', 'اختلال در سامانه'],
  [[911], 'The bank that issued the card did not answer in time.', 'بانک صادرکننده کارت به موقع پاسخ نداد.'],
  [[913], 'The transaction is a duplicate.', 'تراکنش تکراری است.'],
  [
    [940],
    'Error Code 940, There is no record to display.',
    'خطاي 940؛ اطلاعاتي به عنوان نتيجه درخواست يافت نشد.',
  ],
];

/** Of these codes only the kind is known, so their texts name the code, for the bank's own support. */
const kinds: Texts[] = [
  [
    [
      130, 132, 135, 145, 150, 169, 180, 181, 182, 183, 184, 185, 186, 187, 199, 212, 213, 214, 215, 216, 217,
      218, 219, 220, 221, 222, 223,
    ],
    'The transaction was declined for this card.',
    'انجام این تراکنش با این کارت ممکن نیست.',
  ],
  [
    [280, 299, 300, 303, 309, 381, 382, 383, 385, 398],
    'The information could not be retrieved or updated.',
    'دریافت یا به‌روزرسانی اطلاعات ممکن نشد.',
  ],
  [
    [480, 481, 482, 501, 503],
    'The transaction could not be settled. Please check your statement before trying again.',
    'تسویه تراکنش ممکن نشد. لطفا پیش از تلاش دوباره صورتحساب خود را بررسی کنید.',
  ],
  [[581, 582], 'The password was not accepted.', 'رمز پذیرفته نشد.'],
  [
    [
      600, 601, 602, 603, 604, 605, 606, 607, 608, 609, 610, 611, 612, 613, 614, 615, 616, 617, 618, 620, 621,
      622, 623, 624, 625, 626, 627, 628, 629, 630, 632, 633, 635, 636, 640, 642, 643, 644, 650, 651, 652, 653,
      654, 655, 656, 657, 658, 661, 662, 665, 666, 667, 668, 670, 697, 698, 699,
    ],
    'The request was declined. Please check your details or contact the bank.',
    'درخواست شما پذیرفته نشد. لطفا اطلاعات را بررسی کنید یا با بانک تماس بگیرید.',
  ],
  [
    [800, 851, 880, 881, 882, 883, 884, 885, 888, 891, 892, 893, 898],
    'The card network is not available at the moment.',
    'شبکه کارت در حال حاضر در دسترس نیست.',
  ],
  [[899, 992, 993, 994, 995], 'The request could not be processed.', 'پردازش درخواست ممکن نشد.'],
];

/** What the bank's core systems and the card switch mean by their codes, in the order of the codes. */
export const errorCodeTable = [
  ...explained.flatMap(([codes, English, Farsi]) =>
    codes.map((ErrorCode) => ({ ErrorCode, English, Farsi })),
  ),
  ...kinds.flatMap(([codes, english, persian]) =>
    codes.map((ErrorCode) => ({
      ErrorCode,
      English: `Error Code ${ErrorCode}, ${english}`,
      Farsi: `خطای ${ErrorCode}؛ ${persian}`,
    })),
  ),
].sort((one, other) => (Number(one.ErrorCode) || 0) - (Number(other.ErrorCode) || 0));

/** The text for the `errorCode` of an answer, which may be a number or its text; none for an unknown code. */
export function findErrorText(code?: number | string | null) {
  // Both sides are compared as text, so 116 and "116" find the same row, and codes with letters
  // work too. The match is exact: "0116" finds nothing. Null and undefined become the words "null"
  // and "undefined", which no row has, so they need no check of their own. The same goes for
  // `getErrorMsg`: a code that doesn't begin with a number is parsed to NaN, "NaN" matches no row,
  // and the caller gets the code back. For "116 x" the parsing gives 116, and the text for that
  // code is found.
  const row = errorCodeTable.find(({ ErrorCode }) => String(ErrorCode) === String(code));
  // `byLanguage` takes the Persian value first, the reverse of the order in `Texts`. The choice is
  // made at each call, so the table can be built once and still follow a change of language, but a
  // text already handed out stays in its old one. Without a row, `&&` passes on undefined, and the
  // `??` in `getErrorMsg` relies on that to fall back to the code; an empty text here would be
  // shown instead. The digits inside the texts don't go through `toFaDigit`, so 581 stays in ASCII
  // digits in the Persian text as well.
  return row && resourcesI18n.byLanguage(row.Farsi, row.English);
}

/** The same by the number that the code begins with; an unknown code comes back as it is. */
export const getErrorMsg = (code: number | string) =>
  findErrorText(Number.parseInt(String(code), 10)) ?? code;
