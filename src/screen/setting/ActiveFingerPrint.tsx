import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { getBiometryTypeName } from '../../bank/labels';
import { KTVButton } from '../../commons/ktv/KTVButton';
import { KTVHeader } from '../../commons/ktv/KTVHeader';
import { KTVTextTilte } from '../../commons/ktv/KTVTextTilte';
import { Screen } from '../../commons/ktv/Screen';
import { Picture } from '../../commons/ui/Picture';
import { Text } from '../../commons/ui/Text';
import { colors, themeColors } from '../../commons/ui/theme';
import { type TextKey, useTranslation } from '../../i18n';
import { type BiometryType, biometrics } from '../../platform/biometrics';
import { os } from '../../platform/os';
import { useAppDispatch } from '../../state/hooks';
import { type PageProps, useBackKey } from '../../state/navigation';
import { commonActions } from '../../state/slices/common';
import { plainStorage } from '../../storage';

const saveChoice = (choice: 'true' | 'notWanted') => plainStorage.setItem('fingerPrintLogin', choice);

/** Offers to log in by finger or face from now on. Whoever leaves without an answer has declined. */
export default function ActiveFingerPrint({
  navigation,
  route,
}: PageProps<'activeFingerprintScreen', { biometryType: BiometryType }>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const biometryType = route.params?.biometryType ?? 'TouchID';
  const isFace = os !== 'android' && biometryType !== 'TouchID';

  useEffect(() => {
    saveChoice('notWanted').catch(() => {});
  }, []);

  const decline = () => {
    saveChoice('notWanted').catch(() => {});
    navigation.replace('mainScreen');
  };
  useBackKey({ onPress: decline });

  const tell = (text: TextKey, type: 'success' | 'error') =>
    dispatch(commonActions.setShowToast({ message: t(text), showToast: true, duration: 2000, type }));

  const activate = async () => {
    try {
      if (await biometrics.ask()) {
        await saveChoice('true');
        tell(
          `changePasswordScreen.${isFace ? 'activeFaceIdSuccess' : 'activeFingerPrintSuccess'}`,
          'success',
        );
        navigation.replace('mainScreen');
      } else {
        const isFaceID = biometryType === 'FaceID';
        tell(`changePasswordScreen.${isFaceID ? 'activeFaceIDError' : 'activeFingerPrintError'}`, 'error');
      }
    } catch {
      tell('changePasswordScreen.activeFingerPrintError', 'error');
    }
  };

  return (
    <Screen>
      <KTVHeader
        centerView={
          <KTVTextTilte
            text={t(`changePasswordScreen.${isFace ? 'loginWithFace' : 'loginWithFingerPrint'}`)}
          />
        }
      />
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', padding: 40, gap: 16 }}>
        <Picture name={isFace ? 'faceid' : 'fingerprint'} size={120} color={colors.grayDark} />
        <Text align="center" style={{ marginVertical: 16 }}>
          {t('changePasswordScreen.activeFingerPrintIntro', { type: getBiometryTypeName(biometryType) })}
        </Text>
        <KTVButton buttonText={t('changePasswordScreen.activeFingerPrint')} onPress={activate} />
        <KTVButton
          buttonText={t('changePasswordScreen.NotactiveFingerPrint')}
          color={themeColors.secondaryColor}
          onPress={decline}
        />
      </ScrollView>
    </Screen>
  );
}
