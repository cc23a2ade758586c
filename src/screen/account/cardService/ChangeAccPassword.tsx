/*
 * Collects the current PIN, a new one and its repetition, and sends them to the bank through the
 * shared Confirmation page. What is typed is cut down to digits and kept in one state, with the
 * faults beside it under the same names. Confirmation gets validate to check the PINs, send to
 * make the request, and finish for when it succeeds.
 */
import { type ComponentRef, useRef, useState } from 'react';
import type { Id } from '@/api/rows';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import type { TextInput } from '@/commons/ui/TextInput';
import { Confirmation } from '@/domain/operation/Confirmation';
import { sameId } from '@/domain/records/recordSlice';
import { type TextKey, useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { changeAccPassword } from './cardOperations';
import { findPinFaults, type PinFaults, type Pins } from './pinChange';

/** `accountNumber` is for a loan, which is not among the accounts. */
type Props = PageProps<'changeAccPassword', { accountId: Id; accountNumber: string }>;
type Input = ComponentRef<typeof TextInput>;

/** Changes the PIN that an account has for this app. */
const blank: Pins = { currentPassword: '', newPassword: '', confirmNewPassword: '' };

export default function ChangeAccPassword({ navigation, route }: Props) {
  const { t } = useTranslation();
  const { accountId = '', accountNumber } = route.params ?? {};
  // A loan is not found here, so account stays undefined and the row below falls back to the
  // number from the route.
  const account = useAppSelector((state) => state.account.accounts.find(({ id }) => sameId(id, accountId)));
  const [pins, setPins] = useState(blank);
  const [faults, setFaults] = useState<PinFaults>({});
  // One field takes the ref as next and the following field as Ref, which links the three in the
  // order of filling.
  const second = useRef<Input>(null);
  const third = useRef<Input>(null);

  // The name ties a field to both its value and its message, so it must be the same key in Pins
  // and PinFaults.
  const field = (name: keyof Pins, placeholder: TextKey) => ({
    ...digitsField(),
    secureTextEntry: true,
    placeholder: t(placeholder),
    input: pins[name],
    errorMessage: faults[name] && t(faults[name]),
    onChangeText(text: string) {
      // Both Persian and Latin digits may be typed: '۶۵۴x۳۲۱' becomes 654321.
      setPins((before) => ({ ...before, [name]: digitsIn(text) }));
      // Typing clears the fault of this field alone. The other messages stay until the next
      // validate replaces them all.
      setFaults((before) => ({ ...before, [name]: undefined }));
    },
  });

  function validate() {
    const found = findPinFaults(pins);
    setFaults(found);
    return Object.keys(found).length === 0;
  }

  async function send() {
    const outcome = await changeAccPassword(accountId, pins.currentPassword, pins.newPassword);
    // A refusal gets its short message here, and the outcome still goes back to Confirmation,
    // whatever its end.
    if (outcome.end === 'refused') toastService.show(t('main.opFailure'), 2000, 'failure', 'close');
    return outcome;
  }

  function finish() {
    // This operation has no receipt to show, so a toast tells of the success and the page closes.
    toastService.show(t('main.changePassSuccess'), 2000, 'success', 'tick');
    navigation.goBack();
  }

  return (
    <Confirmation
      title={t('AccountsListScreen.changeAccountPin')}
      rows={[
        { label: t('AccountsListScreen.accountNumber'), value: account?.number ?? accountNumber },
        { label: t('AccountsListScreen.gateway'), value: t('AccountsListScreen.mobileBanking') },
      ]}
      validate={validate}
      send={send}
      onReceipt={finish}
      onUnknown={null}
    >
      <KTVTextInput {...field('currentPassword', 'AccountsListScreen.accountPin')} next={second} />
      <KTVTextInput {...field('newPassword', 'AccountsListScreen.newPass')} Ref={second} next={third} />
      <KTVTextInput {...field('confirmNewPassword', 'AccountsListScreen.confirmPass')} Ref={third} />
    </Confirmation>
  );
}
