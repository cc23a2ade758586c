/*
 * Takes the first token password in two fields and stores it. useNewPassword holds both fields and
 * their checks, and savePassword tells whether the value was kept. What follows depends on the
 * phone: with a sensor it goes on to the fingerprint offer, without one straight to the token
 * list.
 */
import { hasSensor } from '@/domain/gate/biometricChoice';
import { PasswordField } from '@/domain/gate/PasswordField';
import { PasswordPage } from '@/domain/gate/PasswordPage';
import { useNewPassword } from '@/domain/gate/useNewPassword';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { savePassword } from './savePassword';

/** The first choice of the password that guards the tokens where nobody has logged in. */
export default function DalviraPassword({ navigation }: PageProps<'dalviraPassword'>) {
  const { t } = useTranslation();
  const form = useNewPassword();

  const onPressConfirm = async () => {
    // Invalid input stops here before anything is written, and a password that was not kept leaves
    // the customer on this page.
    if (!form.isValidInputs() || !(await savePassword(form.newPassword))) return;
    if (await hasSensor()) navigation.navigate('dalviraFingerprint', { type: 'active' });
    else navigation.navigate('dalvira');
  };

  return (
    <PasswordPage
      title={t('Dalvira.password')}
      description={t('Dalvira.descriptionPassword')}
      button={{
        buttonText: t('main.confirm'),
        disable: !form.isFilled || form.hasError,
        onPress: onPressConfirm,
      }}
    >
      <PasswordField {...form.newField} placeholder={t('Dalvira.newPassword')} />
      <PasswordField {...form.confirmField} placeholder={t('Dalvira.confirmPassword')} />
    </PasswordPage>
  );
}
