/**
 * Builds the agreement as one finished HTML page, put together once when the module loads. The
 * clauses are plain strings that the template wraps in paragraphs without escaping, so a < or & in
 * a clause would be read as markup. Each clause carries its own number, so adding or moving one
 * means renumbering the others by hand. The ceiling of 50 million rials in the third is fixed
 * text, while the payment form takes its bounds from the route.
 */
const paragraphs = [
  '۱- اطلاعات هویتی و مدارکی که ارائه می‌کنم صحیح و کامل است.',
  '۲- کد پستی و شماره تلفن همراه اعلام‌شده متعلق به اینجانب است و هر اطلاعیه‌ای که به آن‌ها ارسال شود، ابلاغ‌شده به شمار می‌آید.',
  '۳- با هر کد ملی تنها یک بار و حداکثر تا سقف ۵۰ میلیون ریال پذیره‌نویسی می‌کنم.',
  '۴- مسئولیت درج صحیح کد ملی بر عهده اینجانب است.',
  '۵- می‌پذیرم که واحدهای سرمایه‌گذاری متعلق به شخص حقیقی‌ای است که پذیره‌نویسی با کد ملی او انجام شده است.',
  '۶- می‌پذیرم که هر گونه استرداد وجه، اعم از اضافه‌پرداخت و مازاد تخصیص به نسبت، تنها به شماره شبای پرداخت‌کننده واریز شود.',
  '۷- آگاهم که بانک تنها عامل پذیره‌نویسی است و پس از پرداخت وجه هیچ ادعایی علیه بانک نخواهم داشت.',
  '۸- آگاهم که واحدهای سرمایه‌گذاری تا یک ماه پس از پایان پذیره‌نویسی قابل خرید و فروش نیست و پس از آن نیز معامله آن‌ها تنها با کد بورسی و طبق مقررات سپرده‌گذاری مرکزی اوراق بهادار ممکن است.',
];

/** What a subscriber agrees to. It binds in Persian, and is shown so in both languages. */
export const agr = `<!DOCTYPE HTML PUBLIC "-//W3C//DTD HTML 4.01//EN" "http://www.w3.org/TR/html4/strict.dtd">
<html lang="fa">
<head>
<meta http-equiv="Content-Type" content="text/html; charset=UTF-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>قوانین پذیره‌نویسی</title>
</head>
<body style="margin: 16px; font: 14px/1.9 sans-serif; color: #333">
<div dir="rtl" style="text-align: right">
<p style="text-align: center"><b>«تعهدنامه»</b></p>
${paragraphs.map((text) => `<p>${text}</p>`).join('\n')}
</div>
</body>
</html>`;
