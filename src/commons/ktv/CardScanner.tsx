import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { canScanCard, scanCard } from '@/platform/cardReader';
import { askPermissions } from '@/platform/permissions';
import { colors } from '../ui/theme';
import { KTVButton } from './KTVButton';

type Props = {
  /** Takes the card number as the camera read it: perhaps with Persian digits and separators. */
  onScanned: (text: string) => void;
  style?: StyleProp<ViewStyle>;
};

const rationale = {
  title: 'Olvana Mobile App Camera Permission',
  message: 'Olvana Mobile App wants your camera access in order to scan your debit card.',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/** Fills a card-number field from the camera. There is nothing to press where no camera can read cards. */
export function CardScanner({ onScanned, style }: Props) {
  const { t, isRtl } = useTranslation();
  const [loading, setLoading] = useState(false);
  const stopListening = useRef(() => {});

  useEffect(() => () => stopListening.current(), []);
  useEffect(() => {
    if (!loading) return;
    // The camera doesn't tell that it was closed without a card.
    const timer = setTimeout(setLoading, 3000, false);
    return () => clearTimeout(timer);
  }, [loading]);

  const report = useEffectEvent((text: string) => {
    setLoading(false);
    onScanned(text);
  });
  const scan = async () => {
    if (!(await askPermissions(['camera'], rationale))) return;
    setLoading(true);
    stopListening.current = scanCard((text) => report(text));
  };

  if (!canScanCard()) return null;
  return (
    <View style={[{ width: '100%', marginVertical: 16 }, style]}>
      <KTVButton
        buttonText={t('Dashboard.scan')}
        buttonTextColor={colors.black}
        color="#f3aa6f"
        disable={loading}
        icon="scan"
        iconColor={colors.black}
        loading={loading}
        onPress={scan}
        // The icon follows the text.
        style={{ flexDirection: isRtl ? 'row' : 'row-reverse' }}
      />
    </View>
  );
}
