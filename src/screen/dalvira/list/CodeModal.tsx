/*
 * Shows one token's current code in a dialog, with the card number if the token has one.
 * useShownCode supplies the code and the percentage of the minute that is left, and renews both
 * while the dialog is open; the ring draws that percentage. Copying closes the dialog and tells
 * the outcome in a toast.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { addCardStarSeperator } from '@/bank/digits';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { DialogCard } from '@/commons/ui/DialogCard';
import { isolate } from '@/commons/ui/isolate';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts, themeColors } from '@/commons/ui/theme';
import type { DalviraTokenRecord } from '@/domain/pin/token/tokenTypes';
import { useTranslation } from '@/i18n';
import { copyText } from '@/platform/clipboard';
import { toastService } from '@/platform/toastService';
import { useShownCode } from './useShownCode';

/** A token's code within a ring that runs down, to be read or copied. */
export function CodeModal({ token, onClose }: { token: DalviraTokenRecord; onClose: () => void }) {
  const { t } = useTranslation();
  // otp is empty until the first code has been worked out, which is why the copy button is
  // disabled without it.
  const { otp, percent } = useShownCode(token);

  const copy = () => {
    // The dialog closes at once and the toast follows when the clipboard has answered. otp belongs
    // to this render, so closing does not lose the text to be copied.
    onClose();
    copyText(otp).then(
      () => toastService.show(t('Dalvira.copiedToClipboard'), 2000, 'success', 'tick'),
      () => toastService.show(t('main.opFailure'), 2000, 'failure'),
    );
  };

  return (
    <DialogCard isVisible title={t('Dalvira.dalvira')} onClose={onClose}>
      {!!token.cardNumber && (
        <View style={{ gap: 4 }}>
          <Text weight="Bold" color={colors.blue} align="center">
            شماره کارت
          </Text>
          <Text size={fonts.largFont} align="center">
            {isolate(addCardStarSeperator(token.cardNumber))}
          </Text>
        </View>
      )}
      <View style={{ alignSelf: 'center' }}>
        <Ring percent={percent} />
        <View style={styles.centre}>
          <Text size={fonts.xxxlargFont} weight="Bold" color={colors.black} align="center">
            {otp}
          </Text>
        </View>
      </View>
      <Row style={{ gap: 8 }}>
        <KTVButton
          buttonText={t('Dalvira.copyToClip')}
          color={colors.blue}
          disable={!otp}
          onPress={copy}
          style={{ flex: 3 }}
        />
        <KTVButton
          buttonText={t('Dalvira.cancel')}
          color={themeColors.secondaryColor}
          onPress={onClose}
          style={{ flex: 2 }}
        />
      </Row>
    </DialogCard>
  );
}

const RADIUS = 100;
const WIDTH = 24;

/** Fills from the top, against the clock. */
function Ring({ percent }: { percent: number }) {
  // A stroke lies half to either side of its path, so with a radius of 100 - 12 = 88 its outer
  // edge just touches the border of the 200 wide canvas instead of being cut off.
  const middle = RADIUS - WIDTH / 2;
  // The path's full round, about 553. At 25 percent the dash is about 138 long, and the gap after
  // it, a whole round, keeps a second dash from showing.
  const length = 2 * Math.PI * middle;
  const circle = { cx: RADIUS, cy: RADIUS, r: middle, fill: 'none', strokeWidth: WIDTH };
  // A circle's dash begins at three o'clock and runs clockwise. The quarter turn moves its start
  // to the top, and the flip reverses its direction.
  return (
    <Svg width={2 * RADIUS} height={2 * RADIUS} style={{ transform: [{ rotate: '-90deg' }, { scaleY: -1 }] }}>
      <Circle {...circle} stroke="#AFAFAF" />
      <Circle
        {...circle}
        stroke={themeColors.secondaryColor}
        strokeDasharray={[(length * percent) / 100, length]}
      />
    </Svg>
  );
}

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
