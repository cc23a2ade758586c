import {
  type ComponentProps,
  type ComponentRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { convertNumberToEnglish, removeCommas } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { os } from '@/platform/os';
import { ErrorHint, hintStyles } from '../ui/ErrorHint';
import { isLatinWord } from '../ui/fontStyle';
import { Picture, type PictureName } from '../ui/Picture';
import { Pressable } from '../ui/Pressable';
import { Row } from '../ui/Row';
import { Spinner } from '../ui/Spinner';
import { alignText, Text, type TextLook } from '../ui/Text';
import { TextInput, takesNumbers } from '../ui/TextInput';
import { cardShadowStyle, colors, fontMaker, fonts, type Theme, themeColors, themed } from '../ui/theme';
import { PIN_BUTTON_WIDTH, PinRequest, type PinRequestProps } from './PinRequest';

type Bounds = {
  /** Without commas. */
  maxLength?: number;
  /** 0 is no bound. */
  maxValue?: number;
  minValue?: number;
};

type Props = Omit<TextInputProps, 'style' | 'value' | 'onChange' | 'onPress'> &
  Bounds &
  PinRequestProps & {
    /** The text shown; the field keeps none itself. */
    input?: string | null;
    /** Gets the text as it counts: out of bounds it is empty. */
    onChangeText?: (text: string) => void;
    placeholderColor?: string;
    placeholderStyle?: StyleProp<TextStyle>;
    /** Greys the fixed text only. A field without typing is not `editable`; it leaves presses to what holds it. */
    disable?: boolean;
    Ref?: ComponentProps<typeof TextInput>['ref'];
    /** The field to which the return key leads, in place of `onSubmitEditing`. */
    next?: RefObject<ComponentRef<typeof TextInput> | null>;
    reads?: ComponentProps<typeof TextInput>['reads'];
    errorMessage?: string | null;
    icon?: PictureName;
    iconSize?: number;
    /** A fixed text, such as a unit. */
    rightText?: string;
    rightTextStyle?: StyleProp<TextStyle>;
    renderRight?: () => ReactNode;
    isLoading?: boolean;
    /** Counts in English only. */
    forceTextAlignLeft?: boolean;
    /** For words: "start". Without it the text stands at the left, as numbers and passwords do. */
    align?: TextLook['align'];
    inputStyle?: StyleProp<TextStyle>;
    style?: StyleProp<ViewStyle>;
    handlePasteBug?: boolean;
    /** The bank has sent a code: a slow SMS may come after the wait, and is typed all the same. */
    isCodeSent?: boolean;
    /** Whether an eye shows the hidden text. */
    hasEye?: boolean;
    theme?: Theme;
  };

const font = { ...fontMaker(fonts.primaryFontFamily, fonts.weightMedium), fontSize: fonts.mediumFont };

const styleConstructor = themed('stylesheet.component.commons.components.KTVTextInput', {
  containerStyle: {
    height: 41,
    borderWidth: 1,
    borderColor: '#707070',
    borderRadius: 3,
    backgroundColor: colors.white,
  },
  inputFieldContainerStyle: {
    flex: 1,
    height: '100%',
    justifyContent: 'center',
    paddingHorizontal: 8,
    gap: 6,
  },
  dynPinContainerStyle: { height: 39, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  dynPinStyle: { width: PIN_BUTTON_WIDTH, borderRightWidth: 1, borderColor: '#707070' },
  tooltipTextStyle: hintStyles.text,
  tooltipStyle: hintStyles.box,
  secendPlaceholder: {
    ...fontMaker(fonts.primaryFontFamily, fonts.weightBold),
    fontSize: fonts.smallFont,
    maxWidth: '50%',
    textAlign: 'center',
    color: colors.orangeTheme,
  },
  textInputStyle: { ...font, flex: 1, minWidth: 0, alignSelf: 'stretch', color: colors.black },
});

const overlay = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' } as const;

/**
 * For up to two lines in a field. Lower ones would cut "آ" and "گ" on iPhones. Two of these need a point more than the
 * borders leave, and a phone would drop the second: so the text may reach into the borders.
 */
export const twoLines = { lineHeight: 20, marginVertical: -1 };

/** A placeholder stands in the middle; a long one moves aside from the icon or the eye, and then wraps. */
const centred = { ...twoLines, flexShrink: 1, paddingHorizontal: 2, textAlign: 'center' } as const;
const pictureRoom = { width: 38 };
const givesWay = { flexShrink: 100_000 };

const onFirstLine = { alignSelf: 'flex-start', marginTop: 10 } as const;

/** In a browser: what is within a touchable must not take the focus itself. */
const untouchable = { disabled: true };

/** Callers choose the colour and the side of the text, not its font. */
const fixedStyle = { ...font, margin: 0, padding: 0, borderWidth: 0, backgroundColor: 'transparent' };

function check(text: string, { maxLength, maxValue, minValue }: Required<Bounds>) {
  const plain = removeCommas(text);
  const value = Number(convertNumberToEnglish(plain));
  const isOut =
    (maxValue !== 0 && value > maxValue) || (minValue !== 0 && value < minValue) || plain.length > maxLength;
  return isOut ? '' : text;
}

/** The keyboard stays open on the way: closed and opened again, it would make the page jump twice. */
const leadTo = (next: NonNullable<Props['next']>) =>
  ({
    submitBehavior: 'submit',
    onSubmitEditing: () => (next.current ? next.current.focus() : Keyboard.dismiss()),
  }) as const;

/** The text field of the older screens, with all that their PIN fields need. */
export function KTVTextInput({
  input,
  onChangeText,
  placeholder = 'placeholder',
  placeholderColor = '#969696',
  placeholderStyle,
  maxLength = 10000,
  maxValue = 0,
  minValue = 0,
  secureTextEntry = false,
  hasEye = true,
  editable = true,
  disable = false,
  Ref,
  next,
  reads,
  errorMessage,
  icon,
  iconSize = 24,
  rightText,
  rightTextStyle,
  renderRight,
  isLoading = false,
  forceTextAlignLeft = true,
  align,
  inputStyle,
  style,
  handlePasteBug = false,
  isCodeSent = false,
  theme,
  ...rest
}: Props) {
  const { t, isRtl } = useTranslation();
  const [isRevealed, setRevealed] = useState(false);
  const styles = styleConstructor(theme);

  // Some Android phones let nobody paste into a field whose text has never changed.
  const change = useEffectEvent((text: string) => onChangeText?.(text));
  useEffect(() => {
    if (os !== 'android' || !handlePasteBug) return;
    change('1');
    const timer = setTimeout(() => change(''), 100);
    return () => clearTimeout(timer);
  }, [handlePasteBug]);

  const { dynPinStatus, keyboardType, multiline, tokenType } = rest;
  // The code of such an account comes by SMS, once it has been asked for.
  const isLocked =
    tokenType === TOKEN_TYPE.TMP && (dynPinStatus === 'loading' || (dynPinStatus === 'init' && !isCodeSent));
  // The field itself minds the length of a number, whose separators don't count.
  const bounds = { maxLength: reads || takesNumbers(keyboardType) ? 10000 : maxLength, maxValue, minValue };
  const hasSwitch = secureTextEntry && hasEye;
  const hasPicture = hasSwitch || Boolean(icon);
  const usualSide = isRtl || forceTextAlignLeft ? 'left' : 'right';

  return (
    <Row style={[cardShadowStyle, styles.containerStyle, style]}>
      <Row pointerEvents={editable ? 'auto' : 'box-only'} style={styles.inputFieldContainerStyle}>
        {icon && <Picture name={icon} size={iconSize} color={themeColors.secondaryColor} />}
        {input && placeholder ? (
          <Text
            aria-hidden={editable}
            numberOfLines={2}
            style={multiline ? [styles.secendPlaceholder, onFirstLine] : styles.secendPlaceholder}
            keepsDigits={isLatinWord(placeholder)}
          >
            {placeholder}
          </Text>
        ) : null}
        <TextInput
          accessibilityLabel={placeholder}
          autoCapitalize="none"
          textContentType="password"
          {...rest}
          {...(next && leadTo(next))}
          {...(editable ? null : untouchable)}
          // No return key leads to a field that can't be typed into.
          ref={editable && !isLocked ? Ref : undefined}
          autoComplete="off"
          autoCorrect={false}
          editable={editable && !isLocked}
          maxLength={maxLength}
          onChangeText={(text) => onChangeText?.(check(text, bounds))}
          reads={reads}
          secureTextEntry={secureTextEntry && !isRevealed}
          value={input ?? ''}
          style={[
            styles.textInputStyle,
            { textAlign: align ? alignText(align, isRtl) : usualSide },
            inputStyle,
            keyboardType === 'numeric' && { textAlign: 'left' },
            fixedStyle,
            multiline && { marginVertical: 8 },
          ]}
        />
        {hasSwitch && (
          <Pressable
            accessibilityLabel={t('common.show')}
            aria-checked={isRevealed}
            hitSlop={15}
            onPress={() => setRevealed(!isRevealed)}
            role="switch"
          >
            <Picture name={isRevealed ? 'OpenEyeIcon' : 'CloseEyeIcon'} />
          </Pressable>
        )}
        {renderRight?.()}
        {!!rightText && (
          <Text color={disable ? '#AFAFAF' : '#707070'} style={rightTextStyle}>
            {rightText}
          </Text>
        )}
        <ErrorHint
          message={errorMessage}
          textStyle={styles.tooltipTextStyle}
          boxStyle={styles.tooltipStyle}
        />
        {!input && (
          <Row aria-hidden={editable} pointerEvents="none" style={overlay}>
            {hasPicture && <View style={[pictureRoom, !icon && givesWay]} />}
            <Text
              numberOfLines={2}
              style={[inputStyle, font, centred, { color: placeholderColor }, placeholderStyle]}
              keepsDigits={isLatinWord(placeholder)}
            >
              {placeholder}
            </Text>
            {hasPicture && <View style={[pictureRoom, !hasSwitch && givesWay]} />}
          </Row>
        )}
      </Row>
      <PinRequest
        {...rest}
        editable={editable}
        style={[styles.dynPinContainerStyle, styles.dynPinStyle]}
        textStyle={placeholderStyle}
      />
      {isLoading && (
        <View style={[overlay, { backgroundColor: '#00000050' }]}>
          <Spinner silent color="white" />
        </View>
      )}
    </Row>
  );
}
