/*
 * Lets the user choose whether the counter gets a password. The checkbox decides what the page's
 * single button does: unticked, it switches the gate off and goes on; ticked, it validates and
 * stores the new password. After storing, a phone with a sensor goes to the fingerprint offer
 * first, others go straight to the counter.
 */
import { useState } from 'react';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { hasSensor } from '@/domain/gate/biometricChoice';
import { PasswordField } from '@/domain/gate/PasswordField';
import { PasswordPage } from '@/domain/gate/PasswordPage';
import { useNewPassword } from '@/domain/gate/useNewPassword';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { choosePassword, switchGate } from './gateSettings';

/** Whether the counter shall have a password, and which. */
export default function DashBoardPassword({ navigation }: PageProps<'dashboardPassword'>) {
  const { t } = useTranslation();
  const [isWanted, setWanted] = useState(false);
  // Called whether or not the fields show, because React hooks may not depend on a condition.
  const form = useNewPassword();

  const goOnWithout = async () => {
    if (await switchGate(false)) navigation.navigate('virtualCounter');
  };
  const save = async () => {
    // `choosePassword` writes the password before the flag that turns the gate on, so a failed
    // first write leaves that flag alone.
    if (!form.isValidInputs() || !(await choosePassword(form.newPassword))) return;
    if (await hasSensor()) navigation.navigate('dashboardFingerPrint', { type: 'active' });
    else navigation.navigate('virtualCounter');
  };

  return (
    <PasswordPage
      title={t('Dashboard.cardServicesPassword')}
      description={t('Dashboard.descriptionPassword')}
      button={
        isWanted
          ? { buttonText: t('main.confirm'), disable: Boolean(form.confirmField.errorMessage), onPress: save }
          : { buttonText: t('Dashboard.continue'), onPress: goOnWithout }
      }
    >
      <KTVCheckBox
        text={t('Dashboard.agreeWithSetDashBoardPassword')}
        isChecked={isWanted}
        toggle={setWanted}
        style={{ minHeight: 44 }}
      />
      {isWanted && (
        <>
          <PasswordField {...form.newField} placeholder={t('Dashboard.newPassword')} />
          <PasswordField {...form.confirmField} placeholder={t('Dashboard.confirmPassword')} />
        </>
      )}
    </PasswordPage>
  );
}
