/*
 * Shows one step of the registration at a time inside a common frame with logo and header. The
 * current step lives in the `registration` slice, and the table `steps` gives its component, title
 * and way back. The steps move on by changing the slice, while the form's state is held here and
 * passed down to whichever step is shown.
 */
import type { ComponentType } from 'react';
import { IconWithText } from '@/commons/components/IconWithText';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVLogo } from '@/commons/ktv/KTVLogo';
import { KTVLogoContainer } from '@/commons/ktv/KTVLogoContainer';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { Screen } from '@/commons/ktv/Screen';
import { FlipView, useFlip } from '@/commons/ui/useFlip';
import { HelpIcon } from '@/domain/gate/headerIcons';
import { type TextKey, useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { CheckNationalSerial } from './CheckNationalSerial';
import { LanguageToolbar } from './LanguageToolbar';
import { REQUEST_STEP, type RegistrationStep, registrationActions } from './registrationSlice';
import { SelectMethod } from './SelectMethod';
import { UserInformation } from './UserInformation';
import { useConfigsLanguage } from './useConfigsLanguage';
import { useMissingConfigs } from './useMissingConfigs';
import { type RegistrationProps, useRegistration } from './useRegistration';
import { VerifyByFace } from './VerifyByFace';
import { VerifyBySms } from './VerifyBySms';
// Loaded with the page: a press needs no further code, and fails with a reason even without a connection.
import './faceDetectionSagas';
import './registrationSagas';

/**
 * A step without `former` is a first page: its header offers the language and the help instead of
 * a way back. Without a `title` the middle of the header stays empty.
 */
type StepRow = {
  Step: ComponentType<RegistrationProps>;
  title?: TextKey;
  /** Where the way back leads. */
  former?: RegistrationStep;
};

/**
 * The `Record` type demands a row for each step, so a new one in the slice doesn't compile until
 * it is added here. Going back from `CHECK_NATIONAL_CODE_SERIAL` leads to `VERIFY_BY_FACE`, then
 * `SELECT_METHOD`, then `GET_USER_INFORMATION`.
 */
const steps: Record<RegistrationStep, StepRow> = {
  GET_USER_INFORMATION: { Step: UserInformation },
  SELECT_METHOD: {
    Step: SelectMethod,
    title: 'common.pageTitles.activationCode',
    former: 'GET_USER_INFORMATION',
  },
  VERIFY_BY_SMS: {
    Step: VerifyBySms,
    title: 'registration.verifyBySms',
    former: REQUEST_STEP,
  },
  VERIFY_BY_FACE: {
    Step: VerifyByFace,
    title: 'registration.verifyByFace',
    former: 'SELECT_METHOD',
  },
  CHECK_NATIONAL_CODE_SERIAL: {
    Step: CheckNationalSerial,
    title: 'registration.verifyByFace',
    former: 'VERIFY_BY_FACE',
  },
};

/** Binds the phone to a customer of the bank, step by step. */
export default function Registration({ navigation }: PageProps<'register'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The back button only dispatches `changeStep`; the new step then arrives through this selector,
  // and the navigation stack stays as it is.
  const { Step, title, former } = steps[useAppSelector(({ registration }) => registration.step)];
  // Called here and not in the steps, because a step is unmounted when the next one appears, and
  // what the hook keeps has to outlast that.
  const form = useRegistration();
  // `flip` goes to the language button and `style` to the frame around the whole page, so that a
  // change of language turns everything at once.
  const { flip, style } = useFlip(1000);
  useMissingConfigs();
  useConfigsLanguage();

  return (
    <Screen>
      <FlipView style={[{ flex: 1 }, style]}>
        <KTVLogoContainer
          headerRotate={false}
          headerLeftView={
            former ? (
              <KTVIcon
                name="back"
                size={24}
                onPress={() => dispatch(registrationActions.changeStep(former))}
              />
            ) : (
              <LanguageToolbar onPress={flip} />
            )
          }
          headerCenterView={title && <KTVTextTilte text={t(title)} />}
          headerRightView={!former && <HelpIcon onPress={() => navigation.navigate('helpScreen')} />}
          logoEllipse
        >
          <IconWithText
            icon={<KTVLogo logoImage="LogoIcon" style={{ marginTop: 38 }} />}
            text={t('common.olvanaBank')}
            subText={t('common.mobileBank')}
          />
          <Step {...form} />
        </KTVLogoContainer>
      </FlipView>
    </Screen>
  );
}
