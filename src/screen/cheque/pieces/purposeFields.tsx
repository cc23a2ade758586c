/*
 * Two fields that say what a cheque is for: free text, and a reason chosen from a sheet. The
 * caller holds both values. The reason field itself remembers only whether its sheet is open; a
 * choice passes the whole reason up, and its name shows once the caller hands it back.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { TextAreaWithFloatingLabel } from '@/commons/components/TextAreaWithFloatingLabel';
import { Picture } from '@/commons/ui/Picture';
import { colors } from '@/commons/ui/theme';
import type { Reason } from '@/domain/operation/transferMoney/transferMoneySlice';
import { useTranslation } from '@/i18n';
import { ReasonSheet } from './ReasonSheet';

type DescriptionProps = {
  label?: string;
  value: string;
  onChange: (text: string) => void;
  errorText?: string;
};

export function DescriptionField({ label, value, onChange, errorText }: DescriptionProps) {
  const { t } = useTranslation();
  return (
    <View style={styles.field}>
      <TextAreaWithFloatingLabel
        placeholder={label ?? t('common.description')}
        value={value}
        onChangeText={onChange}
        errorText={errorText}
      />
    </View>
  );
}

/**
 * Without `name` the field looks empty, even after a choice.
 */
type ReasonProps = { label: string; name?: string; onChange: (reason: Reason) => void; errorText?: string };

/** What a cheque is for, chosen in the sheet of reasons. */
export function ReasonField({ label, name = '', onChange, errorText }: ReasonProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.field}>
      <InputWithFloatingLable
        placeholder={label}
        value={name}
        errorText={errorText}
        icon={<Picture name="ReasonIcon" color={errorText ? colors.red : colors.grayDarkIcon} />}
        onPress={() => {
          // Another field may still have the focus, and its keyboard would otherwise stay up while
          // the sheet opens.
          Keyboard.dismiss();
          setOpen(true);
        }}
      />
      <ReasonSheet
        isOpen={isOpen}
        onClose={() => setOpen(false)}
        onSelect={(reason) => {
          // Closing comes first, so anything that the caller opens in `onChange` follows the
          // request to close this sheet.
          setOpen(false);
          onChange(reason);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { width: '100%', marginVertical: 8 } });
