/*
 * Draws the fields for one kind of customer: a national or customer code, a mobile number and an
 * e-mail address. It keeps no values of its own: accepted changes go up through change, and values
 * and errors come back as props. Codes stored on the phone fill in an empty code field, on opening
 * and after each change of kind. The keyboard leads from the code to the mobile number and on to
 * the address, whose confirm key calls the same submit as the button.
 */
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import { codeIn, mobileIn } from '@/bank/digits';
import { numPadReturnType } from '@/bank/labels';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import type { TextInput } from '@/commons/ui/TextInput';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { getCustomerDataFromStorage } from '@/state/phoneOwner';
import type { CustomerData } from './registrationSlice';
import { CUSTOMER_CODE_LENGTH, type RegistrationProps } from './useRegistration';

type StoredCustomer = Awaited<ReturnType<typeof getCustomerDataFromStorage>>;

export function RegistrationForm({ values, errors, isIranian, change, submit }: RegistrationProps) {
  const { t } = useTranslation();
  const isSending = useAppSelector(({ common }) => common.loading);
  const isConfiguring = useAppSelector(({ user }) => user.loading);
  const mobileField = useRef<ComponentRef<typeof TextInput>>(null);
  const emailField = useRef<ComponentRef<typeof TextInput>>(null);
  const codeName = isIranian ? 'nationalCode' : 'customerCode';

  /** Whoever the phone was activated for last needn't type it all again. */
  const fillIn = useEffectEvent(({ mobileNumber, ...codes }: StoredCustomer) => {
    // Both must be in storage or nothing is filled in: with a customer code but no national code
    // stored, the form for Iranians stays as it is.
    const code = codes[codeName];
    // The keychain may be slower than whoever has begun to type.
    if (code && mobileNumber && !values[codeName]) change({ [codeName]: code, mobileNumber });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the other kind of customer has another code
  useEffect(() => {
    // An effect event sees the values and the kind of the latest render, so a read begun before a
    // switch still fills in the code of the kind shown now, and typing doesn't start the read
    // again.
    getCustomerDataFromStorage().then(fillIn);
  }, [isIranian]);

  const field = (name: keyof CustomerData) => ({
    input: values[name],
    placeholder: t(`common.${name}`),
    errorMessage:
      errors[name] && t(errors[name], { field: t(`common.${name}`), equal: CUSTOMER_CODE_LENGTH }),
  });

  const digitsField = (name: keyof CustomerData, maxLength: number, next: typeof mobileField) =>
    ({
      ...field(name),
      onChangeText: (text: string) => {
        // A text with anything but ASCII digits is dropped whole and the former value stays: after
        // "1234567", the text "1234567." changes nothing. The empty text passes, so the field can
        // be cleared.
        if (/^\d*$/.test(text)) change({ [name]: text });
      },
      reads: name === 'mobileNumber' ? mobileIn : (text: string) => codeIn(text).replace(/-/g, ''),
      maxLength,
      keyboardType: 'numeric',
      returnKeyType: numPadReturnType(),
      next,
    }) as const;

  return (
    <>
      <KTVTextInput
        {...digitsField(codeName, isIranian ? 10 : CUSTOMER_CODE_LENGTH, mobileField)}
        icon="idCard"
      />
      <KTVTextInput {...digitsField('mobileNumber', 11, emailField)} Ref={mobileField} icon="simCard" />
      <KTVTextInput
        {...field('email')}
        Ref={emailField}
        icon="email"
        keyboardType="email-address"
        returnKeyLabel={t('common.confirm')}
        onChangeText={(text) => change({ email: text.replace(/\s/g, '') })}
        onSubmitEditing={submit}
      />
      <KTVButton
        buttonText={t('common.submit')}
        disable={Object.keys(errors).length > 0 || isSending}
        loading={isSending || isConfiguring}
        onPress={submit}
      />
    </>
  );
}
