import { type ComponentProps, type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { SwitchRow } from '@/commons/ktv/SwitchRow';
import type { TextInput } from '@/commons/ui/TextInput';
import { Confirmation } from '@/domain/operation/Confirmation';
import type { Outcome } from '@/domain/operation/perform';
import { CardPinFields } from '@/domain/pin/CardPinFields';
import type { PinLook } from '@/domain/pin/pinLook';
import { type CardPinOptions, useCardPin } from '@/domain/pin/useCardPin';

type Props<Said> = Omit<ComponentProps<typeof Confirmation<Said>>, 'send' | 'children'> & {
  payment: CardPinOptions;
  /** Of the PIN's field: the token is no choice. */
  smsOnly?: boolean;
  /** From the form. A repeat comes without, and is asked for it here. */
  cardPassword?: string;
  /** Of the switch that keeps a form's payment as a repeat. */
  keepText: string;
  /** What else a repeat has to be given, before the PIN. */
  repeatFields?: (pinRef: PinLook['pinRef']) => ReactNode;
  send: (pin2: string, isRepetitive: boolean) => Promise<Outcome<Said>>;
};

/** The confirmation of a card's payment that was filled in anew, or taken from those that the customer has kept. */
export function RepeatableConfirmation<Said>({
  payment,
  smsOnly,
  cardPassword,
  keepText,
  repeatFields,
  send,
  isReady = true,
  validate = () => true,
  ...page
}: Props<Said>) {
  const pin = useCardPin(payment);
  const pinRef = useRef<ComponentRef<typeof TextInput>>(null);
  const [isRepetitive, setRepetitive] = useState(false);

  return (
    <Confirmation
      {...page}
      isReady={isReady && Boolean(cardPassword || pin.isFilled)}
      validate={() => validate() && (Boolean(cardPassword) || pin.validate())}
      send={() => send(cardPassword || pin.cardInfo.pin2, isRepetitive)}
    >
      {cardPassword ? (
        <SwitchRow text={keepText} value={isRepetitive} onChange={setRepetitive} />
      ) : (
        <>
          {repeatFields?.(pinRef)}
          {Boolean(payment.card) && <CardPinFields {...pin.fields} smsOnly={smsOnly} pinRef={pinRef} />}
        </>
      )}
    </Confirmation>
  );
}
