/*
 * Takes the one-time code, sends it with the ticket of the password step, and hands over to
 * onSuccess once the bank has accepted it. Another code can be asked for when the countdown of
 * useAwaitedCode has reached zero; that may bring a new ticket, which replaces the former one for
 * later requests. Failures of both requests end in the dialog of LoginFrame.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { digitsIn, toFaDigit } from '@/bank/digits';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { formStyle } from '@/commons/ktv/LogoFrame';
import { Text } from '@/commons/ui/Text';
import { themeColors } from '@/commons/ui/theme';
import { headerIcon } from '@/domain/gate/headerIcons';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useBackKey } from '@/state/navigation';
import { LoginFrame } from './LoginFrame';
import { isRefusal, loginByOtp, readLoginFailure, resendOtpCode, ticketOf } from './loginActions';
import type { Credentials } from './storedLogin';
import { useAwaitedCode } from './useAwaitedCode';

/** What the password step has sent, and what the bank has answered. */
export type PasswordStep = { credentials: Credentials; loginStatus: number | undefined; ticket?: string };

type Props = PasswordStep & {
  onBack: () => void;
  /**
   * Awaited by confirm, so a rejection here is reported like a refused code and frees the button
   * again.
   */
  onSuccess: (step: PasswordStep) => Promise<void>;
};

/** The second step of the login: the code that the bank has sent by SMS. */
export function CodeStep({ onBack, onSuccess, ...passwordStep }: Props) {
  const { username, password } = passwordStep.credentials;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { isOTPLoginLoading, isOTPResendLoading } = useAppSelector(({ loginScreen }) => loginScreen);
  const [failure, setFailure] = useState('');
  /** The bank has taken the code: it must not get it again before the next page opens. */
  const [isLeaving, setLeaving] = useState(false);
  const [ticket, setTicket] = useState(passwordStep.ticket);
  // Date.now is passed uncalled, so React calls it once, on mount, for the starting time.
  const [sentAt, setSentAt] = useState(Date.now);
  const [codesAsked, setCodesAsked] = useState(1);
  const { otp, setOtp, remainTimeCanResendSMS } = useAwaitedCode(sentAt, codesAsked);
  // The field takes up to 8 digits but 6 are enough: five keep the button disabled, while six,
  // seven or eight enable it.
  const isComplete = otp.length >= 6;
  const isBusy = isOTPLoginLoading || isLeaving;

  useBackKey({ onPress: onBack });

  const confirm = async () => {
    try {
      await dispatch(loginByOtp(username, otp, ticket));
      // Set before onSuccess starts, so that the button stays busy although the request itself is
      // over.
      setLeaving(true);
      await onSuccess(passwordStep);
    } catch (error) {
      // onSuccess may have failed after the code was taken; without this the button would stay
      // busy for good.
      setLeaving(false);
      setFailure(readLoginFailure(error, 'common.codeMayBeSpent').message);
    }
  };

  const resend = async () => {
    // The next code makes it void, and may be here before the bank's answer, or without one.
    setOtp('');
    // Raised before the request goes out, so that useAwaitedCode has the new count while the
    // answer is still pending.
    setCodesAsked(codesAsked + 1);
    try {
      const { data } = await dispatch(resendOtpCode(username, password, ticket));
      // An answer without a ticket leaves the former one in use.
      setTicket(ticketOf(data) ?? ticket);
      toastService.show(t('LoginScreen.otpSent'), 2000, 'success', 'tick');
      // Only a successful answer moves the time; after a failure the hook goes on with the former
      // one.
      setSentAt(Date.now());
    } catch (error) {
      // After a refusal the former code still holds. Here otp is the value from when the button
      // was pressed, so '482139' comes back into an empty field, but anything typed meanwhile
      // stays. When no answer came, a new code may be on its way, and the field is left as it is.
      if (isRefusal(error)) setOtp((typed) => typed || otp);
      setFailure(readLoginFailure(error).message);
    }
  };

  return (
    <LoginFrame
      headerRotate={false}
      headerLeftView={<KTVIcon name="back" {...headerIcon} onPress={onBack} />}
      headerCenterView={<KTVTextTilte text={t('LoginScreen.otpHeader')} />}
      failure={failure}
      onFailureRead={() => setFailure('')}
    >
      <View style={formStyle}>
        <Text align="center">{t('LoginScreen.enterOtp')}</Text>
        <KTVTextInput
          input={otp}
          onChangeText={(text) => setOtp(digitsIn(text))}
          maxLength={8}
          placeholder={t('LoginScreen.otp')}
          keyboardType="numeric"
          textContentType="oneTimeCode"
          returnKeyType="go"
          onSubmitEditing={isComplete && !isBusy ? confirm : undefined}
        />
        <KTVButton
          buttonText={t('LoginScreen.confirm')}
          disable={!isComplete}
          loading={isBusy}
          onPress={confirm}
        />
        <KTVButton
          buttonText={t('LoginScreen.resendOtp')}
          color={themeColors.secondaryColor}
          disable={remainTimeCanResendSMS > 0}
          loading={isOTPResendLoading}
          onPress={resend}
        />
        {remainTimeCanResendSMS > 0 && (
          <Text align="center" color={themeColors.secondaryColor}>
            {toFaDigit(`00:${String(remainTimeCanResendSMS).padStart(2, '0')}`)}
          </Text>
        )}
      </View>
    </LoginFrame>
  );
}
