import { useState } from 'react';
import { View } from 'react-native';
import { convertNumberToEnglish } from '../../../bank/digits';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { KTVTextInput } from '../../../commons/ktv/KTVTextInput';
import { colors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import { formStyle } from '../LoginFrame';
import { useFaceActivation } from './useFaceActivation';

const [MIN_LENGTH, MAX_LENGTH] = [9, 10];

/** Asks for the serial that is printed on the national card, then films the customer's face. */
export function CheckNationalSerial() {
  const { t } = useTranslation();
  const { isLoading, identify } = useFaceActivation();
  const [idCardSerial, setIdCardSerial] = useState('');
  const [wasSubmitted, setSubmitted] = useState(false);

  const isValid = idCardSerial.length >= MIN_LENGTH;
  const errorMessage =
    wasSubmitted && !isValid
      ? t(idCardSerial ? 'validations.isInvalid' : 'validations.isRequired', {
          field: t('virtualCounter.accounts.idCardSerial'),
        })
      : '';

  const submit = () => {
    setSubmitted(true);
    if (isValid) identify(convertNumberToEnglish(idCardSerial).toUpperCase());
  };

  return (
    <View style={formStyle}>
      <KTVTextInput
        input={idCardSerial}
        onChangeText={(text) => text.length <= MAX_LENGTH && setIdCardSerial(text)}
        errorMessage={errorMessage}
        placeholder={t('faceDetection.idCardSerial')}
        icon="idCard"
        autoCapitalize="characters"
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
