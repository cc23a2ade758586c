import { useTranslation } from '../../i18n';
import { DialogCard } from '../ui/DialogCard';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors } from '../ui/theme';
import { KTVButton } from './KTVButton';

type Props = {
  isModalVisible: boolean;
  type: 'confirm';
  message: string;
  /** Shows the message exactly as it is. */
  forceMessage: true;
  onPressYes: () => void;
  onPressNo: () => void;
  onDismiss: () => void;
};

export function ModalMessage({ isModalVisible, message, onPressYes, onPressNo, onDismiss }: Props) {
  const { t } = useTranslation();
  return (
    <DialogCard isVisible={isModalVisible} onClose={onDismiss}>
      <Text>{message}</Text>
      <Row style={{ gap: 16 }}>
        <KTVButton buttonText={t('main.yes')} onPress={onPressYes} style={{ flex: 1 }} />
        <KTVButton
          buttonText={t('main.no')}
          onPress={onPressNo}
          color={colors.grayDarkIcon}
          style={{ flex: 1 }}
        />
      </Row>
    </DialogCard>
  );
}
