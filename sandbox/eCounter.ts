import type { Text } from './subject';

/** What the bank runs as web pages. The app has no icon for the last one. */
export const eCounterServices: { key: string; name: Text; isEnable?: boolean }[] = [
  { key: 'Iban', name: { fa: 'دریافت شبا', en: 'Find an IBAN' } },
  { key: 'PromissoryNote', name: { fa: 'سفته الکترونیک', en: 'Promissory note' } },
  { key: 'CardServicesRenew', name: { fa: 'تمدید کارت', en: 'Renew a card' } },
  { key: 'Installment', name: { fa: 'اقساط', en: 'Instalments' } },
  { key: 'delegatedAccount', name: { fa: 'حساب وکالتی', en: 'Delegated account' }, isEnable: false },
  { key: 'Survey', name: { fa: 'نظرسنجی', en: 'Survey' } },
];

const pages = [
  ...eCounterServices,
  { key: 'password-manager', name: { fa: 'مدیریت رمز', en: 'Password manager' } },
];

/** Stands for a page of the e-counter site; any other path gives its first page. */
export function eCounterPage(path?: string) {
  const { fa, en } = pages.find(({ key }) => key === path)?.name ?? { fa: 'پیشخوان مجازی', en: 'E-counter' };
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${en}</title>
<body style="font: 15px/1.9 system-ui, sans-serif; margin: 24px; color: #333; text-align: center">
  <section lang="fa" dir="rtl"><h3>${fa}</h3><p>در نسخه آزمایشی، این صفحه جای سایت بانک را پر می‌کند.</p></section>
  <section lang="en"><h3>${en}</h3><p>In this demo, a plain page takes the place of the bank's website.</p></section>
</body>`;
}
