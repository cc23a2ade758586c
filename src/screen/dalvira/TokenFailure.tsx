/*
 * Turns a nullable failure text into a modal: null or an empty text hides it, so the owner closes
 * it by clearing the text in `onDismiss`.
 */
import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';

/** Shows while there is a text. */
export function TokenFailure({ text, onDismiss }: { text: string | null; onDismiss: () => void }) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      isModalVisible={Boolean(text)}
      title={t('main.OPFailed')}
      message={text}
      onDismiss={onDismiss}
    />
  );
}
