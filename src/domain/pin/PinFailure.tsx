import { ModalMessage } from '../../commons/ktv/ModalMessage';
import { useTranslation } from '../../i18n';

/** Says why no code has come. */
export function PinFailure({ failure, onDismiss }: { failure: string; onDismiss: () => void }) {
  const { t } = useTranslation();
  return (
    <ModalMessage
      isModalVisible={failure !== ''}
      title={t('main.OPFailed')}
      message={failure}
      onDismiss={onDismiss}
    />
  );
}
