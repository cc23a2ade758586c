/*
 * Fills `ActivationForm` for the customer's accounts. The second stage takes letters, because what
 * is typed there is the token's own code and not a verification's digits. `usePhoneActivation`
 * supplies the state and the failure text, which `FailureDialog` shows beside the form.
 */
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { Source } from '../dalviraActions';
import { ActivationForm } from './ActivationForm';
import { usePhoneActivation } from './usePhoneActivation';

type Props = PageProps<'dalviraAccountTokenActivation', { source: Source }>;

/** Has the bank assign a token for the customer's accounts, and takes it onto the phone. */
export default function PhoneActivation({ route }: Props) {
  const { t } = useTranslation();
  const { form, loading, disable, submit, addTokenError, dismissError } = usePhoneActivation(
    route.params?.source,
  );
  return (
    <>
      <ActivationForm
        form={form}
        codeKind="letters"
        finishText={t('dalvira.selectAccount')}
        disable={disable}
        loading={loading}
        onSubmit={submit}
      />
      <FailureDialog text={addTokenError} onDismiss={dismissError} />
    </>
  );
}
