import { type ComponentRef, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { KTVIcon } from '../../commons/ktv/KTVIcon';
import { KTVTextTilte } from '../../commons/ktv/KTVTextTilte';
import { TextInput } from '../../commons/ui/TextInput';
import { colors } from '../../commons/ui/theme';
import { useTranslation } from '../../i18n';
import { useScreenWidth } from '../../platform/screen';

type Props = {
  title: string;
  onBack: () => void;
  /** Gets the term in lower case. */
  search: (term: string) => void;
};

const SIDE = 52;

function useHeader(search: Props['search']) {
  const [isOpen, setOpen] = useState(false);
  const [text, setText] = useState('');
  const opening = useRef(new Animated.Value(0)).current;
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  function type(typed: string) {
    setText(typed);
    search(typed.toLowerCase());
  }

  function turn(opens: boolean) {
    setOpen(opens);
    const easing = (opens ? Easing.out : Easing.in)(Easing.quad);
    Animated.timing(opening, { toValue: opens ? 1 : 0, duration: 300, easing, useNativeDriver: false }).start(
      ({ finished }) => finished && (opens ? field.current?.focus() : type('')),
    );
  }

  return { isOpen, text, opening, field, type, turn };
}

/** A header whose search icon widens into a field. Its order is the same in both languages. */
export function ConversationHeader({ title, onBack, search }: Props) {
  const { t } = useTranslation();
  const { isOpen, text, opening, field, type, turn } = useHeader(search);
  const width = opening.interpolate({ inputRange: [0, 1], outputRange: [SIDE, useScreenWidth() - 16] });

  return (
    <View style={styles.bar}>
      {!isOpen && (
        <View style={styles.back}>
          <KTVIcon name="back" size={30} color={colors.orangeTheme} onPress={onBack} />
        </View>
      )}
      <KTVTextTilte text={title} style={styles.title} />
      <Animated.View style={[styles.search, { width }]}>
        <Animated.View style={[styles.line, { opacity: opening }]} />
        {isOpen && (
          <>
            <KTVIcon name="close" size={18} color={colors.white} onPress={() => turn(false)} />
            <TextInput
              ref={field}
              accessibilityLabel={t('common.search')}
              autoCorrect={false}
              color={colors.white}
              onChangeText={type}
              returnKeyType="search"
              style={styles.field}
              value={text}
            />
          </>
        )}
        <KTVIcon
          name="search"
          size={isOpen ? 18 : 24}
          color={isOpen ? colors.white : colors.orangeTheme}
          touchable={!isOpen}
          onPress={() => turn(true)}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 66, justifyContent: 'center', backgroundColor: colors.grayHeader },
  back: { position: 'absolute', left: 8, width: SIDE },
  title: { marginHorizontal: SIDE + 8, color: colors.white },
  search: {
    position: 'absolute',
    right: 8,
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    backgroundColor: colors.grayHeader,
  },
  line: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: colors.white },
  field: { flex: 1, minWidth: 0, alignSelf: 'stretch', marginHorizontal: 4 },
});
