import type { ReactNode } from 'react';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { FixedRow } from '@/commons/ui/Row';
import { useFlip } from '@/commons/ui/useFlip';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { type BiometricKey, useBiometricChoice } from './biometricChoice';
import { GateFrame } from './GateFrame';
import { HelpIcon, LanguageIcon } from './headerIcons';
import { PasswordField } from './PasswordField';
import { usePasswordEntry } from './usePasswordEntry';

type Props = {
  /** What lies behind the gate. */
  name: string;
  verify: (entry: string) => Promise<boolean>;
  biometricKey: BiometricKey;
  onPass: () => void;
  /** Stands beside the help icon. */
  headerIcon?: ReactNode;
  /** The two `KTVMenuButton`s at the foot, in reading order; the first is a `right` one. */
  firstMenuButton: ReactNode;
  lastMenuButton: ReactNode;
};

/** Asks for a password that only this phone knows, or for finger or face. It counts no tries. */
export function Gate({
  name,
  verify,
  biometricKey,
  onPass,
  headerIcon,
  firstMenuButton,
  lastMenuButton,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const entry = usePasswordEntry(verify, 'Validation.emptyPasswordError');
  const { sensor, isOn } = useBiometricChoice(biometricKey);
  const { flip, style } = useFlip();

  const pass = () => {
    // The gate stays open under what it guards.
    entry.clear();
    onPass();
  };
  const onPressConfirm = async () => {
    if (await entry.check()) pass();
  };

  return (
    <GateFrame
      name={name}
      contentStyle={style}
      headerLeftView={<LanguageIcon onSwitch={flip} />}
      headerRightView={
        <FixedRow>
          <HelpIcon onPress={() => navigation.navigate('helpScreen')} />
          {headerIcon}
        </FixedRow>
      }
      rigthMenuButton={firstMenuButton}
      leftMenuButton={lastMenuButton}
      fingerPrintLogin={isOn ? pass : undefined}
      biometryType={sensor}
    >
      <PasswordField
        {...entry.field}
        placeholder={t('Dalvira.password')}
        returnKeyType="go"
        onSubmitEditing={onPressConfirm}
      />
      <KTVButton {...entry.button} buttonText={t('LoginScreen.login')} onPress={onPressConfirm} />
    </GateFrame>
  );
}
