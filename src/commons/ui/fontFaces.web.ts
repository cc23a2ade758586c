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
// Lines are as high with the stand-in as with the real face, so that the page doesn't jump when that comes.
const standIns = ['Tahoma', 'Arial', 'Roboto', 'DejaVu Sans'].map((name) => `local("${name}")`);
rules.push(
  `@font-face{font-family:StandIn;src:${standIns};ascent-override:102.5%;descent-override:53.7%;line-gap-override:0%}`,
);
// An empty field is laid out from the left, which would put the end of a Persian hint before its beginning.
rules.push('::placeholder{unicode-bidi:plaintext}');
const style = document.createElement('style');
style.textContent = rules.join('');
document.head.append(style);

export const faceStyle = (face: string) =>
  ({ fontFamily: `${face}, StandIn, sans-serif`, fontWeight: 'normal' }) as const;

/** Nothing to wait for: the rules above do it. */
export async function loadFaces() {}
