import { StyleSheet, View } from 'react-native';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { OverlaySheet } from '@/commons/ktv/OverlaySheet';
import { Text } from '@/commons/ui/Text';
import { AccountPinField } from '@/domain/pin/AccountPinField';
import type { AccountPin } from '@/domain/pin/useAccountPin';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The page holds it, and so decides whether it outlasts the sheet. */
  pin: AccountPin;
  title: string;
  notice: string;
  placeholder?: string;
  buttonText: string;
  closeText?: string;
  /** The page's own rule for the length. Unless given, the button is grey while the field shows a message. */
  isReady?: boolean;
  isSending?: boolean;
  /** Called only with a password of the right length. */
  onSubmit: () => void;
};

/** Asks for the password of the account on which a cheque is drawn. */
export function PasswordModal({
  isVisible,
  onClose,
  pin,
  title,
  notice,
  placeholder,
  buttonText,
  closeText,
  isReady,
  isSending,
  onSubmit,
}: Props) {
  const submit = () => !isSending && (isReady || pin.validate()) && onSubmit();
  return (
    <OverlaySheet
      isVisible={isVisible}
      closeModal={onClose}
      closeText={closeText}
      renderRight={() => <Text>{title}</Text>}
    >
      <View style={styles.form}>
        <Text align="center">{notice}</Text>
        <AccountPinField {...pin.fields} placeholder={placeholder} onSubmitEditing={submit} />
        <KTVButton
          buttonText={buttonText}
          disable={!(isReady ?? !pin.fields.error)}
          loading={isSending}
          onPress={submit}
        />
      </View>
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({
  form: { width: '100%', padding: 16, gap: 16 },
});
