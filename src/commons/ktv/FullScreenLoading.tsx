import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Layer } from '../ui/Layer';
import { Pressable } from '../ui/Pressable';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

type Props = {
  loading?: boolean;
  /** The customer gives up, by the button or the back key; without it they have to wait. */
  onBack?: () => void;
};

/** Keeps every touch from the page while something is under way. */
export function FullScreenLoading({ loading = false, onBack }: Props) {
  const { t } = useTranslation();
  return (
    <Layer
      isVisible={loading}
      onClose={onBack && ((by) => by === 'back' && onBack())}
      shade="#00000090"
      sudden
      accessibilityLabel={t('main.pleaseWait')}
    >
      <View role="status" style={{ alignItems: 'center', gap: 16 }}>
        <Spinner silent />
        <Text size={fonts.largFont} weight="Bold" color={colors.white} align="center">
          {t('main.pleaseWait')}
        </Text>
      </View>
      {onBack && (
        <Pressable onPress={onBack} style={styles.cancel}>
          <Text weight="Bold" color={colors.white}>
            {t('common.cancel')}
          </Text>
        </Pressable>
      )}
    </Layer>
  );
}

const styles = StyleSheet.create({
  cancel: {
    marginTop: 24,
    paddingVertical: 10,
    paddingHorizontal: 32,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 4,
    backgroundColor: '#00000090',
  },
});
