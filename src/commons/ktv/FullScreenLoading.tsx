import { View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Layer } from '../ui/Layer';
import { Spinner } from '../ui/Spinner';
import { Text } from '../ui/Text';
import { colors, fonts } from '../ui/theme';

/** Keeps every touch from the page while something is under way. */
export function FullScreenLoading({ loading = false }: { loading?: boolean }) {
  const { t } = useTranslation();
  return (
    <Layer isVisible={loading} shade="#00000090" sudden accessibilityLabel={t('main.pleaseWait')}>
      <View role="status" style={{ alignItems: 'center', gap: 16 }}>
        <Spinner silent />
        <Text size={fonts.largFont} weight="Bold" color={colors.white} align="center">
          {t('main.pleaseWait')}
        </Text>
      </View>
    </Layer>
  );
}
