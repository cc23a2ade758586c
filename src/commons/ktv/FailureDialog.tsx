import { useTranslation } from '../../i18n';
import { ModalMessage } from './ModalMessage';

export type FailureProps = {
  /** Or an error that was caught. */
  text: unknown;
  onDismiss: () => void;
};

/** Tells of a failure for as long as there is a text. */
export function FailureDialog({ text, title, onDismiss }: FailureProps & { title?: string }) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      isModalVisible={Boolean(text)}
      title={title ?? t('main.OPFailed')}
      message={text}
      onDismiss={onDismiss}
    />
  );
}
