/*
 * Asks for consent before the customer is sent on to sign. Consent closes the sheet and calls
 * `onOk`; cancelling or dismissing it only closes. The caller owns `isOpen`, so the sheet stays
 * until `closeModal` changes it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ButtonsSection } from '../components/ButtonsSection';
import { BottomSheet } from '../ui/BottomSheet';
import { Picture } from '../ui/Picture';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/**
 * `closeModal` runs on every way out, consent included, so it must not be taken as a sign of
 * refusal.
 */
type Props = { isOpen: boolean; closeModal: () => void; onOk: () => void };

/** Tells that the signing app is about to open. The caller opens it, in `onOk`. */
export function SignModal({ isOpen, closeModal, onOk }: Props) {
  const { t } = useTranslation();
  const title = t('dashboard.cheque.management.digitalSign');
  return (
    <BottomSheet
      isVisible={isOpen}
      onClose={() => closeModal()}
      canSwipe
      accessibilityLabel={title}
      style={styles.sheet}
    >
      <View style={styles.box}>
        <Row style={{ gap: 8 }}>
          <Picture name="DigitalSignIcon" color={colors.orangeTheme} />
          <Text role="heading" size={fonts.largFont} weight="Bold">
            {title}
          </Text>
        </Row>
        <Text color={colors.grayDarker}>{t('dashboard.cheque.management.signConfirmModal')}</Text>
        <ButtonsSection
          submitText={t('common.understood')}
          onSubmit={() => {
            // Closing comes first, so the sheet has been told to go before `onOk` starts, and even
            // if that throws.
            closeModal();
            onOk();
          }}
          onCancel={closeModal}
        />
      </View>
    </BottomSheet>
  );
}

/**
 * The sheet itself is transparent; the white box with its bottom margin is what seems to float.
 */
const styles = StyleSheet.create({
  sheet: { width: '80%', backgroundColor: 'transparent' },
  box: { marginBottom: 24, padding: 16, gap: 16, borderRadius: 16, backgroundColor: colors.white },
});
