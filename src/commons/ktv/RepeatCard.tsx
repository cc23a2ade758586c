import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { asText, type Told } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { PairRow } from '../ui/PairRow';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = {
  /** For screen readers. */
  name: string;
  /** What nothing can be repeated without. A record that lacks any of it can only be deleted. */
  needs: Told[];
  onPress: () => void;
  onLongPress: () => void;
  children: ReactNode;
};

/** A kept operation, told in `RepeatLine`s. */
export const RepeatCard = ({ name, needs, onPress, onLongPress, children }: Props) => (
  <View style={styles.card}>
    {/* Behind the lines, since one of them may hold a button of its own. */}
    <Pressable
      accessibilityLabel={name}
      onPress={() => needs.every(asText) && onPress()}
      onLongPress={onLongPress}
      style={[StyleSheet.absoluteFill, styles.face]}
    />
    {children}
  </View>
);

type LineProps = { icon: PictureName; label?: string; value?: string; children?: ReactNode };

/** What the record lacks is marked as an error. */
export function RepeatLine({ icon, label, value, children }: LineProps) {
  const { t } = useTranslation();
  const isLacking = !value && !children;
  return (
    <Row pointerEvents="box-none" style={styles.line}>
      <View pointerEvents="none" style={{ flex: 1, paddingVertical: 6 }}>
        <PairRow
          label={
            <>
              <Picture name={icon} size={18} color={colors.orangeTheme} />
              <Text size={fonts.smallFont} color={colors.grayZambezi} style={styles.text}>
                {label || t('main.error')}
              </Text>
            </>
          }
        >
          <Text
            align="end"
            weight="Bold"
            size={fonts.smallFont}
            color={isLacking ? colors.red : colors.blueDark}
            style={styles.text}
          >
            {isLacking ? t('main.error') : value}
          </Text>
        </PairRow>
      </View>
      {children}
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 12, paddingVertical: 8 },
  face: { borderRadius: 8, borderWidth: 1, borderColor: colors.gray, backgroundColor: colors.white },
  line: { minHeight: 32, paddingVertical: 4 },
  text: { flexShrink: 1 },
});
