import { ActivityIndicator, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Layer } from '../ui/Layer';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** Keeps every touch from the page while something is under way. */
export function FullScreenLoading({ loading = false }: { loading?: boolean }) {
  const { t } = useTranslation();
  return (
    <Layer isVisible={loading} shade="#00000090" sudden accessibilityLabel={t('main.pleaseWait')}>
      <View role="status" style={{ alignItems: 'center', gap: 16 }}>
        <ActivityIndicator aria-hidden size="large" color={colors.orangeTheme} />
        <Text size={fonts.largFont} weight="Bold" color={colors.white} align="center">
          {t('main.pleaseWait')}
        </Text>
      </View>
    </Layer>
  );
}
