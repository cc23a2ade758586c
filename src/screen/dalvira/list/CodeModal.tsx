import { StyleSheet, View } from 'react-native';
import { addCardStarSeperator } from '../../../bank/digits';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { DialogCard } from '../../../commons/ui/DialogCard';
import { Drawing } from '../../../commons/ui/Drawing';
import { isolate } from '../../../commons/ui/isolate';
import { Row } from '../../../commons/ui/Row';
import { Text } from '../../../commons/ui/Text';
import { colors, fonts, themeColors } from '../../../commons/ui/theme';
import type { DalviraTokenRecord } from '../../../domain/pin/token/tokenTypes';
import { useTranslation } from '../../../i18n';
import { copyText } from '../../../platform/clipboard';
import { toastService } from '../../../platform/toastService';
import { useShownCode } from './useShownCode';

/** A token's code within a ring that runs down, to be read or copied. */
export function CodeModal({ token, onClose }: { token: DalviraTokenRecord; onClose: () => void }) {
  const { t } = useTranslation();
  const { otp, percent } = useShownCode(token);

  const copy = () => {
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
        <Drawing drawing={ring(percent)} size={2 * RADIUS} />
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

/** From the top, against the clock. In two halves, since one arc can't close a circle. */
function arc(percent: number) {
  const middle = RADIUS - WIDTH / 2;
  const pointAt = (part: number) => {
    const angle = (2 * Math.PI * part * percent) / 100;
    return `${(-middle * Math.sin(angle)).toFixed(2)} ${(-middle * Math.cos(angle)).toFixed(2)}`;
  };
  const to = `A${middle} ${middle} 0 0 0`;
  return `M${pointAt(0)}${to} ${pointAt(0.5)}${to} ${pointAt(1)}`;
}

const ring = (percent: number) => ({
  viewBox: `${-RADIUS} ${-RADIUS} ${2 * RADIUS} ${2 * RADIUS}`,
  paths: [
    { d: `${arc(100)}Z`, fill: '#AFAFAF', stroke: WIDTH },
    { d: arc(percent), fill: themeColors.secondaryColor, stroke: WIDTH },
  ],
});

const styles = StyleSheet.create({
  centre: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});
