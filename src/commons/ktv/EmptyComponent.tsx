import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Text } from '../ui/Text';
import { cardShadowStyle } from '../ui/theme';
import { ListFooterComponent } from './ListFooterComponent';

type Props = { text?: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Stands over a list that could not be loaded, whether or not it still has its former rows. */
export function LoadFailure({ text, style }: Pick<Props, 'text' | 'style'>) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={[styles.failure, style]}>
      <Text weight="Bold" color="#063F60" align="center">
        {t('common.listNotLoaded')}
      </Text>
      <Text color="#063F60" align="center">
        {text}
      </Text>
    </View>
  );
}

type Loading = { failure: string; isLoading: boolean; load: () => void; style?: StyleProp<ViewStyle> };

/** Stands in the place of what a page lacks after a failed `usePageLoad`: why, and the way to try again. */
export function LoadAgain({ failure, isLoading, load, style }: Loading) {
  const { t } = useTranslation();
  return (
    <View style={[{ gap: 10 }, style]}>
      {failure ? <LoadFailure text={failure} /> : null}
      <ListFooterComponent
        text={t('main.retry')}
        loading={isLoading}
        onPress={load}
        style={cardShadowStyle}
      />
    </View>
  );
}

/** Stands in a list that has nothing to show. */
export const EmptyComponent = ({ text, style, textStyle }: Props) => (
  <View style={[styles.box, style]}>
    <Text weight="Bold" color="#063F60" align="center" style={textStyle}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    padding: 8,
    marginTop: 40,
    marginBottom: 16,
    marginHorizontal: 20,
    justifyContent: 'center',
    backgroundColor: '#EEDCB2',
  },
  failure: { padding: 10, gap: 4, backgroundColor: '#EEDCB2' },
});
