import { type ImageStyle, PixelRatio, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { os } from '@/platform/os';

/** The older palette. Misspelt names are the ones in use everywhere. */
export const colors = {
  ionColorLightContrast: '#000000',
  grayText: '#333',
  grayHeader: '#464a5e',
  grayDarker: '#555555',
  grayDark: '#9e9e9e',
  gray: '#d2d2d2',
  grayDarkReceipt: '#dbdbdb',
  grayLightReceipt: '#eee',
  white: '#fff',
  black: '#000',
  grayBorder: '#ddd',
  grayLight: '#dfdfdf',
  grayGradientLight: '#f3f3f3',
  grayWorkflow: '#eeedfd',
  grayDarkIcon: '#7a7a7a',
  grayLightBorder: '#e4e4e4',
  grayLightXBackgrounf: '#E8E8E8',
  grayDarkText: '#1d1c1d',
  grayDarkBorder: '#414141',
  grayZambezi: '#585858',
  grayTaupe: '#898889',
  grayApproxSnow: '#fbfbfb',
  grayDarkBackground: '#5c5c78',
  grayLightBrachItem: '#f4f4f4',
  grayNero: '#212121',
  blackRussion: '#5c5c7836',
  pureBlackRussion: '#5c5c78',
  grayGainsboro: '#D8D8D8',
  silver: '#c5c5c5',
  orangeTheme: '#ec6b06',
  orangeWorkflow: '#efa135',
  darkOrange: '#856404',
  darkOrangeBorder: '#ffeeba',
  orangeLight: '#e6d3a8',
  orangeScanCard: '#f2aa6f',
  orageNew: '#F98645',
  orangeFaded: '#f9864536',
  orangeDisabled: '#f9864561',
  orangeNewLight: '#fae2d4',
  amberYellowLight: '#fbc06b36',
  moderateOrange: '#bf8659',
  hotCurryOrange: '#80571D',
  lightNewOrange: '#FAE6C9',
  lightXNewOrange: '#FBEFDD',
  brownOrange: '#9D8A6D',
  blue: '#007bc3',
  blueText: '#0c5460',
  blueBorder: '#bee5eb',
  blueBackground: '#d1ecf1',
  blueDark: '#063f60',
  blueDarker: '#102F4D',
  blueDarkText: '#3b80c0',
  blueQuartz: '#dcdbfb',
  blueMalibu: '#6FB9FF',
  lightBlueMalibu: '#6FB9FF36',
  kimberlyBlue: '#6C6C8C',
  redLighter: '#F3D9D9',
  red: '#f00',
  redLight: '#fa7970',
  redError: '#f73a3a',
  veryDarkRed: '#6B2621',
  dangerBackground: '#f5e5e7',
  dangerBorder: '#9c444d',
  redBackground: 'rgba(250, 121, 112, 0.21)',
  redLabel: '#CA4C4C',
  green: '#058f00',
  greenReceiptText: '#305625',
  greenReceipt: '#a6d07d',
  greenJade: '#00B279',
  greenMonteCarlo: '#7ED0AF',
  darkText: '#000000de',
  extraLight: '#00000099',
  extraXLight: '#00000061',
  disabledText: '#00000036',
  warning: '#fff3cd',
} as const;

export const themeColors = {
  primaryColor: '#EEF3FA',
  secondaryColor: '#EC6B06',
  background: '#EEEEEE',
  darkBlue: '#464A5E',
  lightBlue: '#007BC3',
  black: '#000000',
  white: '#FFFFFF',
  veryDarkGray: '#444444',
  disable: '#707070',
  red: '#FF0000',
} as const;

/** Sizes keep to the pixel grid; Android draws every text two points smaller than the others. */
export const normalize = (size: number) =>
  Math.round(PixelRatio.roundToNearestPixel(size)) - (os === 'android' ? 2 : 0);

export const fonts = {
  veryVerySmallFont: normalize(8),
  verySmallFont: normalize(10),
  xSmallFont: normalize(11),
  smallFont: normalize(12),
  mediumFont: normalize(14),
  largFont: normalize(16),
  larggFont: normalize(18),
  xlargFont: normalize(20),
  xxlargFont: normalize(23),
  xxxlargFont: normalize(26),
  veryLargFont: normalize(28),
  ultraLarge: normalize(30),
  xUltraLarge: normalize(33),
  xxUltraLarge: normalize(38),
  xxxUltraLarge: normalize(46),
  primaryFontFamily: 'IRANSansXFaNum',
  secondaryFontFamily: 'IRANSans',
  weightThin: 'Thin',
  weightUltraLight: 'UltraLight',
  weightLight: 'Light',
  weightMedium: 'Medium',
  weightBlack: 'Black',
  weightExtraBold: 'ExtraBold',
  weightDemiBold: 'DemiBold',
  weightBold: 'Bold',
} as const;

const numericWeights: Record<string, TextStyle['fontWeight']> = {
  Black: '900',
  Bold: '700',
  Medium: '400',
  Light: '300',
  UltraLight: '100',
};

/**
 * The face of a family and a weight, to be merged into a text style. `Text` turns what it names into
 * the face that the app ships for the language in force.
 */
export const fontMaker = (family: string, weight: string): Pick<TextStyle, 'fontFamily' | 'fontWeight'> => {
  if (os !== 'android')
    return weight in numericWeights
      ? { fontFamily: family, fontWeight: numericWeights[weight] }
      : { fontFamily: family };
  if (family !== 'IRANSans') return { fontFamily: `${family}-${weight}` };
  return { fontFamily: weight === 'Medium' ? family : `${family}_${weight}` };
};

/** From a style sheet, so that a browser works the shadow out once and not at each drawing. */
export const { cardShadowStyle } = StyleSheet.create({
  cardShadowStyle: {
    elevation: 1,
    shadowColor: 'black',
    shadowOpacity: 0.3,
    shadowRadius: 1.5,
    shadowOffset: { width: 1, height: 1 },
  },
});

type Sheet = StyleSheet.NamedStyles<Record<string, ViewStyle | TextStyle | ImageStyle>>;
/** Style entries by the id of the style sheet they are meant for. */
export type Theme = Record<string, Sheet>;

/** A widget's `styleConstructor`: its own entries, of which a theme may replace any by name, whole. */
export const themed = <Styles extends Sheet>(id: string, defaults: Styles & Sheet) => {
  const plain: Styles = StyleSheet.create(defaults);
  return (theme?: Theme): Styles => (theme?.[id] ? { ...plain, ...theme[id] } : plain);
};
