/*
 * Draws the PIN field of an account from the `fields` of `useAccountPin` and the look that a
 * screen adds. The component keeps no state: typed or spoken text leaves through `onType`, a press
 * of the button through `onRequest`, and the end of the countdown through `onWaitOver`. The
 * results come back as new props.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { fieldLengthLimits } from '@/bank/validationRules';
import { digitsField } from '@/commons/ktv/digitsField';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { PinVoice } from '@/domain/voice/PinVoice';
import { useTranslation } from '@/i18n';
import type { PinLook } from './pinLook';
import type { AccountPin } from './useAccountPin';

/** The field of `useAccountPin`. It has a button where the account's codes come by SMS or from the token. */
export const AccountPinField = memo(function AccountPinField({
  isAsked,
  isCode,
  tokenType,
  value,
  isCodeSent,
  error,
  onType,
  status,
  onRequest,
  onWaitOver,
  dialog,
  placeholder,
  failureTitle,
  virtualAssistant,
  pinRef,
  next,
  onSubmitEditing,
  style,
}: AccountPin['fields'] & PinLook & { failureTitle?: string }) {
  const { t } = useTranslation();
  // Stands after the hook, because `isAsked` may change while the form is open and React needs the
  // same hooks in every render. The dialog goes away together with the field.
  if (!isAsked) return null;
  return (
    <View style={style}>
      <KTVTextInput
        {...digitsField()}
        Ref={pinRef}
        placeholder={placeholder ?? t(`TransferScreen.${isCode ? 'accountOTPPassword' : 'accountPassword'}`)}
        input={value}
        errorMessage={error}
        maxLength={fieldLengthLimits.accountPin.max}
        onChangeText={onType}
        next={next}
        onSubmitEditing={onSubmitEditing}
        secureTextEntry
        tokenType={tokenType}
        isCodeSent={isCodeSent}
        dynPinStatus={status}
        onDynPinPress={() => onRequest()}
        onPinTimerFinished={onWaitOver}
        renderRight={() =>
          virtualAssistant && (
            <PinVoice tokenType={tokenType} status={status} onRequest={() => onRequest()} setInput={onType} />
          )
        }
      />
      <FailureDialog {...dialog} title={failureTitle} />
    </View>
  );
});
