/*
 * Draws a title bar whose search box grows from the right edge over the title and the back button.
 * One animated value, `opening`, drives the widths and opacities, while `isOpen` and `isMoving`
 * decide what is mounted and can be touched. Typed text stays in this header, and the parent gets
 * each change through `search`, including the empty term once the box has closed.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { KTVIcon } from '@/commons/ktv/KTVIcon';
import { KTVTextTilte } from '@/commons/ktv/KTVTextTilte';
import { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';

type Props = {
  title: string;
  onBack: () => void;
  /** Gets the term in lower case. */
  search: (term: string) => void;
  onChangeFocus?: (focused: boolean) => void;
};

/**
 * Width of the back button and of the closed search box. Both lie 8 from their edge, so the
 * title's margin of 52 + 8 = 60 keeps it clear of them.
 */
const SIDE = 52;

function useHeader(search: Props['search']) {
  const [isOpen, setOpen] = useState(false);
  const [isMoving, setMoving] = useState(false);
  const [text, setText] = useState('');
  // 0 is closed and 1 is open. The ref keeps one value across renders, so a new turn starts from
  // wherever the last one has got to.
  const opening = useRef(new Animated.Value(0)).current;
  const field = useRef<ComponentRef<typeof TextInput>>(null);

  // The field keeps what was typed and only the parent gets lower case: 'Loan' stays on screen
  // while 'loan' is searched for.
  function type(typed: string) {
    setText(typed);
    search(typed.toLowerCase());
  }

  // `isOpen` changes at once but `isMoving` lasts until the animation ends, which keeps the back
  // button mounted while opening and the field while closing.
  function turn(opens: boolean) {
    setOpen(opens);
    setMoving(true);
    if (!opens) field.current?.blur();
    const easing = (opens ? Easing.out : Easing.in)(Easing.quad);
    // The native driver can't animate `width`, so this has to run in JavaScript.
    Animated.timing(opening, { toValue: opens ? 1 : 0, duration: 300, easing, useNativeDriver: false }).start(
      ({ finished }) => {
        // A turn that is interrupted by the opposite one ends here with `finished` false. If it
        // went on, a cancelled opening would focus a field that is closing.
        if (!finished) return;
        setMoving(false);
        // Focus waits for the full width. Closing clears the text last, through `type`, so that
        // the parent's filter is lifted as well.
        if (opens) field.current?.focus();
        else type('');
      },
    );
  }

  return { isOpen, isMoving, text, opening, field, type, turn };
}

/** A header whose search icon widens into a field. Its order is the same in both languages. */
export function ConversationHeader({ title, onBack, search, onChangeFocus }: Props) {
  const { t } = useTranslation();
  const { isOpen, isMoving, text, opening, field, type, turn } = useHeader(search);
  // The back button uses [0.75, 1] to [52, 0]: it keeps 52 until three quarters of the way, has 26
  // at 0.875 and is gone at 1.
  const between = (inputRange: number[], outputRange: number[]) =>
    opening.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // Open, the box leaves 8 on each side: on a screen 360 wide it goes from 52 to 344.
  const width = between([0, 1], [SIDE, useScreenWidth() - 16]);
  const early = { opacity: between([0, 0.1], [0, 1]) };

  return (
    <View style={styles.bar}>
      {(!isOpen || isMoving) && (
        <Animated.View
          style={[styles.back, { width: between([0.75, 1], [SIDE, 0]), opacity: between([0.75, 1], [1, 0]) }]}
        >
          <KTVIcon name="back" size={30} color={colors.orangeTheme} onPress={onBack} />
        </Animated.View>
      )}
      <KTVTextTilte text={title} style={styles.title} />
      <Animated.View style={[styles.search, { width }]}>
        <Animated.View style={[styles.line, early]} />
        {(isOpen || isMoving) && (
          <>
            <Animated.View style={early}>
              <KTVIcon name="close" size={18} color={colors.white} onPress={() => turn(false)} />
            </Animated.View>
            <Animated.View
              pointerEvents={isOpen ? 'auto' : 'none'}
              style={[styles.field, { opacity: between([0.74, 0.75], [0, 1]) }]}
            >
              <TextInput
                ref={field}
                accessibilityLabel={t('common.search')}
                autoCorrect={false}
                color={colors.white}
                onBlur={() => onChangeFocus?.(false)}
                onChangeText={type}
                onFocus={() => onChangeFocus?.(true)}
                returnKeyType="search"
                style={{ flex: 1 }}
                value={text}
              />
            </Animated.View>
          </>
        )}
        <Animated.View style={{ transform: [{ scale: between([0, 1], [1, 18 / 24]) }] }}>
          <KTVIcon
            name="search"
            size={24}
            color={isOpen ? colors.white : colors.orangeTheme}
            touchable={!isOpen}
            onPress={() => turn(true)}
          />
        </Animated.View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 66, justifyContent: 'center', backgroundColor: colors.grayHeader },
  back: { position: 'absolute', left: 8 },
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
  field: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: 8 },
});
