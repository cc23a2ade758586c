/*
 * Greets the customer and leads on to choosing a token password. The page is replaced, not stacked
 * upon, so going back from there does not return here.
 */
import { KTVButton } from '@/commons/ktv/KTVButton';
import { GateFrame } from '@/domain/gate/GateFrame';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';

export default function Welcome({ navigation }: PageProps<'dalviraWelcome'>) {
  const { t } = useTranslation();
  return (
    <GateFrame title={t('Dalvira.welcomeHeader')} name={t('Dalvira.dalvira')} text={t('Dalvira.welcomeText')}>
      <KTVButton buttonText={t('Dalvira.activate')} onPress={() => navigation.replace('dalviraPassword')} />
    </GateFrame>
  );
}
