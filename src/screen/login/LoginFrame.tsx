import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { LogoFrame, type LogoFrameProps } from '@/commons/ktv/LogoFrame';
import { useTranslation } from '@/i18n';

type Props = Omit<LogoFrameProps, 'name'> & {
  /** Why something went wrong; empty when nothing has. */
  failure: string;
  onFailureRead: () => void;
};

/** What the steps of the login have in common: the bank's logo, and the dialog that reports a failure. */
export function LoginFrame({ failure, onFailureRead, ...props }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <LogoFrame name={t('LoginScreen.mobileBank')} {...props} />
      {Boolean(failure) && <FailureDialog text={failure} onDismiss={onFailureRead} />}
    </>
  );
}
