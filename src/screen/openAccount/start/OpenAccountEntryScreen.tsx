import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { Choice } from '../pieces/Choice';
import { clearOpenAccount } from '../stepActions';

/** A new opening, or on with an earlier one. */
export default function OpenAccountEntryScreen({ navigation }: PageProps<'openAccount'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  function begin() {
    dispatch(clearOpenAccount());
    navigation.navigate('openAccoutModal');
  }

  return (
    <StepPage title={t('OpenAccount.checkIdentity')}>
      <InfoBox text={t('OpenAccount.info')} />
      <Choice icon="bank_account" text={t('OpenAccount.ask4virtualacoount')} onPress={begin} />
      <Choice
        icon="account_in_progress"
        text={t('OpenAccount.continueOpenAccount')}
        onPress={() => navigation.navigate('openAccountTransitionCode')}
      />
    </StepPage>
  );
}
