import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ReceiptRow } from '@/api/answers/transfers';
import { ShareOptionsSheet } from '@/commons/components/ShareOptionsSheet';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVHeader } from '@/commons/ktv/KTVHeader';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { Screen } from '@/commons/ktv/Screen';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { buildReceiptShareMessage } from '../shareUtils';
import { ReceiptPanel, type ReceiptPanelProps } from './ReceiptPanel';
import { masked } from './receiptValues';
import { useReceiptSharing } from './useReceiptSharing';

type Props = ReceiptPanelProps & {
  title: string;
  onBack: () => void;
  onShowCartable?: () => void;
  /** What `lead` shows, for the receipt that is shared as text. */
  leadRows?: ReceiptRow[];
  /** Under the receipt, and not in its picture. */
  below?: ReactNode;
  /** It may be shared while it waits for signatures, and then says so. */
  sharesWaiting?: boolean;
  /** Of the picture that is shared, where it differs from the saved one's. */
  sharedFileName?: string;
};

/** A whole page for one receipt. What still waits for signatures is no proof, and can't be shared. */
export function ReceiptPage({
  title,
  onBack,
  onShowCartable,
  leadRows = [],
  below,
  sharesWaiting,
  sharedFileName,
  ...panel
}: Props) {
  const { t } = useTranslation();
  const { hasWorkflow, receipt } = panel.details;
  const rows = [...leadRows, ...(receipt ?? [])];
  // As they are printed: the text goes where the picture goes.
  const sharedRows = panel.masksCards === false ? rows : rows.map(masked);
  const description = panel.details[hasWorkflow ? 'workflowDescription' : 'description'];
  const { paper, isShareReady, save, shareText, shareImage } = useReceiptSharing();
  const [isSheetOpen, setSheetOpen] = useState(false);
  const iconColor = isShareReady ? colors.orangeTheme : 'gray';

  const download = async () => {
    if ((await save()) === 'saved') toastService.show(t('TransferScreen.downloadToastMsg'), 2000, 'success');
    else toastService.show(t('TransferScreen.downloadToastMsgError'), 2000, 'failure');
  };

  return (
    <Screen notchBottomColor={colors.white}>
      <KTVHeader
        rotate={false}
        style={{ backgroundColor: colors.grayHeader }}
        leftView={
          <View style={styles.headerEnd}>
            <KTVIcon name="back" color={colors.orangeTheme} onPress={() => onBack()} />
          </View>
        }
        centerView={
          <Text role="heading" size={fonts.largFont} color={colors.white} align="center" style={styles.title}>
            {title}
          </Text>
        }
        rightView={
          <View style={[styles.headerEnd, styles.actions]}>
            <KTVIcon name="download" size={24} color={iconColor} onPress={download} />
            {(!hasWorkflow || sharesWaiting) && (
              <KTVIcon name="share" size={24} color={iconColor} onPress={() => setSheetOpen(true)} />
            )}
          </View>
        }
      />
      <ScrollView contentContainerStyle={styles.content}>
        <ReceiptPanel ref={paper} {...panel} />
        {below}
        <View style={styles.buttons}>
          {hasWorkflow && onShowCartable && (
            <KTVButton
              buttonText={t('ChequeScreen.showCartable')}
              color="#EDA233"
              onPress={() => onShowCartable()}
            />
          )}
          <KTVButton buttonText={t('main.return')} color={colors.orangeTheme} onPress={() => onBack()} />
        </View>
      </ScrollView>
      <ShareOptionsSheet
        isOpen={isSheetOpen}
        onClose={() => setSheetOpen(false)}
        onShareText={() =>
          shareText(
            buildReceiptShareMessage(sharedRows, {
              description,
              footer: t('main.olvanaBank'),
            }),
          )
        }
        onShareImage={() => shareImage({ name: sharedFileName })}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // Both ends are as wide as two icons, so that the title stands in the middle.
  headerEnd: { width: 76, flexDirection: 'row' },
  // The icons keep their own distance, and a narrow phone needs the header's.
  title: { marginHorizontal: -16 },
  actions: { justifyContent: 'flex-end' },
  content: { paddingTop: 4, paddingBottom: 24 },
  buttons: { marginTop: 5, marginHorizontal: 12, gap: 8 },
});
