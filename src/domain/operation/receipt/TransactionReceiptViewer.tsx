/*
 * Shows the result's receipt above a fixed bar, from which one sheet offers saving and leads to a
 * second one for sharing. `useReceiptSharing` supplies the `paper` ref together with the functions
 * that save and share, and the ref goes through `ResultPanel` to the paper, so the bar and the
 * sheets stay out of the picture. What saving and sharing resolve to comes back here and is told
 * in a toast.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ActionButton } from '@/commons/components/ActionButton';
import { ShareOptionsSheet, SheetOption } from '@/commons/components/ShareOptionsSheet';
import { SheetModalNew } from '@/commons/components/SheetModalNew';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { buildReceiptShareMessage } from '../shareUtils';
import { type Result, ResultPanel, sentenceOf } from './ResultPanel';
import { resultItem } from './receiptValues';
import { useReceiptSharing } from './useReceiptSharing';

/**
 * Keyed by what `save` resolves to, so a new outcome there needs its text here.
 */
const saveNotices = {
  saved: 'transactionResult.successfulSave',
  denied: 'transactionResult.storagePermissionErr',
  failed: 'transactionResult.failSave',
} as const;

/** The body of the result modal: the receipt, and the ways to keep it or pass it on. */
export function TransactionReceiptViewer({ onClose, ...result }: Result & { onClose: () => void }) {
  const { t } = useTranslation();
  const { paper, save, shareText, shareImage } = useReceiptSharing();
  // One value for both sheets, so they can't be open together: going from 'options' to 'share'
  // closes the first and opens the second in a single update. Undefined means that both are
  // closed.
  const [sheet, setSheet] = useState<'options' | 'share'>();
  const closeSheet = () => setSheet(undefined);

  // After 'denied' the sheet stays open, so the customer can press download again once storage is
  // permitted. 'saved' and 'failed' both close it.
  const download = async () => {
    const outcome = await save();
    toastService.show(t(saveNotices[outcome]), 2000, outcome === 'saved' ? 'success' : 'failure');
    if (outcome !== 'denied') closeSheet();
  };
  // A share that resolves to false passes without a word. The state of the sheet is left alone in
  // either case.
  const tell = (isShared: boolean) => {
    if (isShared) toastService.show(t('transactionResult.successfulShare'), 2000, 'success');
  };
  // Built at the press, from the receipt as it stands then. The rows go through `resultItem` as
  // they do in `ResultPanel`, so a change to how a row reads reaches the text and the picture
  // alike.
  const asText = () =>
    buildReceiptShareMessage(result.receipt.keyValues?.map(resultItem), {
      description: sentenceOf(result.receipt),
      footer: t('common.olvanaBank'),
    });

  return (
    <View style={styles.viewer}>
      <ScrollView>
        <ResultPanel ref={paper} {...result} />
      </ScrollView>
      <View style={styles.bar}>
        <ActionButton
          label={t('common.mainPage')}
          backgroundColor={colors.orageNew}
          onPress={() => onClose()}
        />
        <Pressable
          accessibilityLabel={t('common.options')}
          onPress={() => setSheet('options')}
          style={styles.options}
        >
          <Row style={{ gap: 4 }}>
            <Text color={colors.orangeTheme}>{t('common.options')}</Text>
            <Picture name="chevron-up" size={20} color={colors.orangeTheme} />
          </Row>
        </Pressable>
      </View>
      <SheetModalNew isOpen={sheet === 'options'} onClose={closeSheet}>
        <View style={{ padding: 16 }}>
          <SheetOption label={t('common.download')} icon="DownloadIcon" onPress={download} />
          <SheetOption label={t('common.share')} icon="ShareIcon" onPress={() => setSheet('share')} />
        </View>
      </SheetModalNew>
      <ShareOptionsSheet
        isOpen={sheet === 'share'}
        onClose={closeSheet}
        onShareText={() => shareText(asText()).then(tell)}
        onShareImage={() => shareImage({ asksForGallery: true }).then(tell)}
      />
    </View>
  );
}

/**
 * The negative margins widen the viewer by 16 at each side and by 14 above and below. The gap
 * around the sheet then comes from the 12 of padding in `ReceiptPaper`, which is part of the
 * picture.
 */
const styles = StyleSheet.create({
  // The paper brings its own margins, in place of the page's.
  viewer: {
    flex: 1,
    alignSelf: 'stretch',
    marginHorizontal: -16,
    marginVertical: -14,
    backgroundColor: colors.white,
  },
  bar: { padding: 12, flexDirection: 'row', gap: 12 },
  options: {
    flex: 1,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: colors.orangeFaded,
  },
});
