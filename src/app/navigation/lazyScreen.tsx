import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../commons/ui/Pressable';
import { Text } from '../../commons/ui/Text';
import { colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { returnFocus } from '../../platform/focus';
import type { AppNavigation } from '../../state/navigation';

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
    useEffect(() => {
      if (failed) returnFocus();
    }, [failed]);

    if (Page) return <Page {...props} />;
    // A menu is loaded like a page, but has no route that it could leave.
    const { navigation, route } = props as { navigation?: AppNavigation; route?: object };
    return (
      <View style={styles.placeholder}>
        {failed && (
          <>
            <Text align="center">{t('main.connectionError')}</Text>
            <Way text={t('main.retry')} onPress={() => setFailed(false)} />
            {route && navigation?.canGoBack() && (
              <Way text={t('common.goBack')} onPress={navigation.goBack} />
            )}
          </>
        )}
      </View>
    );
  }

  return Object.assign(LazyScreenWrapper, { load });
}

const Way = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable onPress={() => onPress()} style={styles.way}>
    <Text align="center" color={colors.orangeTheme}>
      {text}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  placeholder: { flex: 1, justifyContent: 'center', gap: 8, padding: 20, backgroundColor: colors.white },
  way: { alignSelf: 'center', padding: 12 },
});
