import { View } from 'react-native';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { Text } from '@/commons/ui/Text';
import { useTranslation } from '@/i18n';
import { KTVSwich } from './KTVSwich';
import { RegistrationForm } from './RegistrationForm';
import type { RegistrationProps } from './useRegistration';

/** Asks who the customer is. */
export function UserInformation(form: RegistrationProps) {
  const { t } = useTranslation();
  return (
    <View style={formStyle}>
      {/* Wider than the form, so that no word is left alone on a line of a narrow phone. */}
      <View style={{ marginHorizontal: -24 }}>
        <Text align="center">{t('registration.welcomeText')}</Text>
        <Text align="center">{t('registration.pleaseFillTheForm')}</Text>
      </View>
      <KTVSwich
        rightText={t('registration.iranian')}
        leftText={t('registration.foreignNationality')}
        value={form.isIranian}
        onValueChange={form.toggleIranian}
      />
      <RegistrationForm {...form} />
    </View>
  );
}
