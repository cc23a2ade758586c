/*
 * Wraps a text input for a tag's serial and sets a row of helper links beneath it. The parent owns
 * the value: each edit is reduced by `digitsIn` before `onChange` gets it, and comes back through
 * `value`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { fieldLengthLimits } from '@/bank/validationRules';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { Row } from '@/commons/ui/Row';
import { useTranslation } from '@/i18n';

/**
 * The remaining input props pass through and can replace defaults such as the placeholder or
 * `maxLength`. `input` and `onChangeText` are left out because the field sets them itself, after
 * the spread.
 */
type Props = Omit<ComponentProps<typeof KTVTextInput>, 'input' | 'onChangeText'> & {
  value: string;
  /** Gets ASCII digits. */
  onChange: (etcSerial: string) => void;
  /** The links that help to fill it. */
  children?: ReactNode;
};

const { max } = fieldLengthLimits.etc;

/** The serial of a toll tag. */
export function TagSerialField({ value, onChange, children, style, ...field }: Props) {
  const { t } = useTranslation();
  return (
    <View style={style}>
      <KTVTextInput
        {...digitsField()}
        maxLength={max}
        placeholder={t('ETC.etcSerial')}
        textContentType="none"
        {...field}
        input={value}
        onChangeText={(text) => onChange(digitsIn(text))}
      />
      <Row style={{ justifyContent: 'space-between', flexWrap: 'wrap' }}>{children}</Row>
    </View>
  );
}
