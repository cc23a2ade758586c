const files = {
  'Vazirmatn-Light': require('vazirmatn/fonts/webfonts/Vazirmatn-Light.woff2'),
  'Vazirmatn-Medium': require('vazirmatn/fonts/webfonts/Vazirmatn-Medium.woff2'),
  'Vazirmatn-SemiBold': require('vazirmatn/fonts/webfonts/Vazirmatn-SemiBold.woff2'),
  'Vazirmatn-Bold': require('vazirmatn/fonts/webfonts/Vazirmatn-Bold.woff2'),
  'Vazirmatn-ExtraBold': require('vazirmatn/fonts/webfonts/Vazirmatn-ExtraBold.woff2'),
  'Vazirmatn-FD-Light': require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Light.woff2'),
  'Vazirmatn-FD-Medium': require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Medium.woff2'),
  'Vazirmatn-FD-SemiBold': require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-SemiBold.woff2'),
  'Vazirmatn-FD-Bold': require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-Bold.woff2'),
  'Vazirmatn-FD-ExtraBold': require('vazirmatn/misc/Farsi-Digits/fonts/webfonts/Vazirmatn-FD-ExtraBold.woff2'),
  MaterialDesignIcons: require('../../../assets/MaterialDesignIcons.ttf'),
};

// The browser fetches a face when the first text asks for it, and shows that text meanwhile.
// An icon has nothing to show before its font is there.
const rules = Object.entries(files).map(([face, file]) => {
  const display = face === 'MaterialDesignIcons' ? 'block' : 'swap';
  return `@font-face{font-family:"${face}";src:url("${file}");font-display:${display}}`;
});
// An empty field is laid out from the left, which would put the end of a Persian hint before its beginning.
rules.push('::placeholder{unicode-bidi:plaintext}');
const style = document.createElement('style');
style.textContent = rules.join('');
document.head.append(style);

export const faceStyle = (face: string) =>
  ({ fontFamily: `${face}, Tahoma, sans-serif`, fontWeight: 'normal' }) as const;
