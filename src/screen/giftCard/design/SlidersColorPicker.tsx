/*
 * Lets the customer mix a colour with three sliders or start from a suggested one, and returns it
 * as hex when the button is pressed. The state is kept as hue, saturation and lightness, and the
 * sample, the tracks and the returned value are derived from it. Keeping only the hex would lose
 * the hue as soon as a slider reached grey, black or white, since hexToHsl gives hue 0 for those.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RangeSlider } from '@/commons/components/RangeSlider';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { gradient } from '@/commons/ui/gradient';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { type Hsl, hexToHsl, hslToHex } from './hsl';

/**
 * Pressing one replaces all three parts at once. The strings also serve as keys, so they must stay
 * distinct.
 */
const suggested = ['#EC6B06', '#058F00', '#FBB47D', '#1D9CE6', '#063F60'];

/**
 * The literal types let part index an Hsl value. The hue track gets a shade every 360 / 40 = 9
 * degrees, the other two one every 0.05.
 */
const sliders = [
  { part: 'h', name: 'GiftCard.hue', max: 360, step: 1, stops: 40 },
  { part: 's', name: 'GiftCard.saturation', max: 1, step: 0.01, stops: 20 },
  { part: 'l', name: 'GiftCard.lightness', max: 1, step: 0.01, stops: 20 },
] as const;

/** The colours that a slider leads through. The hues stay bright, or a grey would hide them. */
function trackOf(current: Hsl, { part, max, stops }: (typeof sliders)[number]) {
  // The saturation and lightness tracks follow the other two parts: at hue 30 and lightness 0.5,
  // the saturation track runs from mid grey to orange.
  const base = part === 'h' ? { h: 0, s: 1, l: 0.5 } : current;
  // One more shade than stops, so that both ends are included: hue stop 0 is 0, stop 10 is 90 and
  // stop 40 is 360, the same red as 0.
  const shades = Array.from({ length: stops + 1 }, (_, stop) =>
    hslToHex({ ...base, [part]: (max * stop) / stops }),
  );
  return gradient(`linear-gradient(90deg, ${shades.join(', ')})`);
}

/**
 * The color prop only sets the starting point; a later change of it doesn't move the sliders.
 */
export function SlidersColorPicker({ color, confirm }: { color: string; confirm: (color: string) => void }) {
  const { t } = useTranslation();
  // Converted once, on the first render. A text that hex2Rgb can't read starts as black.
  const [current, setCurrent] = useState(() => hexToHsl(color));
  const hex = hslToHex(current);

  // Each slider hides its own track and lies over the gradient. Its update merges one part into
  // the latest state, so the other two are kept.
  return (
    <View style={styles.picker}>
      <View style={[styles.sample, { backgroundColor: hex }]} />
      {sliders.map((slider) => (
        <View key={slider.part}>
          <View style={[styles.track, trackOf(current, slider)]} />
          <RangeSlider
            label={t(slider.name)}
            min={0}
            max={slider.max}
            step={slider.step}
            value={current[slider.part]}
            onValueChange={(value) => setCurrent((before) => ({ ...before, [slider.part]: value }))}
            color={colors.grayHeader}
            thumbColor={colors.grayHeader}
            hidesTrack
          />
        </View>
      ))}
      <DashedSeprator color={colors.grayDark} />
      <Text size={fonts.smallFont}>{t('GiftCard.recommendedColor')}</Text>
      <Row style={styles.suggestions}>
        {suggested.map((one) => (
          <Pressable
            key={one}
            accessibilityLabel={`${t('GiftCard.recommendedColor')} ${one}`}
            hitSlop={8}
            onPress={() => setCurrent(hexToHsl(one))}
            style={[styles.suggestion, { backgroundColor: one }]}
          />
        ))}
      </Row>
      <KTVButton buttonText={t('main.confirm')} onPress={() => confirm(hex)} />
    </View>
  );
}

/**
 * The negative zIndex keeps the gradient behind the slider, so the thumb stays visible.
 */
const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch', height: 450, padding: 20, justifyContent: 'space-between' },
  sample: {
    alignSelf: 'center',
    width: 100,
    height: 100,
    borderRadius: 50,
    borderWidth: 1,
    borderColor: colors.gray,
  },
  track: { position: 'absolute', top: 12, left: 0, right: 0, height: 8, borderRadius: 4, zIndex: -1 },
  suggestions: { justifyContent: 'space-around', marginBottom: 8 },
  suggestion: { width: 30, height: 30, borderRadius: 15 },
});
