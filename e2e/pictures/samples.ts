/*
 * Holds sample data for the pictures and types fitting text into the fields that are still empty.
 * A field is known by its aria label, which is held against an ordered list of patterns. This runs
 * before each picture, after the steps that lead to it, so it must leave alone what those steps
 * have typed.
 */
import type { Page } from 'playwright-core';
import { OTHER_CARD, OWN_CARD } from '../counter';

export const ACCOUNT = '1234567890';
export const TAG = '1000000000011';
export const OTHER_TAG = '1000000000061';
export const amount = '1250000';
export const mobileNumber = '09120000001';
export const account = { id: 101, number: ACCOUNT, passwordType: 3 };
export const selectedCard = { id: 201, number: OWN_CARD };
export const cardInfo = { pan: OWN_CARD };
export const bill = { billId: '7721263140111', paymentId: '125040120' };
export const charge = {
  type: 'topUp',
  selectedOperator: { key: 'Mci', name: 'همراه اول' },
  selectedCard,
  mobileNumber,
  amount: '50000',
  cardInfo,
};
/**
 * The figures agree with each other: 36 instalments of 1250000 make 45000000, and the 24 left
 * after 12 paid make 30000000. The account number is also the end of the IBAN. Change them
 * together.
 */
export const loan = {
  accountType: 0,
  accountTypeTitle: 'وام ازدواج',
  firstLoanDate: '1404/10/04',
  nextLoanDate: '1405/10/04',
  ibanNumber: 'IR470990000000007700066210',
  amount,
  totalAmount: '45000000',
  totalRemain: '30000000',
  allLoanCount: '36',
  payLoanCount: '12',
  defTotal: '0',
  accountNumber: '7700066210',
  cardNumber: '9900117066210372',
  firstName: 'مریم',
  familyName: 'رضایی',
};

/** What is typed into a field, by its label; the first that fits counts. */
const typed: [label: RegExp, text: string][] = [
  [/جستجو|search|،|,/i, ''],
  [/رمز|کلمه عبور|pass|pin\b|pin2/i, '123456'],
  [/cvv2/i, '123'],
  [/^(روز|ماه|سال|Month|Year)$/, '12'],
  [/مبلغ|amount/i, '500000'],
  [/همراه|موبایل|mobile|phone/i, mobileNumber],
  [/کد ?ملی|national (code|id)/i, '1234567891'],
  [/کد پیگیری/, '700007'],
  [/شماره نامه|letter number/i, '140512'],
  [/^(کارت اولوانا|Olvana card)$/, OWN_CARD],
  [/پستی|postal/i, '1465873921'],
  [/ایمیل|الکترونیک|email/i, 'sara@example.com'],
  [/شبا|iban/i, '820540102680020817909002'],
  [/شناسه قبض|bill id/i, bill.billId],
  [/شناسه پرداخت|payment id/i, bill.paymentId],
  [/^(شماره )?کارت$|^card( number)?$/i, OTHER_CARD],
  [/^شماره (حساب|سپرده)$|^account number$/i, '3070715592'],
  [/برچسب|تگ|\bETC\b/, OTHER_TAG],
  [/نام کاربری|username/i, 'demo'],
  [/خانوادگی|last name/i, 'نوری'],
  [/^نام|name$/i, 'سارا'],
  [/شرح|توضیح|عنوان|description|title/i, 'اجاره خانه'],
];

/** Types into the fields that a way has left empty. */
export async function fillForm(page: Page) {
  // With sheets open, only the last one is filled, and the page behind it is left as it is.
  const front = (await page.locator('[aria-modal]').count()) ? page.locator('[aria-modal]').last() : page;
  for (const field of await front.getByRole('textbox').elementHandles()) {
    // An empty label stands for "leave this one alone", as no pattern fits it. A field that holds
    // only "IR" still counts as empty, whereas one that holds "500" is skipped.
    const label = await field.evaluate((input: HTMLInputElement) =>
      /^(IR)?$/.test(input.value) && !input.readOnly && !input.disabled ? (input.ariaLabel ?? '') : '',
    );
    // The order of the patterns decides: "Last name" fits both the last name's pattern and the
    // later one for any label ending in "name", and the earlier wins. A search field finds an
    // empty text, which the next line treats like no match, so nothing is typed into it.
    const [, text] = typed.find(([fits]) => fits.test(label)) ?? [];
    if (text && (await field.isVisible())) await field.fill(text);
  }
  // Takes the focus off the last field, so that the picture does not show it as being typed into.
  await page.evaluate(() => document.querySelector<HTMLElement>('input:focus, textarea:focus')?.blur());
}
