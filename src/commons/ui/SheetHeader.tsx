import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import { Pressable } from './Pressable';
import { Row } from './Row';
import { Text } from './Text';
import { colors } from './theme';

type Props = {
  /** The title, at the reading start. */
  children?: ReactNode;
  /** In place of the close text; null leaves its room empty. */
  end?: ReactNode;
  closeText?: string;
  onClose: () => void;
};

/** The line on top of a sheet: its title, and the word that closes it. */
export function SheetHeader({ children, end, closeText, onClose }: Props) {
  const { t } = useTranslation();
  const width = useScreenWidth() * 0.9;
  return (
    <Row style={[styles.header, { width }]}>
      <View style={styles.title}>{children}</View>
      <View style={styles.end}>
        {end === undefined ? (
          <Pressable hitSlop={10} onPress={onClose}>
            <Text align="end" weight="Bold" color={colors.blue}>
              {closeText ?? t('main.close')}
            </Text>
          </Pressable>
        ) : (
          end
        )}
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 44,
    paddingVertical: 4,
    paddingHorizontal: 8,
    gap: 8,
    alignSelf: 'center',
    borderBottomWidth: 1,
    borderColor: '#AFAFAF',
  },
  title: { flex: 1 },
  end: { maxWidth: '40%' },
});
