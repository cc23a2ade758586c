import { useState } from 'react';
import { StyleSheet, type TextInputProps, type TextStyle, View } from 'react-native';
import { ordinalInWords } from '../../../bank/persianWords';
import { ErrorHint } from '../../../commons/ui/ErrorHint';
import { Picture } from '../../../commons/ui/Picture';
import { Pressable } from '../../../commons/ui/Pressable';
import { Text } from '../../../commons/ui/Text';
import { TextInput } from '../../../commons/ui/TextInput';
import { colors, fonts } from '../../../commons/ui/theme';
import { type TextKey, useTranslation } from '../../../i18n';
import { useAppSelector } from '../../../state/hooks';
import type { CustomerType } from '../../../domain/cheques/customerTypeSlice';
import { useNameInquiry } from './useNameInquiry';
import { SelectPersonTypeSheet } from './SelectPersonTypeSheet';

type Props = {
  /** The position in the form, from 1. */
  receiverNumber: number;
  /** The `value` of the chosen type of person; empty while none is chosen. */
  idType?: string;
  /** The identifier: a national code, a company's code ... */
  code?: string;
  name?: string;
  /** Without any, no type can be chosen. */
  idTypeOptions?: CustomerType[];
  mappedCustomerTypes?: Record<string, CustomerType>;
  /** For each type, how the name is called and how long a full identifier is. */
  mappedNameAndCodeMaxLength?: Record<string, { name: TextKey; maxLength: number }>;
  onCustomerChange: (value: string) => void;
  onCodeChange?: (text: string) => void;
  /** Also takes the name that the bank knows for a full identifier. */
  onNameChange?: (text: string) => void;
  codeErrorText?: string;
  nameErrorText?: string;
  hasClose?: boolean;
  onClose?: () => void;
};

/** The form for one receiver of a cheque. */
export function ChequeReceiverCardBox({
  receiverNumber,
  idType = '',
  code = '',
  name = '',
  idTypeOptions = [],
  mappedCustomerTypes = {},
  mappedNameAndCodeMaxLength = {},
  onCustomerChange,
  onCodeChange,
  onNameChange,
  codeErrorText,
  nameErrorText,
  hasClose = false,
  onClose,
}: Props) {
  const { t, isRtl } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const type: CustomerType | undefined = mappedCustomerTypes[idType];
  const rule = mappedNameAndCodeMaxLength[idType];

  const sayyadId = useAppSelector(({ digitalCheque }) => digitalCheque.chequeInfo.sayyadId);
  useNameInquiry({ idCode: code, idType, sayyadId }, rule?.maxLength, onNameChange);

  return (
    <View style={styles.card}>
      <Pressable disabled={!idTypeOptions.length} onPress={() => setOpen(true)} style={styles.type}>
        <Picture name="menu-down" size={16} color={colors.disabledText} />
        <Text align="center" color={idType ? colors.darkText : colors.disabledText} style={{ flex: 1 }}>
          {type?.title ?? t('dashboard.cheque.customerType')}
        </Text>
      </Pressable>
      <Field
        label={type?.placeHolder ?? t('dashboard.cheque.nationalCodeCustomerCode')}
        value={code}
        onChangeText={onCodeChange}
        errorText={codeErrorText}
        editable={idType !== ''}
        keyboardType="numeric"
      />
      <Field
        label={t(rule?.name ?? 'dashboard.cheque.fullName')}
        value={name}
        onChangeText={onNameChange}
        errorText={nameErrorText}
        editable={idType !== ''}
      />
      <View style={styles.number}>
        <Text color="#434141">
          {t('dashboard.cheque.receiverNumber', {
            number: isRtl ? ordinalInWords(receiverNumber) : receiverNumber,
          })}
        </Text>
      </View>
      {hasClose && (
        <Pressable accessibilityLabel={t('main.delete')} hitSlop={10} onPress={onClose} style={styles.close}>
          <Picture name="close" color={colors.white} />
        </Pressable>
      )}
      <SelectPersonTypeSheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onSelect={(value) => {
          onCustomerChange(value);
          setOpen(false);
        }}
      />
    </View>
  );
}

type FieldProps = Pick<TextInputProps, 'onChangeText' | 'editable' | 'keyboardType'> & {
  label: string;
  value: string;
  errorText?: string;
};

/** Its label moves to the right end when there is something in it. */
const Field = ({ label, value, onChangeText, errorText, editable, keyboardType }: FieldProps) => (
  <View style={styles.field}>
    <ErrorHint message={errorText} icon="ErrorInfoIcon" iconSize={20} />
    {editable ? (
      <TextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType={keyboardType}
        multiline
        // It wraps, but neither a code nor a name has lines.
        onChangeText={(text) => onChangeText?.(text.replace(/\n/g, ''))}
        placeholder={label}
        size={value ? fonts.smallFont : fonts.mediumFont}
        value={value}
        style={[styles.input, value ? styles.value : styles.hint]}
      />
    ) : (
      <Text color={value ? colors.darkText : colors.disabledText} style={value ? styles.value : styles.hint}>
        {value || label}
      </Text>
    )}
    {value !== '' && (
      <Text aria-hidden={editable} color={colors.orangeTheme} style={styles.caption}>
        {label}
      </Text>
    )}
  </View>
);

const line = { borderBottomWidth: 1, borderBottomColor: '#CBC7C7' };

const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginTop: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 24,
    borderWidth: 1,
    borderColor: colors.grayDarker,
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  type: { ...line, minHeight: 48, paddingRight: 16, flexDirection: 'row', alignItems: 'center' },
  field: { ...line, minHeight: 48, paddingVertical: 8, flexDirection: 'row', alignItems: 'center' },
  // Browsers need to be told that the field is as high as its text.
  input: { lineHeight: 20, fieldSizing: 'content' } as TextStyle,
  value: { width: '60%', textAlign: 'left' },
  hint: { flex: 1, textAlign: 'center' },
  caption: { flex: 1, textAlign: 'right' },
  number: {
    position: 'absolute',
    top: -16,
    right: 16,
    paddingVertical: 3,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: colors.grayDarker,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  close: {
    position: 'absolute',
    top: -14,
    left: -10,
    padding: 2,
    borderRadius: 14,
    backgroundColor: colors.orangeTheme,
  },
});
