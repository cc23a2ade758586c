import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { GET_DYNAMIC_PIN_METHODS, TOKEN_TYPE } from '@/bank/appConstants';
import { toFaDigit } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import { os } from '@/platform/os';
import { Menu } from '../ui/Menu';
import { Pressable } from '../ui/Pressable';
import { Spinner } from '../ui/Spinner';
import { useSecondsLeft } from '../ui/secondsLeft';
import { Text } from '../ui/Text';
import { cardShadowStyle, colors, fonts } from '../ui/theme';

/** The screens take every key but "dalvira" as SMS. */
type PinMethod = { key: 'sms' | 'dalvira' | 'SMS'; name?: string };

/** "init" while nothing is pending, or the time at which the bank accepted the last request. */
export type PinStatus = 'init' | 'loading' | number;

export type PinRequestProps = {
  /** Draws the request of a card's dynamic PIN, whatever the value is. */
  showDynPin?: unknown;
  dynPinStatus?: PinStatus;
  /** Gets no method from the button of an account. */
  onDynPinPress?: (method?: PinMethod) => unknown;
  /** Other banks' cards have no choice of method. */
  isOlvanaCard?: boolean;
  dynPinDisabled?: boolean;
  buttonName?: string;
  /** Another request may be made: the time to set the status back to "init". */
  onPinTimerFinished?: () => void;
  /** The choice of method also opens when this turns true. */
  openMethodSelection?: boolean;
  /** A `TOKEN_TYPE`. */
  tokenType?: number | null;
  onRequestCode?: (() => unknown) | null;
};

type Props = PinRequestProps & {
  editable: boolean;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
};

export const PIN_BUTTON_WIDTH = os === 'android' ? 80 : 90;

/** In English the buttons are at the right end of the field. */
const mirrored: ViewStyle = {
  borderTopLeftRadius: 0,
  borderBottomLeftRadius: 0,
  borderTopRightRadius: 4,
  borderBottomRightRadius: 4,
  borderRightWidth: 0,
  borderLeftWidth: 1,
};

const [SMS, DALVIRA] = GET_DYNAMIC_PIN_METHODS;

/** The buttons at the end of a PIN field that have the bank, or a token, make a PIN for once. */
export function PinRequest({
  showDynPin,
  dynPinStatus: status,
  onDynPinPress,
  isOlvanaCard = true,
  dynPinDisabled = false,
  buttonName,
  onPinTimerFinished,
  openMethodSelection,
  tokenType,
  onRequestCode,
  editable,
  style,
  textStyle,
}: Props) {
  const { t, isRtl } = useTranslation();
  const isReady = status === 'init';
  const isLoading = status === 'loading';
  const left = useSecondsLeft(isReady || isLoading ? undefined : Number(status) || 0, 60, onPinTimerFinished);

  const label = buttonName || t('main.passwordRequest');
  const face = (isGrey: boolean) => ({
    accessibilityLabel: isLoading ? label : undefined,
    'aria-busy': isLoading,
    style: [
      cardShadowStyle,
      { justifyContent: 'center', backgroundColor: isGrey ? '#AFAFAF' : colors.blue },
      style,
      !isRtl && mirrored,
    ] as StyleProp<ViewStyle>,
    children: isLoading ? (
      <Spinner silent size="small" color="white" />
    ) : (
      <Text align="center" size={fonts.smallFont} weight="Bold" color="white" style={textStyle}>
        {isReady ? label : toFaDigit(`00:${String(left).padStart(2, '0')}`)}
      </Text>
    ),
  });

  const isAccount = tokenType === TOKEN_TYPE.TMP || tokenType === TOKEN_TYPE.SFT;
  return (
    <>
      {(isAccount || onRequestCode) && (
        <Pressable
          {...face(!isReady)}
          disabled={!isReady}
          onPress={() => {
            onDynPinPress?.();
            onRequestCode?.();
          }}
        />
      )}
      {showDynPin !== undefined &&
        editable &&
        (isOlvanaCard ? (
          <Menu
            {...face(!isReady || dynPinDisabled)}
            disabled={dynPinDisabled || !(isReady || isLoading)}
            items={[DALVIRA, SMS].map((method) => ({
              title: method.name,
              onPress: () => onDynPinPress?.(method),
            }))}
            offset={{ top: 42 }}
            opens={openMethodSelection}
          />
        ) : (
          <Pressable
            {...face(!isReady || dynPinDisabled)}
            disabled={!isReady}
            onPress={() => onDynPinPress?.({ key: 'SMS' })}
          />
        ))}
    </>
  );
}
