/*
 * Replaces the counter's password after the current one has been proved. Two hooks share the page:
 * one holds and checks the current password, the other holds the new one with its confirmation and
 * is given the current text as well. `save` asks both, stores the new password, then shows a toast
 * and returns to the counter. The gate's on or off flag is not touched here.
 */
import { PasswordField } from '@/domain/gate/PasswordField';
import { PasswordPage } from '@/domain/gate/PasswordPage';
import { useNewPassword } from '@/domain/gate/useNewPassword';
import { usePasswordEntry } from '@/domain/gate/usePasswordEntry';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { commonActions } from '@/state/slices/common';
import { dashboardPasswordStore } from '@/storage/dashboardPasswordStore';
import { changePassword } from './gateSettings';

export default function DashBoardChangePassword({ navigation }: PageProps<'dashBoardChangePassword'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const current = usePasswordEntry(dashboardPasswordStore.verify);
  const form = useNewPassword(current.password);

  const save = async () => {
    // All that is wrong shows at once.
    const [isOwner, isValid] = [await current.check(), form.isValidInputs()];
    // The write stands last in the chain, so a failed check stops before anything is stored. When
    // the write is not kept, the page stays open with no success toast.
    if (!isOwner || !isValid || !(await changePassword(form.newPassword))) return;
    const message = t('changePasswordScreen.changePasswordSuccessful');
    dispatch(commonActions.setShowToast({ message, showToast: true, duration: 2000, type: 'success' }));
    navigation.navigate('virtualCounter');
  };

  return (
    <PasswordPage
      title={t('Dashboard.changePassword')}
      button={{
        ...current.button,
        buttonText: t('main.confirm'),
        disable: current.button.disable || form.hasError,
        onPress: save,
      }}
    >
      <PasswordField {...current.field} placeholder={t('Dashboard.currentPassword')} />
      <PasswordField {...form.newField} placeholder={t('Dashboard.newPassword')} />
      <PasswordField {...form.confirmField} placeholder={t('Dashboard.confirmPassword')} />
    </PasswordPage>
  );
}
