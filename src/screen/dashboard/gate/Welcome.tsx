/*
 * Greets the user and leads on to the password choice. It uses `replace`, so going back from there
 * does not return to this greeting.
 */
import { KTVButton } from '@/commons/ktv/KTVButton';
import { GateFrame } from '@/domain/gate/GateFrame';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';

export default function Welcome({ navigation }: PageProps<'dashboardWelcome'>) {
  const { t } = useTranslation();
  return (
    <GateFrame
      title={t('Dashboard.dashboard')}
      name={t('LoginScreen.dashboard')}
      text={t('Dashboard.welcomeText')}
    >
      <KTVButton
        buttonText={t('Dashboard.activate')}
        onPress={() => navigation.replace('dashboardPassword')}
      />
    </GateFrame>
  );
}
