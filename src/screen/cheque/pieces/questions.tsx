/*
 * Asks a yes or no question, in a dialog card or, for deletions, in a bottom sheet. Both
 * containers take `isOpen` for themselves and hand the rest to one shared body, so the buttons
 * behave alike in both. The caller owns the visibility: "no" and closing the container only call
 * `onDissmiss`, which has to turn `isOpen` off.
 */
import { View } from 'react-native';
import { ButtonsSection } from '@/commons/components/ButtonsSection';
import { BottomSheet } from '@/commons/ui/BottomSheet';
import { DialogCard } from '@/commons/ui/DialogCard';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { HeadingProps } from './Heading';

type Wording = { title: string; icon: NonNullable<HeadingProps['icon']>; message: string };

/** "Yes" closes the question, and then runs `onOk`. */
type Props = Wording & { isOpen: boolean; onOk: () => void; onDissmiss: () => void };

/** The title and the text of a dialog. */
export const Message = ({ title, icon, message }: Wording) => (
  <>
    <Row style={{ gap: 8 }}>
      <Picture name={icon} color={colors.orangeTheme} />
      <Text role="heading" size={fonts.largFont} weight="Bold">
        {title}
      </Text>
    </Row>
    <Text align="start" color={colors.grayDarker}>
      {message}
    </Text>
  </>
);

function Question({ onOk, onDissmiss, ...wording }: Omit<Props, 'isOpen'>) {
  const { t } = useTranslation();
  return (
    <>
      <Message {...wording} />
      <ButtonsSection
        submitText={t('common.yes')}
        cancelText={t('common.no')}
        onSubmit={() => {
          // The order matters when `onOk` sets the state for a next question or leaves the page:
          // run afterwards, `onDissmiss` could undo what `onOk` has just done.
          onDissmiss();
          onOk();
        }}
        onCancel={onDissmiss}
      />
    </>
  );
}

export const ConfirmationModal = ({ isOpen, ...question }: Props) => (
  <DialogCard isVisible={isOpen} onClose={question.onDissmiss} title={question.title}>
    <Question {...question} />
  </DialogCard>
);

/**
 * Takes no icon from the caller, since the bin is fixed here.
 */
export const ConfirmDeleteSheet = ({ isOpen, ...question }: Omit<Props, 'icon'>) => (
  <BottomSheet isVisible={isOpen} onClose={question.onDissmiss} canSwipe accessibilityLabel={question.title}>
    <View style={{ padding: 20, gap: 20 }}>
      <Question {...question} icon="TrashIcon" />
    </View>
  </BottomSheet>
);
