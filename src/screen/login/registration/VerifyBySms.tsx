/*
 * Draws the step in which the activation code is entered and checked. State and handlers come from
 * useVerifyBySms, so what is decided here is only what to show: the number the code went to, the
 * code, the buttons that check it or ask for another, and the time left. On the Android road the
 * customer may turn to identification by face instead.
 */
import { View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { isOlvana } from '@/bank/environment';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { Text } from '@/commons/ui/Text';
import { themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { usesAndroidRoad } from '@/platform/os';
import { useVerifyBySms } from './useVerifyBySms';

/** Asks for the activation code that the bank has sent. */
export function VerifyBySms() {
  const { t } = useTranslation();
  const verification = useVerifyBySms();
  // isSending belongs to the request for another SMS and isChecking to the check of the code, so
  // each button shows only its own progress.
  const { mobileNumber, isSending, isChecking, timeLeft } = verification;
  const codeName = t('registration.activationCode');
  // Where the field can't be edited, the code has to come from the hook, and the submit button
  // still works on it. The counter is guarded by !! because a bare 0 would otherwise be rendered
  // straight into the View, and React Native takes text only inside a Text.
  return (
    <View style={formStyle}>
      <View>
        <Text align="center">{t('registration.activationCodeForTheNumber')}</Text>
        <Text align="center" weight="Bold">
          {toPersian(mobileNumber)}
        </Text>
        <Text align="center">{t('registration.hasBeenSent')}</Text>
      </View>
      <KTVTextInput
        input={verification.code}
        onChangeText={verification.handleCodeChange}
        errorMessage={verification.isIncomplete ? t('validations.isRequired', { field: codeName }) : ''}
        placeholder={codeName}
        icon="password"
        secureTextEntry
        keyboardType="numeric"
        // By the bank's rules the code is only read from its SMS.
        editable={!(usesAndroidRoad && isOlvana())}
      />
      <KTVButton
        buttonText={t('common.submit')}
        disable={verification.isVerifyDisabled}
        loading={isChecking}
        onPress={verification.handlePress}
      />
      <KTVButton
        buttonText={t('registration.resendActivationCode')}
        color={themeColors.secondaryColor}
        disable={verification.isResendDisabled}
        loading={isSending}
        onPress={verification.sendSms}
      />
      {!!timeLeft && (
        <Text align="center" color={themeColors.secondaryColor}>
          {t('registration.counter', { time: timeLeft })}
        </Text>
      )}
      {usesAndroidRoad && (
        <KTVButton
          buttonText={t('faceDetection.identification')}
          onPress={verification.handleFaceDetection}
        />
      )}
      <Text align="center">{verification.warning}</Text>
    </View>
  );
}
