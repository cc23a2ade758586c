/** The bank's page about the token, which the app shows as its help. */
export const tokenHelp = `<!doctype html>
<html lang="fa" dir="rtl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>راهنمای دالویرا</title>
<body style="font: 15px/1.9 system-ui, sans-serif; margin: 16px; color: #333">
  <h3>دالویرا چیست؟</h3>
  <p>دالویرا رمز یکبار مصرف کارت‌ها و حساب‌های شما را روی همین گوشی و بدون اینترنت می‌سازد.
  سریال و کد فعال‌سازی را از شعبه بگیرید، یا پس از ورود برای کارت خود سریال تازه درخواست کنید.</p>
  <section lang="en" dir="ltr">
    <h3>What is Dalvira?</h3>
    <p>Dalvira makes the one-time codes of your cards and accounts on this phone, even offline.
    Get a serial and an activation code at a branch, or log in and request a new serial for your card.</p>
  </section>
</body>
</html>`;
