/*
 * Has a code sent to the applicant's mobile number, takes it from the SMS or the keyboard, and
 * lets the bank verify it. Requesting and confirming share one asking, and status tells them
 * apart: it is 'loading' from the start of a request, then the time at which the code went out,
 * then 'init' again. After a success the tracking code takes the field's place for a while before
 * step 3 opens.
 */
import { useState } from 'react';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import type { PinStatus } from '@/commons/ktv/PinRequest';
import { useAsking } from '@/commons/ktv/useAsking';
import { APP_ID } from '@/domain/pin/dynamicPin';
import { activationSmsCodeRetriever } from '@/domain/pin/smsCodes';
import { InfoBox, StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { settings } from '@/platform/settings';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { REQUEST_TYPE, sendCode, verificationFaceCode } from '../openAccountActions';
import { TransactionCode } from '../pieces/TransactionCode';
import { useSmsCode } from '../pieces/useSmsCode';
import { useSteps } from '../pieces/useSteps';
import { endIdentityCheck } from './endIdentityCheck';

const INFO =
  'کاربر گرامی؛ جهت تکمیل فرآیند احراز هویت، لطفا ابتدا از طریق گزینه «درخواست کد» نسبت به دریافت کد تایید اقدام نموده و سپس کد پیامک شده به شماره همراه خود را وارد نمایید.';

/** Time to note the tracking code. */
const PAUSE = 3000;

/** Step 2 ends: the applicant proves to hold the mobile number, and gets the tracking code. */
export default function PhoneConfirmation() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const steps = useSteps();
  const mobileNumber = useAppSelector(({ openAccount }) => openAccount.mobileNumber);
  const [status, setStatus] = useState<PinStatus>('init');
  const [isDone, setDone] = useState(false);
  // Runs when the field's timer ends and when a dialog is dismissed. A failed request leaves
  // status at 'loading', and it is the dismissal that makes a new request possible.
  const endWait = () => setStatus('init');
  const asking = useAsking({ onDismiss: endWait });
  const sms = useSmsCode(12);
  const body = { mobileNumber, customerCIF: settings.customerCIF, requestType: REQUEST_TYPE, appId: APP_ID };
  // A busy asking with status 'loading' is the code request; any other is the confirmation, and
  // only that covers the whole screen.
  const isConfirming = asking.isBusy && status !== 'loading';

  const requestCode = () =>
    asking.run(async () => {
      setStatus('loading');
      // An earlier code goes before the new one is requested, so the two can't be mixed up.
      sms.clear();
      await dispatch(sendCode(body));
      // Reached only when sendCode succeeds, so a refused request neither sets a start time nor
      // listens for an SMS.
      setStatus(Date.now());
      sms.listen(activationSmsCodeRetriever);
    });

  const confirm = () =>
    asking.run(async () => {
      // The code is read into the request before finally clears the field, so it goes out whole
      // and is gone afterwards, accepted or refused. A refusal throws, and no tracking code is
      // asked for.
      await dispatch(verificationFaceCode({ ...body, password: sms.code })).finally(sms.clear);
      await dispatch(endIdentityCheck());
      // Keeps the button loading through the pause of 3 seconds, when asking is no longer busy.
      setDone(true);
      steps.goOn('openAccountIDConfirmation', PAUSE);
    });

  return (
    <StepPage
      title={t('OpenAccount.phoneConfirmation')}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={sms.code.length < 5}
          loading={isConfirming || isDone}
          onPress={confirm}
        />
      }
    >
      <InfoBox text={INFO} isPersian />
      {isDone ? (
        <TransactionCode />
      ) : (
        <KTVTextInput
          {...sms.field}
          placeholder="کد تایید"
          buttonName="درخواست کد"
          dynPinStatus={status}
          onRequestCode={requestCode}
          onPinTimerFinished={endWait}
        />
      )}
      <FullScreenLoading loading={isConfirming} />
      {asking.dialog}
    </StepPage>
  );
}
