/*
 * Asks for the stored password and, once it proves right, switches the counter's gate on or off.
 * The route's `vcPasswordState` chooses the direction and the title. The entry hook checks the
 * typed text against the store, `gateSettings` writes the change, and only a change that was kept
 * leads on to the counter.
 */
import { KTVButton } from '@/commons/ktv/KTVButton';
import { GateFrame } from '@/domain/gate/GateFrame';
import { PasswordField } from '@/domain/gate/PasswordField';
import { usePasswordEntry } from '@/domain/gate/usePasswordEntry';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';
import { removePassword, switchGate } from './gateSettings';

/** Whoever knows the password switches the gate on, or off: then the password is forgotten. */
export default function ActiveCurrentPassword({
  navigation,
  route,
}: PageProps<'dashboardActiveCurrentPassword', { vcPasswordState: boolean }>) {
  const { t } = useTranslation();
  // A missing param means switching on; only an explicit false takes the path that removes the
  // password.
  const switchesOn = route.params?.vcPasswordState ?? true;
  const entry = usePasswordEntry(dashboardPasswordStore.verify);

  const confirm = async () => {
    if (!(await entry.check())) return;
    // Must come after the check, since `removePassword` also forgets the password that the check
    // needs.
    if (await (switchesOn ? switchGate(true) : removePassword())) navigation.navigate('virtualCounter');
  };

  return (
    <GateFrame
      title={t(switchesOn ? 'Dashboard.activateCurrentPassword' : 'Dashboard.deactivateCurrentPassword')}
      name={t('LoginScreen.dashboard')}
      text={t('Dashboard.pleaseEnterCurrentPassword')}
    >
      <PasswordField {...entry.field} placeholder={t('Dashboard.newPassword')} onSubmitEditing={confirm} />
      <KTVButton {...entry.button} buttonText={t('main.confirm')} onPress={confirm} />
    </GateFrame>
  );
}
