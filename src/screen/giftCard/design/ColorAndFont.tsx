/*
 * Lets the customer choose the colour and the pen of the card's text over a live preview. Both
 * choices are local state, set from two sheets, and the card is redrawn after each. Confirming
 * copies the body of the earlier steps, adds the colour and the pen's family, and takes the result
 * to the price step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { OverlaySheet } from '@/commons/ktv/OverlaySheet';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { Card } from '../card/Card';
import { PenText } from '../card/PenText';
import { giftCardPenTable } from '../card/pens';
import { useOffer } from '../useOffer';
import type { Step, Worded } from './design';
import { SlidersColorPicker } from './SlidersColorPicker';

/** The third step: how the text is written. */
export default function ColorAndFont({ navigation, route }: PageProps<'giftCardColorAndFont', Step<Worded>>) {
  const { t } = useTranslation();
  const { type, body } = route.params ?? {};
  const { frameOf } = useOffer();
  // Colour and pen both have a value from the start, so the customer can confirm without opening
  // either sheet.
  const [color, setColor] = useState('#063F60');
  // Holds the very object of the table, because the list marks the chosen row by one === pen. A
  // copy with the same fields would leave no row marked.
  const [pen, setPen] = useState(giftCardPenTable[0]);
  // One state serves both sheets, so they cannot be open together; undefined means that neither
  // is.
  const [sheet, setSheet] = useState<'color' | 'pen'>();
  // Stands below the hooks so that their order never changes; without a body there is no frame or
  // text to preview.
  if (!body) return null;

  const close = () => setSheet(undefined);
  // The body is copied, not changed, since it belongs to this page's route params and another
  // choice after coming back starts from it again. The pen travels as its family name, which is
  // also what Card passes on to PenText. A family without an entry among the faces, such as
  // IRANSans, is written in the app's own face.
  const goOn = () =>
    navigation.navigate('giftCardChoosingPrice', { type, body: { ...body, color, font: pen.family } });

  return (
    <StepPage
      title={t('GiftCard.colorAndFont')}
      footer={<KTVButton buttonText={t('main.confirm')} onPress={goOn} />}
    >
      <Card
        background={frameOf(body.giftCardProfileImageId)}
        title={body.giftCardProfileText}
        colorDesc={color}
        font={pen.family}
        style={styles.preview}
      />
      <Row style={styles.options}>
        <Option label={t('GiftCard.colorOption')} onPress={() => setSheet('color')} />
        <Option label={t('GiftCard.penOption')} onPress={() => setSheet('pen')} />
      </Row>

      <OverlaySheet
        isVisible={sheet === 'color'}
        closeModal={close}
        renderRight={() => (
          <Row style={styles.current}>
            <Text size={fonts.smallFont}>{t('GiftCard.currentColor')}</Text>
            <View style={[styles.swatch, { backgroundColor: color }]} />
          </Row>
        )}
      >
        <SlidersColorPicker
          color={color}
          confirm={(chosen) => {
            // The chosen colour reaches the preview and the swatch only here; until the picker
            // confirms, both keep the old one.
            setColor(chosen);
            close();
          }}
        />
      </OverlaySheet>

      <OverlaySheet
        isVisible={sheet === 'pen'}
        closeModal={close}
        renderRight={() => (
          <Row style={styles.current}>
            <Text size={fonts.smallFont}>{t('GiftCard.currentFont')}</Text>
            <PenText font={pen.family} size={14} text={pen.name} />
          </Row>
        )}
      >
        <View style={styles.pens}>
          {giftCardPenTable.map((one) => (
            <Pressable
              key={one.id}
              role="radio"
              aria-checked={one === pen}
              onPress={() => {
                // The preview takes the new pen at once. If the file of its face has not been
                // loaded yet, PenText writes in the app's face and redraws when the file arrives.
                setPen(one);
                close();
              }}
            >
              <Row style={styles.pen}>
                <Picture name="coins" size={18} color={one === pen ? colors.orangeTheme : colors.blue} />
                <PenText
                  font={one.family}
                  size={20}
                  color={one === pen ? colors.orangeTheme : undefined}
                  text={one.name}
                />
              </Row>
            </Pressable>
          ))}
        </View>
      </OverlaySheet>
    </StepPage>
  );
}

/**
 * The flex of 1 makes the two options share their row equally, whatever the lengths of their
 * labels.
 */
const Option = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable onPress={onPress} style={{ flex: 1 }}>
    <Row style={styles.option}>
      <Picture name="color_pallet" size={20} color={colors.orangeTheme} />
      <Text color={colors.blueDark}>{label}</Text>
    </Row>
  </Pressable>
);

/**
 * The swatch needs its fixed width and height, because it is a view without content and would
 * otherwise have no size to show its colour in.
 */
const styles = StyleSheet.create({
  preview: { alignSelf: 'center', marginTop: 8 },
  options: { gap: 12, paddingHorizontal: 8 },
  option: {
    height: 44,
    gap: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.grayDark,
    backgroundColor: colors.white,
  },
  current: { gap: 8 },
  swatch: { width: 40, height: 20, borderRadius: 4 },
  pens: { alignSelf: 'stretch', paddingHorizontal: 28, paddingVertical: 12 },
  pen: { height: 56, gap: 14 },
});
