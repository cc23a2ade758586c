/** `family` is what the bank keeps with an order. */
export const giftCardPenTable = [
  { id: 0, name: 'ایران نستعلیق', family: 'IranNastaliq' },
  { id: 1, name: 'نازنین', family: 'Far.Nazanin' },
  { id: 2, name: 'ایران سنس', family: 'IRANSans' },
  { id: 3, name: 'میترا', family: 'Far.Mitra' },
];

type Face = {
  name: string;
  /** Evens out how large the faces look at one size. */
  scale: number;
  /** Stands between Latin words where the face's own blank is made for Persian ones, and next to nothing. */
  latinBlank?: string;
  file: () => number;
};

const faces: Record<string, Face> = {
  IranNastaliq: {
    name: 'NotoNastaliqUrdu',
    scale: 0.95,
    latinBlank: '\u2004',
    file: () => require('@expo-google-fonts/noto-nastaliq-urdu/700Bold/NotoNastaliqUrdu_700Bold.ttf'),
  },
  'Far.Nazanin': {
    name: 'NotoNaskhArabic',
    scale: 1.1,
    file: () => require('@expo-google-fonts/noto-naskh-arabic/700Bold/NotoNaskhArabic_700Bold.ttf'),
  },
  'Far.Mitra': {
    name: 'MarkaziText',
    scale: 1.35,
    file: () => require('@expo-google-fonts/markazi-text/700Bold/MarkaziText_700Bold.ttf'),
  },
};

/** The free face that stands for a family. All others are written in the app's own. */
export const faceOf = (family = '') => (Object.hasOwn(faces, family) ? faces[family] : undefined);
