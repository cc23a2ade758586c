/*
 * Asks for the SMS code that an issued card needs, then sends it together with the new PIN.
 * `requestCode` starts the SMS reader and orders the code; reader and keyboard fill the same field
 * through `type`. `send` hands in the code and, once accepted, lets the parent clean up and close.
 * The code is wiped after every attempt, so a refused one has to be entered anew.
 */
import { useEffect, useRef, useState } from 'react';
import type { GiftCardOrder } from '@/api/answers/giftCards';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useAsking } from '@/commons/ktv/useAsking';
import { openAccountHarim } from '@/domain/opening/openAccountHarim';
import { useCodeWait } from '@/domain/opening/useCodeWait';
import { otpSMSRetriever } from '@/domain/pin/smsCodes';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import { type Mode, sendCode } from '../giftCardActions';

const MAX_DIGITS = 26;
const APP_ID = 7;

type Props = {
  isOpen: boolean;
  mode?: Mode;
  order: GiftCardOrder;
  /** The card's new second PIN. */
  pin: string;
  onClose: () => void;
  onDone: () => void;
};

/** A card that has been issued takes a new PIN only with a code from an SMS. */
export function ActivationSheet({ isOpen, mode, order, pin, onClose, onDone }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const wait = useCodeWait();
  const [code, setCode] = useState('');
  const { run, isBusy, fail, dialog } = useAsking();
  const stopReader = useRef<() => void>(undefined);
  // A reader still listening when the sheet unmounts would call `setCode` for a field that is
  // gone.
  useEffect(() => () => stopReader.current?.(), []);

  const type = (text: string) => setCode(digitsIn(text));

  function requestCode() {
    // An earlier code is void from here on. The SMS may be quicker than the bank's answer.
    setCode('');
    // The ref holds the only handle to the running reader, so that one must stop before a new one
    // takes its place.
    stopReader.current?.();
    stopReader.current = otpSMSRetriever(type, true);
    dispatch(
      openAccountHarim({
        cardInfo: { pan: order.pan, expirationDate: order.expirationDate, cvv2: '' },
        amount: '0',
        serviceName: 'ChangePin2',
        mobileNumber: order.mobileNumber,
        AppId: APP_ID,
      }),
    ).catch((text) => {
      // No SMS is to be expected after a refusal, so the listening ends as well.
      stopReader.current?.();
      fail(String(text));
    });
  }

  const send = () =>
    run(async () => {
      // `finally` clears the code on success and failure alike but passes the rejection on, so the
      // lines below run only after a success.
      await sendCode(mode, { id: order.id, pin, code }).finally(() => setCode(''));
      onDone();
      onClose();
      toastService.show(t('GiftCard.pin2Success'), 2000, 'success', 'tick');
    });

  // Closing is ignored while the request runs, so its outcome still finds the sheet open.
  return (
    <>
      <FormSheet isOpen={isOpen} title={t('GiftCard.getActivationCode')} onClose={() => isBusy || onClose()}>
        <KTVTextInput
          {...digitsField()}
          placeholder={t('GiftCard.activationCode')}
          input={code}
          maxLength={MAX_DIGITS}
          onChangeText={type}
          secureTextEntry
          showDynPin
          isOlvanaCard={false}
          {...wait}
          onDynPinPress={requestCode}
        />
        <KTVButton buttonText={t('main.confirm')} disable={!code} loading={isBusy} onPress={send} />
      </FormSheet>
      {dialog}
    </>
  );
}
