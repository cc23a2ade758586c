import type { ComponentRef, ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ReceiptRow } from '@/api/answers/transfers';
import { isPersian } from '@/bank/validators';
import { IconWithText } from '@/commons/components/IconWithText';
import { isolateNumbers } from '@/commons/ui/isolate';
import { PairRow } from '@/commons/ui/PairRow';
import { Picture } from '@/commons/ui/Picture';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { ReceiptDetails } from '../perform';
import { ReceiptPaper } from './ReceiptPaper';
import { receiptValue } from './receiptValues';
import { STAMP_SIZE, Stamp } from './Stamp';

export type ReceiptPanelProps = {
  details: ReceiptDetails;
  /** False where the customer may see the cards whole. */
  masksCards?: boolean;
  /** "top" keeps the stamp off the children of a long receipt. */
  stampPlace?: 'middle' | 'top';
  /** Under the bank's name, in place of the app's. */
  caption?: string;
  /** Printed before the rows. */
  lead?: ReactNode;
  /** Printed after the rows. */
  children?: ReactNode;
};

const banners = {
  done: { ground: colors.grayDarkReceipt, color: colors.green, icon: 'check' },
  refused: { ground: colors.grayDarkReceipt, color: colors.red, icon: 'plus' },
  waiting: { ground: colors.grayWorkflow, color: colors.blueDarker, icon: 'check' },
} as const;

const shades = [colors.grayApproxSnow, colors.grayDarkReceipt];

/** A receipt as it is seen, saved and shared. What still waits for signatures gets no stamp. */
export function ReceiptPanel({
  ref,
  details: { hasWorkflow, isError, description, workflowDescription, receipt },
  masksCards,
  stampPlace = 'middle',
  caption,
  lead,
  children,
}: ReceiptPanelProps & { ref?: Ref<ComponentRef<typeof View>> }) {
  const { t } = useTranslation();
  const { ground, color, icon } = banners[hasWorkflow ? 'waiting' : isError ? 'refused' : 'done'];
  const status = hasWorkflow ? workflowDescription : description;
  const logo = (
    <IconWithText
      icon={<Picture name="LogoIcon" size={64} style={{ marginBottom: 6 }} />}
      text={t('LoginScreen.bankOlvana')}
      subText={caption ?? t('LoginScreen.mobileBank')}
    />
  );

  return (
    <ReceiptPaper ref={ref} head={logo}>
      {!!status && (
        <Row role="status" style={[styles.banner, { backgroundColor: ground }]}>
          <Picture name={icon} size={16} color={color} style={icon === 'plus' && styles.tilted} />
          <Text size={fonts.smallFont} color={color} align="center" style={{ flexShrink: 1 }}>
            {isolateNumbers(status)}
          </Text>
        </Row>
      )}
      {lead}
      <View style={!hasWorkflow && styles.stamped}>
        {receipt?.map((row, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: labels may repeat, and rows keep their places
          <Line key={index} row={row} masksCards={masksCards} shade={shades[index % 2]} />
        ))}
        {children}
        {!hasWorkflow && (
          <View pointerEvents="none" style={[styles.stampArea, styles[stampPlace]]}>
            <Stamp isError={!!isError} />
          </View>
        )}
      </View>
    </ReceiptPaper>
  );
}

function Line({ row, masksCards, shade }: { row: ReceiptRow; masksCards?: boolean; shade: string }) {
  const { t } = useTranslation();
  const value = receiptValue(row, masksCards);
  return (
    <PairRow
      style={[styles.row, { backgroundColor: shade }]}
      label={
        <Text size={fonts.smallFont} weight="Bold" color={colors.black} style={styles.text}>
          {row.label}
        </Text>
      }
    >
      {value !== '' && (
        <Text
          size={fonts.smallFont}
          weight="Bold"
          color={colors.blueDark}
          numberOfLines={5}
          // It stands at the end of its row, and its lines run as its own language does.
          style={[styles.text, { textAlign: isPersian(value) ? 'right' : 'left' }]}
        >
          {isolateNumbers(value)}
        </Text>
      )}
      {row.type === 'Amount' && <Text color={colors.orangeTheme}>{t('main.rial')}</Text>}
    </PairRow>
  );
}

const strip = {
  // A shadow would come out as a dark smear in a browser's picture.
  borderWidth: 1,
  borderColor: colors.grayLightBorder,
  minHeight: 35,
  paddingVertical: 6,
  paddingHorizontal: 10,
  borderRadius: 5,
};

const styles = StyleSheet.create({
  banner: { ...strip, marginBottom: 8, gap: 6, justifyContent: 'center' },
  tilted: { transform: [{ rotate: '22.5deg' }] },
  row: { ...strip, marginBottom: 2 },
  text: { flexShrink: 1 },
  stamped: { minHeight: STAMP_SIZE },
  stampArea: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  middle: { top: 0, bottom: 0, justifyContent: 'center' },
  top: { top: '15%' },
});
