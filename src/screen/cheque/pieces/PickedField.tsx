/*
 * Shows a value in a field that opens a sheet when pressed, and holds the open state for that
 * sheet.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { useTranslation } from '@/i18n';

type Props = {
  label: string;
  value: string;
  errorText?: string;
  /**
   * Called on each render, closed or open, so the sheet has to heed isOpen itself.
   */
  sheet: (isOpen: boolean, close: () => void) => ReactNode;
};

/** A field whose value is chosen in a sheet. */
export function PickedField({ label, value, errorText, sheet }: Props) {
  const { isRtl } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={{ marginVertical: 8 }}>
      <InputWithFloatingLable
        placeholder={label}
        value={value}
        errorText={errorText}
        alignment={isRtl ? 'right' : 'left'}
        onPress={() => {
          // Another field may still have the keyboard up when this one is pressed.
          Keyboard.dismiss();
          setOpen(true);
        }}
      />
      {sheet(isOpen, () => setOpen(false))}
    </View>
  );
}
