/*
 * Draws a gift card at any width, with the picture at the back, number, amount and title in the
 * middle, and CVV2 and expiry at the foot. All text sizes derive from one unit, the ratio of the
 * actual width to the width of the drawing. A part without a value is left out, so a preview can
 * pass just a picture and a title.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { addCardSpaceSeparator, asText, toFaDigit } from '@/bank/digits';
import { isolate } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { PenText } from './PenText';

export type CardProps = {
  /** The address of the frame's picture. */
  background?: string;
  pan?: string;
  /** A whole text: "500,000 Rial Gift Card". */
  amount?: string;
  title?: string;
  /** Colour and pen of the title. */
  colorDesc?: string;
  font?: string;
  cvv2?: string;
  /**
   * Stands in red below the CVV2 and does not replace it; it also shows when there is no CVV2 at
   * all.
   */
  cvv2Err?: string;
  /** YYMM */
  expDate?: string;
  dateErr?: string;
  /** The height and all that is written follow it. */
  width?: number;
  /**
   * Applied last, so it can override the computed width and height, but the text sizes go on
   * following the width prop.
   */
  style?: StyleProp<ViewStyle>;
};

/** The sizes below are those on a card of this width. */
const DRAWN_AT = 340;
/** Beyond so many letters a title gets smaller, to stay on its line. */
const LETTERS_AT_FULL_SIZE = 21;

/** A gift card as its recipient will see it. */
export function Card(props: CardProps) {
  const { background, pan, amount, title, colorDesc, font, cvv2, cvv2Err, dateErr, style } = props;
  const { t } = useTranslation();
  const screenWidth = useScreenWidth();
  // Without a width from the caller, 48 of the screen's width stay free: a screen of 388 gives a
  // card of 340 and a unit of 1.
  const width = props.width ?? screenWidth - 48;
  // At a width of 170 the unit is 0.5, so the number is written at 10 instead of 20. A long title
  // shrinks further: 42 letters give 21 / 42, half of the full size. The blanks put around it are
  // not counted.
  const unit = width / DRAWN_AT;
  const black = { weight: 'Bold', color: colors.black, align: 'center' } as const;
  const small = { ...black, size: 11 * unit };
  const expDate = asText(props.expDate);
  // The text 2809 is split into 28/09 before its digits are converted. Any other length gives
  // false, which leaves the expiry out instead of cutting it in the wrong place.
  const expiry = expDate.length === 4 && toFaDigit(`${expDate.slice(0, 2)}/${expDate.slice(2)}`);

  return (
    <View style={[styles.card, { width, height: (width * 2) / 3 }, style]}>
      {!!background && (
        <Image
          aria-hidden
          source={{ uri: background }}
          resizeMode="stretch"
          style={StyleSheet.absoluteFill}
        />
      )}
      <View style={styles.middle}>
        {!!pan && (
          <Text {...black} size={20 * unit} keepsDigits style={styles.number}>
            {addCardSpaceSeparator(pan)}
          </Text>
        )}
        {!!amount && (
          <Text {...black} size={13 * unit}>
            {amount}
          </Text>
        )}
        {!!title && (
          <PenText
            font={font}
            color={colorDesc}
            size={21 * unit * Math.min(1, LETTERS_AT_FULL_SIZE / title.length)}
            text={`  ${title}  `}
          />
        )}
      </View>
      <Row style={styles.foot}>
        <View style={Boolean(cvv2 || cvv2Err) && styles.box}>
          {!!cvv2 && <Text {...small} keepsDigits>{`CVV2: ${cvv2}`}</Text>}
          {!!cvv2Err && (
            <Text {...small} color={colors.red}>
              {cvv2Err}
            </Text>
          )}
        </View>
        <View style={Boolean(expiry || dateErr) && styles.box}>
          {!!expiry && <Text {...small}>{`${expiryLabel(t('GiftCard.exdate'))}: ${isolate(expiry)}`}</Text>}
          {!!dateErr && (
            <Text {...small} color={colors.red}>
              {dateErr}
            </Text>
          )}
        </View>
      </Row>
    </View>
  );
}

/** The English one is written on two lines. */
export const expiryLabel = (label: string) => label.replace('\n', ' ');

/**
 * Clipping by overflow keeps the picture inside the rounded corners. The middle and the foot are
 * both placed absolutely, so a missing text in one does not move the other.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: colors.lightXNewOrange },
  middle: { position: 'absolute', top: '30%', left: 0, right: 0 },
  number: { writingDirection: 'ltr' },
  foot: { position: 'absolute', bottom: 10, left: 10, right: 10, justifyContent: 'space-between' },
  box: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: 'rgba(205,212,218,0.5)',
  },
});
