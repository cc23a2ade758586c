/*
 * Draws CVV2, month and year as one block, or nothing. Whether the block shows hangs on `asksCvv2`
 * alone, for the expiry too. Typing is passed on to the form's own handler, and the refs serve
 * only to move the focus.
 */
import { type ComponentRef, useRef } from 'react';
import { digitsIn } from '@/bank/digits';
import { fieldLengthLimits, validationRules } from '@/bank/validationRules';
import { Row } from '@/commons/ui/Row';
import type { TextInput } from '@/commons/ui/TextInput';
import { type Print, PrintField } from '@/domain/pin/CardPinFields';
import type { CardPin } from '@/domain/pin/useCardPin';

type Input = ComponentRef<typeof TextInput>;

/** For the `CardPinFields` of a form that draws `CardData`. */
export const PIN_ALONE = { asksCvv2: false, asksExpiry: false };

/** CVV2 and expiry, where a transfer to another bank wants them. The focus follows the typing. */
export function CardData({ asksCvv2, values, errors, onTypePrint }: CardPin['fields']) {
  const month = useRef<Input>(null);
  const year = useRef<Input>(null);
  // Stands below the hooks, since React needs the same ones in every render.
  if (!asksCvv2) return null;

  const print: Print = {
    values,
    errors,
    onTypePrint(name, text) {
      onTypePrint(name, text);
      const digits = digitsIn(text);
      if (name === 'cvv2' && digits.length === fieldLengthLimits.cvv2.max) month.current?.focus();
      // One digit isn't enough, as 1 may still become 12. Two digits that `checkMonth` refuses
      // keep the focus where they have to be corrected.
      if (name === 'month' && digits.length === 2 && validationRules.checkMonth(digits))
        year.current?.focus();
    },
  };

  return (
    <>
      <PrintField {...print} name="cvv2" next={month} />
      <Row style={{ gap: 12 }}>
        <PrintField {...print} name="month" Ref={month} next={year} style={{ flex: 1 }} />
        <PrintField {...print} name="year" Ref={year} style={{ flex: 1 }} />
      </Row>
    </>
  );
}
