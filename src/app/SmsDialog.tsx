/*
 * Lets code outside the component tree put a yes-or-no question to the customer. `showSmsDialog`
 * hands its `resolve` to `ask`, which the mounted dialog points at its own state, and a press
 * calls that same function with the answer.
 */
import { useEffect, useState } from 'react';
import { ModalMessage } from '@/commons/ktv/ModalMessage';
import { useTranslation } from '@/i18n';
import { os } from '@/platform/os';

type Answer = (yes: boolean) => void;

/**
 * Until a dialog is mounted the answer is no, so that the caller isn't left waiting.
 */
let ask = (answer: Answer) => answer(false);

/** Asks whether a request may go by SMS. An iPhone, which sends none by itself, gives no answer. */
export const showSmsDialog = async () =>
  os === 'ios' ? undefined : new Promise<boolean>((resolve) => ask(resolve));

export function SmsDialog() {
  const { byLanguage } = useTranslation();
  const [showSms, setShowSms] = useState<Answer>();

  useEffect(() => {
    // Wrapped in a function because a state setter calls any function it is given: `answer` itself
    // would be run as an updater.
    ask = (answer) => setShowSms(() => answer);
  }, []);

  // `showSms` is the value of this render, so it can still be called after the state is cleared.
  const reply = (yes: boolean) => () => {
    setShowSms(undefined);
    showSms?.(yes);
  };

  return (
    showSms && (
      <ModalMessage
        isModalVisible
        type="confirm"
        forceMessage
        message={byLanguage(
          'امکان اتصال به اینترنت وجود ندارد، آیا تمایل به ارسال درخواست به صورت پیامک دارید؟',
          'There is no internet connection,would you like to send request via SMS?',
        )}
        onPressYes={reply(true)}
        onPressNo={reply(false)}
        onDismiss={reply(false)}
      />
    )
  );
}
