import { type ComponentRef, useRef } from 'react';
import { digitsIn } from '../../../bank/digits';
import { fieldLengthLimits, validationRules } from '../../../bank/validationRules';
import { digitsField } from '../../../commons/ktv/digitsField';
import { KTVTextInput } from '../../../commons/ktv/KTVTextInput';
import { Row } from '../../../commons/ui/Row';
import type { TextInput } from '../../../commons/ui/TextInput';
import type { CardPin } from '../../../domain/pin/useCardPin';
import { useTranslation } from '../../../i18n';

type Input = ComponentRef<typeof TextInput>;

const CVV2_LENGTH = fieldLengthLimits.cvv2.max;

/** For the `CardPinFields` of a form that draws `CardData`. */
export const PIN_ALONE = { asksCvv2: false, asksExpiry: false };

/** CVV2 and expiry, where a transfer to another bank wants them. The focus follows the typing. */
export function CardData({ asksCvv2, values, errors, onTypePrint }: CardPin['fields']) {
  const { t } = useTranslation();
  const month = useRef<Input>(null);
  const year = useRef<Input>(null);
  if (!asksCvv2) return null;

  const field = (name: 'cvv2' | 'month' | 'year') => ({
    ...digitsField(),
    placeholder: t(`common.cardInformation.${name}`),
    input: values[name],
    errorMessage: errors[name],
    onChangeText(text: string) {
      onTypePrint(name, text);
      const digits = digitsIn(text);
      if (name === 'cvv2' && digits.length === CVV2_LENGTH) month.current?.focus();
      if (name === 'month' && digits.length === 2 && validationRules.checkMonth(digits))
        year.current?.focus();
    },
  });

  return (
    <>
      <KTVTextInput
        {...field('cvv2')}
        maxLength={CVV2_LENGTH}
        onSubmitEditing={() => month.current?.focus()}
        secureTextEntry
      />
      <Row style={{ gap: 12 }}>
        <KTVTextInput
          {...field('month')}
          Ref={month}
          maxLength={2}
          maxValue={12}
          onSubmitEditing={() => year.current?.focus()}
          style={{ flex: 1 }}
        />
        <KTVTextInput {...field('year')} Ref={year} maxLength={2} style={{ flex: 1 }} />
      </Row>
    </>
  );
}
