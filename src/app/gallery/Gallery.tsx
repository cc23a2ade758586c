/// <reference types="expo/types/metro-require" />
import { type ComponentType, lazy, Suspense, useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { thunk } from 'redux-thunk';
import { Frame } from '@/commons/ui/Frame';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { type Language, resourcesI18n, useTranslation } from '@/i18n';
import { SafeAreaProvider } from '@/platform/safeArea';
import { rootReducer } from '@/store/rootReducer';
import type { Samples } from './samples';

// Each file in `sections` is a page of the gallery, loaded when it is looked at.
const load = require.context('./sections', false, /\.tsx$/, 'lazy');
/**
 * Cuts the leading './' and the trailing '.tsx': './choosing.tsx' becomes 'choosing'.
 */
const nameOf = (file: string) => file.slice(2, -4);
/**
 * The keys are known without loading any section; a module is fetched only when `load` is called
 * with its key.
 */
const files = load.keys();

/** Every widget in all its states, to be looked at in both languages. */
export default function Gallery() {
  const { language } = useTranslation();
  // Read once, since the effect below rewrites the address: the language asked for at the opening
  // must not be lost when that effect first runs with the old one.
  const [query] = useState(() => new URLSearchParams(window.location.search));
  // With `?section=choosing` this finds './choosing.tsx'. A missing or unknown name finds nothing,
  // and the first file is shown.
  const [file, setFile] = useState(
    () => files.find((name) => nameOf(name) === query.get('section')) ?? files[0],
  );
  // A store for the gallery alone, with the app's reducer and thunk but nothing restored into it.
  // It is shared by the sections, so what a widget dispatches outlasts a change of section.
  const store = useMemo(() => createStore(rootReducer, undefined, applyMiddleware(thunk)), []);

  // Only 'en' causes a switch; any other value leaves the language as it is.
  useEffect(() => {
    if (query.get('language') === 'en') resourcesI18n.changeLanguage('en');
  }, [query]);
  // Keeps the address in step with the choice, so that a reload opens the same section in the same
  // language. `replaceState` adds no step to the browser's history.
  useEffect(() => {
    window.history.replaceState(null, '', `?section=${nameOf(file)}&language=${language}`);
  }, [file, language]);

  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <View style={{ flex: 1, backgroundColor: colors.grayLight }}>
          <Frame style={{ backgroundColor: colors.grayApproxSnow }}>
            <View style={{ backgroundColor: colors.grayHeader, padding: 8, gap: 8 }}>
              <Row style={{ flexWrap: 'wrap', gap: 8 }}>
                {files.map((name) => (
                  <Choice
                    key={name}
                    name={nameOf(name)}
                    chosen={name === file}
                    onPress={() => setFile(name)}
                  />
                ))}
              </Row>
              <Row style={{ gap: 8 }}>
                {(['fa', 'en'] satisfies Language[]).map((name) => (
                  <Choice
                    key={name}
                    name={name}
                    chosen={name === language}
                    onPress={() => resourcesI18n.changeLanguage(name)}
                  />
                ))}
              </Row>
            </View>
            <Section key={file} file={file} />
          </Frame>
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * The choice is marked by weight and colour for the eye and by `aria-checked` for whatever reads
 * the page by role.
 */
const Choice = ({ name, chosen, onPress }: { name: string; chosen: boolean; onPress: () => void }) => (
  <Pressable onPress={onPress} role="radio" aria-checked={chosen}>
    <Text
      size={fonts.smallFont}
      weight={chosen ? 'Bold' : 'Medium'}
      color={chosen ? colors.orangeNewLight : 'white'}
    >
      {name}
    </Text>
  </Pressable>
);

/**
 * The gallery passes the file as `key` too, so another choice mounts a new section, and scroll
 * position and widget states start afresh.
 */
function Section({ file }: { file: string }) {
  // `lazy` makes a new component type at each call. Without the memo every render would unmount
  // the samples and lose what was chosen in them.
  const Samples = useMemo(
    () =>
      lazy(async () => {
        // The type is asserted, not checked: a section that exports no `samples` fails only when
        // it is opened.
        const { samples }: { samples: Samples } = await load(file);
        // `lazy` wants a module with a component as `default`, so the table is wrapped in one that
        // draws a card for each entry, in the order in which the section lists them.
        return {
          default: () =>
            Object.entries(samples).map(([name, Sample]) => <Card key={name} name={name} Sample={Sample} />),
        };
      }),
    [file],
  );
  // `Suspense` has no fallback, so the area stays empty until the section has loaded.
  return (
    <ScrollView testID="samples" contentContainerStyle={{ padding: 16, gap: 24 }}>
      <Suspense>
        <Samples />
      </Suspense>
    </ScrollView>
  );
}

/**
 * `Sample` is drawn as an element and not called as a function, which lets each sample use hooks
 * and keep its own state.
 */
const Card = ({ name, Sample }: { name: string; Sample: ComponentType }) => (
  <View style={{ gap: 12 }}>
    <Text role="heading" weight="Bold" size={fonts.largFont} color={colors.grayHeader}>
      {name}
    </Text>
    <Sample />
  </View>
);
