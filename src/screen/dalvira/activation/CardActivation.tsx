/*
 * Fills `ActivationForm` for a card: `useActivation` supplies the state and the handlers, and the
 * card number is placed above the mobile number as a child. The second stage takes digits, here
 * the code that verifies the mobile number.
 */
import { displayFormatNumber } from '@/bank/bankDirectory';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { isolate } from '@/commons/ui/isolate';
import { Pressable } from '@/commons/ui/Pressable';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { AddTokenParams } from '../add/useAddToken';
import { ActivationForm } from './ActivationForm';
import { useActivation } from './useActivation';

/** Has the bank issue a new token for a card; the add page then takes it onto the phone. */
export default function CardActivation({ route }: PageProps<'dalviraTokenActivation', AddTokenParams>) {
  const { t } = useTranslation();
  const { form, cardNumber, loading, disable, submit, handleCardPress, dialog } = useActivation(
    route.params ?? {},
  );
  const label = t('common.cardInformation.cardNumber');

  // The number cannot be typed; a press on the field calls `handleCardPress` instead. The press is
  // disabled while loading and in the second stage, so the card cannot be changed from here once a
  // code was asked for.
  return (
    <ActivationForm
      form={form}
      codeKind="digits"
      finishText={t('dalvira.serialRequest')}
      disable={disable}
      loading={loading}
      onSubmit={submit}
    >
      <Pressable
        accessibilityLabel={label}
        disabled={form.isSendActivation || loading}
        onPress={handleCardPress}
      >
        <KTVTextInput
          editable={false}
          placeholder={label}
          input={cardNumber && isolate(displayFormatNumber(cardNumber))}
        />
      </Pressable>
      {dialog}
    </ActivationForm>
  );
}
