/*
 * Guards the token list with the token password or a biometric login. Passing the gate leads to
 * dalvira without a source, which that page takes as a sign that no TokenLock is needed. The two
 * menu buttons lead away instead, one to the counter and one back to the page before.
 */
import { KTVMenuButton } from '@/commons/ktv/KTVMenuButton';
import { Gate } from '@/domain/gate/Gate';
import { BranchesIcon } from '@/domain/gate/headerIcons';
import { openCounter } from '@/domain/gate/openPages';
import { tokenPassword } from '@/domain/pin/token/tokenPassword';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';

export default function LoginDalvira({ navigation }: PageProps<'dalviraLogin'>) {
  const { t } = useTranslation();
  return (
    <Gate
      name={t('Dalvira.dalvira')}
      verify={tokenPassword.verify}
      biometricKey="dalviraFingerPrintLogin"
      onPass={() => navigation.navigate('dalvira')}
      headerIcon={<BranchesIcon navigation={navigation} />}
      firstMenuButton={
        <KTVMenuButton
          right
          text={t('LoginScreen.dashboard')}
          icon="pishkhan"
          onPress={() => openCounter(navigation)}
        />
      }
      lastMenuButton={
        <KTVMenuButton text={t('main.mobileBank')} icon="simpleMobile" onPress={navigation.goBack} />
      }
    />
  );
}
