/*
 * Draws the form for the card's serial, while its state, its checks and the sending are left to
 * `useCheckNationalID`. Typed text goes to `change` and comes back as `idCardSerial`, perhaps with
 * an `errorMessage`, which disables the button.
 */
import { View } from 'react-native';
import { codeIn } from '@/bank/digits';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { MAX_LENGTH, useCheckNationalID } from './useCheckNationalID';

/** Asks for the serial that is printed on the national card, then films the customer's face. */
export function CheckNationalSerial() {
  const { t } = useTranslation();
  // The button is disabled by an error message alone. An untouched field without one can still be
  // submitted, so `submit` has to expect an empty serial.
  const { idCardSerial, errorMessage, isLoading, change, submit } = useCheckNationalID();
  return (
    <View style={formStyle}>
      <KTVTextInput
        input={idCardSerial}
        onChangeText={change}
        errorMessage={errorMessage}
        placeholder={t('faceDetection.idCardSerial')}
        icon="idCard"
        autoCapitalize="characters"
        maxLength={MAX_LENGTH}
        reads={codeIn}
        returnKeyType="done"
        style={isLoading && { borderColor: colors.gray }}
      />
      <KTVButton
        buttonText={t('common.submit')}
        disable={Boolean(errorMessage)}
        loading={isLoading}
        onPress={submit}
      />
    </View>
  );
}
