/*
 * Draws the offer from the sensor's type, which decides the title, the picture and the name in the
 * text. It opens no prompt and stores no answer itself: both buttons only call back, and the
 * caller does the rest, as `GateBiometricOffer` does with its prompt and its stored choice.
 */
import { ScrollView } from 'react-native';
import { getBiometryTypeName } from '@/bank/labels';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Screen } from '@/commons/ktv/Screen';
import { Picture } from '@/commons/ui/Picture';
import { Text } from '@/commons/ui/Text';
import { colors, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { BiometryType } from '@/platform/biometrics';
import { isFaceSensor } from './biometricChoice';
import { GateHeader } from './GateHeader';

type Props = { biometryType: BiometryType; onActivate: () => void; onDecline: () => void };

/** The page that offers finger or face in place of a password. */
export function BiometricOffer({ biometryType, onActivate, onDecline }: Props) {
  const { t } = useTranslation();
  // Title and picture both follow this one value, so they can't disagree; whatever isn't a face
  // sensor gets the fingerprint.
  const isFace = isFaceSensor(biometryType);
  const title = t(`changePasswordScreen.${isFace ? 'loginWithFace' : 'loginWithFingerPrint'}`);
  // `GateHeader` gets no `onBack` here, so it shows no back icon; leaving without an answer is up
  // to the caller, for example through the back key.
  return (
    <Screen>
      <GateHeader title={title} />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 40, gap: 16 }}>
        <Picture
          name={isFace ? 'faceid' : 'fingerprint'}
          size={120}
          color={colors.grayDark}
          style={{ alignSelf: 'center' }}
        />
        <Text align="center" style={{ marginVertical: 16 }}>
          {t('changePasswordScreen.activeFingerPrintIntro', { type: getBiometryTypeName(biometryType) })}
        </Text>
        <KTVButton buttonText={t('changePasswordScreen.activeFingerPrint')} onPress={onActivate} />
        <KTVButton
          buttonText={t('changePasswordScreen.NotactiveFingerPrint')}
          color={themeColors.secondaryColor}
          onPress={onDecline}
        />
      </ScrollView>
    </Screen>
  );
}
