/*
 * Draws an operation's result on the same paper as the other receipts, or a spinner in its place
 * until the receipt has come. `isSuccessful` and `workflowDescription` choose the banner's look,
 * while `sentenceOf` supplies its words. The viewer uses `sentenceOf` for the shared text too, so
 * text and picture agree whenever the receipt carries a sentence. The `ref` lands on the paper
 * itself, which keeps everything outside it out of the picture.
 */
import type { ComponentRef, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChequeInfoBox } from '@/commons/chequeKit';
import { isolateNumbers } from '@/commons/ui/isolate';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { TransactionReceipt } from '../transferMoney/transferMoneySlice';
import { ReceiptPaper } from './ReceiptPaper';
import { ReceiverDetails } from './ReceiverDetails';
import { resultItem } from './receiptValues';

export type Result = {
  /** Empty while it is on its way. */
  receipt: TransactionReceipt;
  /**
   * Given by the caller and not read from the receipt, so it decides the banner whatever the
   * receipt's own texts say.
   */
  isSuccessful: boolean;
  /** The rows of the receipt's batch are the receivers of a cheque. */
  hasReceivers?: boolean;
};

/** What has become of the operation. Missing signatures go before all else. */
export const sentenceOf = (receipt: TransactionReceipt) =>
  receipt.workflowDescription || receipt.description || '';

const banners = {
  success: { ground: colors.greenReceipt, color: colors.greenReceiptText, icon: 'TickIcon' },
  waiting: { ground: colors.grayWorkflow, color: colors.blueDarker, icon: 'TickIcon' },
  failure: { ground: colors.redLighter, color: colors.veryDarkRed, icon: 'ExclamationMarkIcon' },
} as const;

/** The receipt of the result modal as it is seen, saved and shared. */
export function ResultPanel({
  ref,
  receipt,
  isSuccessful,
  hasReceivers,
}: Result & { ref?: Ref<ComponentRef<typeof View>> }) {
  const { t } = useTranslation();
  const { keyValues, batchDetails, payaOrSatnaWatermark, workflowDescription } = receipt;
  // Failure is tested first: a refusal that carries a `workflowDescription` keeps the red banner,
  // though that description is still the sentence shown in it. An empty `workflowDescription`
  // counts as none, so a success then turns green.
  const { ground, color, icon } =
    banners[!isSuccessful ? 'failure' : workflowDescription ? 'waiting' : 'success'];
  const sentence = sentenceOf(receipt);
  // `{}` is the sign for "not here yet", and a single key is enough to count as arrived. Fields
  // may therefore still be missing below, which is why rows, batch and sentence each have a
  // fallback or a guard.
  const hasArrived = Object.keys(receipt).length > 0;

  return (
    <ReceiptPaper ref={ref} head={<Picture name="LogoWithTextIcon" size={88} />}>
      {hasArrived ? (
        <>
          <Row role="status" style={[styles.banner, { backgroundColor: ground }]}>
            <Picture name={icon} size={20} color={color} />
            <Text weight="Bold" color={color} align="center" style={{ flexShrink: 1 }}>
              {isolateNumbers(sentence || t(isSuccessful ? 'common.opSuccessful' : 'main.OPFailed'))}
            </Text>
          </Row>
          <View>
            <ChequeInfoBox items={keyValues?.map(resultItem) ?? []} />
            {payaOrSatnaWatermark && <Watermark text={t('transferMoney.payaWarning')} />}
          </View>
          {hasReceivers && !!batchDetails?.rows?.length && <ReceiverDetails data={batchDetails} />}
        </>
      ) : (
        <View role="status" style={styles.waiting}>
          <Text align="center">{t('transactionResult.loading')}</Text>
          <Spinner silent />
        </View>
      )}
    </ReceiptPaper>
  );
}

/**
 * It fills its nearest parent, the view that wraps the rows alone, so it is centred on them and
 * stays clear of the banner and the receivers. Touches pass through it to the rows.
 */
const Watermark = ({ text }: { text: string }) => (
  <View pointerEvents="none" style={styles.overRows}>
    <Text size={fonts.xlargFont} weight="ExtraBold" align="center" style={styles.watermark}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: { minHeight: 44, marginBottom: 12, padding: 10, gap: 8, justifyContent: 'center', borderRadius: 5 },
  waiting: { paddingVertical: 48, gap: 24 },
  overRows: { position: 'absolute', inset: 0, justifyContent: 'center' },
  watermark: { opacity: 0.3, transform: [{ rotate: '-35deg' }] },
});
