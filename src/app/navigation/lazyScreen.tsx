import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';

/** A page whose code is loaded when it is first shown, or ahead of that by `load`. */
export function lazyScreen<Props extends object>(loader: () => Promise<{ default: ComponentType<Props> }>) {
  let loaded: ComponentType<Props> | undefined;
  const load = async () => {
    loaded ??= (await loader()).default;
    return loaded;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once for each page, while the app starts
  function LazyScreenWrapper(props: Props) {
    // Also draws the page again when the language changes.
    const { t } = useTranslation();
    const [Page, setPage] = useState(() => loaded);
    const [failed, setFailed] = useState(false);

    useEffect(() => {
      if (Page || failed) return;
      load().then(
        (page) => setPage(() => page),
        (error) => {
          console.error(error);
          setFailed(true);
        },
      );
    }, [Page, failed]);

    if (Page) return <Page {...props} />;
    return (
      <View style={styles.placeholder}>
        {failed && (
          <>
            <Text align="center">{t('main.connectionError')}</Text>
            <Pressable onPress={() => setFailed(false)}>
              <Text align="center" color={colors.orangeTheme}>
                {t('main.retry')}
              </Text>
            </Pressable>
          </>
        )}
      </View>
    );
  }

  return Object.assign(LazyScreenWrapper, { load });
}

const styles = StyleSheet.create({
  placeholder: { flex: 1, justifyContent: 'center', gap: 20, backgroundColor: colors.white },
});
