/*
 * Lets a new token password be set, behind a TokenLock that first asks for the present one if the
 * login does not open every token on the phone. The form is a component of its own, so its state
 * begins when the lock yields. usePassword holds the values, the errors and the saving; the page
 * draws them and hands typed text and presses back.
 */
import { ScrollView } from 'react-native';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { Picture } from '@/commons/ui/Picture';
import { themeColors } from '@/commons/ui/theme';
import { PasswordField } from '@/domain/gate/PasswordField';
import { useTranslation } from '@/i18n';
import type { AppNavigation, PageProps } from '@/state/navigation';
import { TokenLock } from './TokenLock';
import { usePassword } from './usePassword';

/** The tokens' owner may set their password anew without knowing the former one. */
export default function DalviraChangePassword({ navigation }: PageProps<'dalviraChangePassword'>) {
  const { t } = useTranslation();
  // With "every", a single token of somebody else brings up the password question. With "own", a
  // guest who has a token here would get through and could replace the password that guards them
  // all.
  return (
    <TokenLock title={t('dalvira.changePassword')} tokens="every">
      {() => <NewPassword navigation={navigation} />}
    </TokenLock>
  );
}

function NewPassword({ navigation }: { navigation: AppNavigation }) {
  const { t } = useTranslation();
  // The field names listed below index values and errors and also complete the userPassword
  // translation keys, so a further field needs an entry in all three.
  const { values, errors, disable, setValue, submit, handleBackPress } = usePassword({ navigation });
  return (
    <StandalonePage title={t('dalvira.changePassword')} navigation={navigation} onBack={handleBackPress}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ width: '100%' }}
        contentContainerStyle={{ gap: 16 }}
      >
        <Picture
          name="ChangePasswordIcon"
          size={86}
          color={themeColors.secondaryColor}
          style={{ alignSelf: 'center', marginVertical: 16 }}
        />
        {(['newPassword', 'confirmPassword'] as const).map((field) => (
          <PasswordField
            key={field}
            input={values[field]}
            onChangeText={(text) => setValue(field, text)}
            errorMessage={errors[field]}
            placeholder={t(`userPassword.${field}`)}
          />
        ))}
      </ScrollView>
      <KTVButton buttonText={t('common.confirm')} disable={disable} onPress={submit} />
    </StandalonePage>
  );
}
