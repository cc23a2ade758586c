/*
 * Shows one of three things in the same route: a spinner while the stored user is unknown, the
 * code step once the password has been sent and a code is due, or else the form. useLoginStart
 * provides the user, useLogin holds the fields, errors and progress, and useBiometricLogin builds
 * on both. Since the steps change by state and not by navigation, the stack stays as it is until
 * the login leaves.
 */
import { type ComponentRef, useRef } from 'react';
import { View } from 'react-native';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVMenuButton } from '@/commons/ktv/KTVMenuButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { useFlip } from '@/commons/ui/useFlip';
import { BranchesIcon, HelpIcon, headerIcon, LanguageIcon } from '@/domain/gate/headerIcons';
import { openCounter, openDalvira } from '@/domain/gate/openPages';
import { VirtualAssistant } from '@/domain/voice/VirtualAssistant';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { LoginFrame } from './LoginFrame';
import { SurveyBox } from './SurveyBox';
import { useBiometricLogin } from './useBiometricLogin';
import { useLogin } from './useLogin';
import { useLoginStart } from './useLoginStart';

export default function LoginScreen({ navigation }: PageProps<'login'>) {
  const { t } = useTranslation();
  const { user, forgetUser, ttsCommand } = useLoginStart(navigation);
  // forgetUser goes to this hook and to the biometric one, so both work on the same user that
  // useLoginStart holds.
  const login = useLogin(navigation, forgetUser);
  // Failures have one place: setFailure also serves the voice assistant, and the dialog of
  // LoginFrame empties it when read. While isLoading is true the Enter key has no handler, so the
  // keyboard cannot send the form a second time.
  const { fields, errors, isLoading, codeStep, setFailure } = login;
  // Gets all that useLogin returns, so a login by fingerprint shares its state with the form.
  // Without a biometryType the frame receives no handler for the fingerprint.
  const biometric = useBiometricLogin({ ...login, user, forgetUser });
  // The language icon starts the flip, and the style moves the content of the frame with it.
  const { flip, style } = useFlip();
  // Joins the two fields: the username field gets it as next, for its "next" key, and the password
  // field as its Ref.
  const passwordField = useRef<ComponentRef<typeof TextInput>>(null);

  // Only undefined means still loading. This return and the next one must stay below all the
  // hooks, because React needs the same hooks in the same order on every render.
  if (user === undefined)
    return (
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: colors.white }}>
        <Spinner color={colors.red} />
      </View>
    );
  if (codeStep) {
    // The step brings its own component; what remains are the props of the password step, such as
    // credentials and ticket.
    const { Page, ...passwordStep } = codeStep;
    // Takes the place of the whole form. Going back clears the step through leaveCodeStep, and an
    // accepted code continues with leave.
    return <Page {...passwordStep} onBack={login.leaveCodeStep} onSuccess={login.leave} />;
  }

  return (
    <LoginFrame
      failure={login.failure}
      onFailureRead={() => setFailure('')}
      contentStyle={style}
      headerLeftView={<LanguageIcon onSwitch={flip} />}
      headerRightView={
        <FixedRow>
          {!!ttsCommand && (
            <VirtualAssistant
              vc
              command={ttsCommand}
              extraText=""
              setError={setFailure}
              renderButton={() => <KTVIcon name="mic" {...headerIcon} touchable={false} />}
            />
          )}
          <HelpIcon onPress={() => navigation.navigate('helpScreen')} />
          <BranchesIcon navigation={navigation} />
        </FixedRow>
      }
      rigthMenuButton={
        <KTVMenuButton
          right
          text={t('LoginScreen.dashboard')}
          icon="pishkhan"
          disable={isLoading}
          onPress={() => openCounter(navigation)}
        />
      }
      leftMenuButton={
        <KTVMenuButton
          text={t('LoginScreen.dalvira')}
          icon="dalvira"
          disable={isLoading}
          onPress={() => openDalvira(navigation)}
        />
      }
      fingerPrintLogin={biometric.biometryType ? biometric.logIn : undefined}
      fingerPrintLoading={isLoading}
      biometryType={biometric.biometryType}
    >
      <View style={formStyle}>
        <KTVTextInput
          input={fields.username}
          onChangeText={login.change('username')}
          errorMessage={errors.username && t(errors.username)}
          placeholder={t('LoginScreen.username')}
          icon="username"
          textContentType="username"
          returnKeyType="next"
          next={passwordField}
        />
        <KTVTextInput
          Ref={passwordField}
          input={fields.password}
          onChangeText={login.change('password')}
          errorMessage={errors.password && t(errors.password)}
          placeholder={t('LoginScreen.password')}
          icon="password"
          secureTextEntry
          textContentType="password"
          returnKeyType="go"
          onSubmitEditing={isLoading ? undefined : login.onPressLoginButton}
        />
        <KTVButton
          buttonText={t('LoginScreen.login')}
          disable={Boolean(errors.username || errors.password)}
          loading={isLoading}
          onPress={login.onPressLoginButton}
        />
        <Pressable
          role="link"
          hitSlop={10}
          onPress={() => navigation.navigate('eCounter', { path: 'password-manager' })}
        >
          <Text align="center">{t('LoginScreen.info')}</Text>
        </Pressable>
        <SurveyBox />
      </View>
    </LoginFrame>
  );
}
