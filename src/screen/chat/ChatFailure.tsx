import { useIsFocused } from '@react-navigation/native';
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';

/** Tells of a failure while there is one and its page is in front. */
export function ChatFailure({ text, onDismiss }: { text: string; onDismiss: () => void }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  return (
    <ModalMessage
      isModalVisible={isFocused && !!text}
      title={t('main.OPFailed')}
      message={text}
      onDismiss={onDismiss}
    />
  );
}
