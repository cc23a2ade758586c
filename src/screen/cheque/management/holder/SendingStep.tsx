/*
 * Wraps an operation's fields in a step that validates, sends and reports. A press runs
 * `validate`, then builds the operation and hands it to `useChequeOperation`, whose state drives
 * the button, the waiting sign and the dialog.
 */
import type { ReactNode } from 'react';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { type TextKey, useTranslation } from '@/i18n';
import type { ChequeOperation } from '../../operations';
import { Step } from '../../pieces/ChequePage';
import { Waiting } from '../../pieces/Waiting';
import { useChequeOperation } from '../../useChequeOperation';

export type SendingProps = {
  button: TextKey;
  isReady?: boolean;
  /** Shows what is wrong, and says whether all is right. */
  validate?: () => boolean;
  /**
   * A function, not a ready operation, so that it is built at the press, from values that have
   * passed `validate`.
   */
  operation: () => ChequeOperation;
  /** On "Cancel", and when the receipt is closed. */
  onLeave: () => void;
  children?: ReactNode;
};

/** A step whose button sends at once. */
export function SendingStep({
  button,
  isReady = true,
  validate,
  operation,
  onLeave,
  children,
}: SendingProps) {
  const { t } = useTranslation();
  // `isShut` turns the button off along with `isReady`, while `isSending` shows it as loading and
  // opens the waiting sign.
  const { send, isSending, isShut, dialog } = useChequeOperation({ onClose: onLeave });

  function submit() {
    // A missing `validate` counts as passed. On false nothing is built or sent.
    if (!validate || validate()) void send(operation());
  }

  return (
    <>
      <Step
        footer={
          <ButtonsSection
            submitText={t(button)}
            disabled={!isReady || isShut}
            loading={isSending}
            onSubmit={submit}
            onCancel={onLeave}
          />
        }
      >
        {children}
      </Step>
      <Waiting isOpen={isSending} />
      {dialog}
    </>
  );
}
