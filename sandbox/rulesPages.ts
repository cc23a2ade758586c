/*
 * Builds the bilingual pages of terms once, when the module loads, and keeps them as finished HTML
 * under their paths. Each page carries both languages, Persian first.
 */
import type { Text } from './subject';

/**
 * Title and rules go into the markup as they are, so a "<" or "&" in them has to be written as
 * HTML.
 */
const page = (title: Text, rules: Text[]) => {
  const section = (lang: keyof Text) =>
    `<h3>${title[lang]}</h3><ol>${rules.map((rule) => `<li>${rule[lang]}</li>`).join('')}</ol>`;
  // The `lang` attributes matter beyond reading aloud: `:lang(fa)` matches the first section,
  // whose list gets Persian numerals.
  return `<!doctype html>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title.en}</title>
<style>:lang(fa) ol { list-style: persian }</style>
<body style="font: 15px/1.9 system-ui, sans-serif; margin: 16px; color: #333">
  <section lang="fa" dir="rtl">${section('fa')}</section>
  <section lang="en">${section('en')}</section>
</body>`;
};

/** What an applicant agrees to, by the page's path. */
export const rulesPages = {
  '/openAccount.html': page({ fa: 'شرایط افتتاح حساب', en: 'Terms of opening an account' }, [
    { fa: 'حساب به نام متقاضی افتتاح می‌شود.', en: "The account is opened in the applicant's name." },
    { fa: 'کارمزدها همراه با مبلغ افتتاح دریافت می‌شود.', en: 'The fees are paid with the first deposit.' },
    { fa: 'کارت در شعبه افتتاح‌کننده تحویل می‌شود.', en: 'The card is handed out at the opening branch.' },
  ]),
  '/checkIdentity.html': page({ fa: 'شرایط احراز هویت', en: 'Terms of the identity check' }, [
    { fa: 'تصویر شما با کارت ملی مقایسه می‌شود.', en: 'Your face is compared with your national card.' },
    { fa: 'شماره همراه باید به نام شما باشد.', en: 'The mobile number must be your own.' },
  ]),
};
