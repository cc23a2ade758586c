/*
 * Draws a password field that is either open at once, for a fixed password, or opens only after a
 * code was requested. A press checks the form against the service's row, reports what is missing,
 * and then dispatches the request or leaves it to the caller. The accountOtp slice tells whether a
 * request is under way and the timer slice whether the wait is over; together they lock the button
 * and the field. The form's contents at the time of asking are remembered, and a later change
 * voids the code.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { getFieldsHasError, getServiceData, type OtpField } from '@/bank/accountOtpServices';
import { TOKEN_TYPE } from '@/bank/appConstants';
import { digitsIn, toPersian } from '@/bank/digits';
import { LabelledBox } from '@/commons/ui/LabelledBox';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { timerActions } from '@/state/slices/timer';
import { accountOtpActions } from './accountOtpSlice';

type Props = Partial<Record<OtpField, unknown>> & {
  value: string;
  onChangeText: (text: string) => void;
  /** 1 a token, 3 a password that stays the same; any other has to be asked for. */
  passwordType?: number | null;
  /** A `TOKEN_TYPE`. */
  tokenTypeId?: number | null;
  /** A key of `dataByService`. */
  service?: string;
  /** In place of the service's own. */
  transferType?: number | null;
  isDisabledButton?: boolean;
  onSetMissingFields?: (fields: OtpField[]) => void;
  /** The caller asks the bank itself, in `onRequestButtonClick`. */
  externalCheck?: boolean;
  onRequestButtonClick?: () => void;
  backgroundColor?: string;
};

const TOKEN = 1;
const STATIC = 3;

/** An account's password: the customer's own, or one for once that the bank sends on request. */
export function AccountOtpInput({
  value,
  onChangeText,
  passwordType,
  tokenTypeId,
  service,
  transferType,
  isDisabledButton = false,
  onSetMissingFields,
  externalCheck = false,
  onRequestButtonClick,
  backgroundColor,
  accountNumber,
  amount,
  destination,
  billId,
  paymentId,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { loading } = useAppSelector((state) => state.accountOtp);
  const { isTimerDone, displayedTimer } = useAppSelector((state) => state.timer);
  const [isFocused, setFocused] = useState(false);

  // All that a code is bound to, as one string that compares by value. An amount going from '1000'
  // to '2000' changes it; null and undefined come out the same inside an array, so a swap between
  // them doesn't.
  const subject = JSON.stringify([service, accountNumber, amount, destination, billId, paymentId]);
  // Undefined until a request has passed its check, and again once a code is dropped, so edits
  // before the first request void nothing.
  const [askedFor, setAskedFor] = useState<string>();
  // A request on its way would start the wait again, so its end is awaited.
  const isCodeVoid = askedFor !== undefined && askedFor !== subject && !loading;
  // Clearing askedFor makes isCodeVoid false again, so a changed form drops its code once. An
  // effect event sees the latest onChangeText without making it a dependency.
  const dropCode = useEffectEvent(() => {
    setAskedFor(undefined);
    onChangeText('');
    dispatch(timerActions.stopTimer());
  });
  useEffect(() => {
    if (isCodeVoid) dropCode();
  }, [isCodeVoid]);

  const isToken = passwordType === TOKEN;
  const isStatic = passwordType === STATIC;
  // True for type 3, and for type 1 with an SMSOTP token. Type 1 with TMP, or no type at all,
  // needs a request first.
  const isFixed = isStatic || (isToken && tokenTypeId === TOKEN_TYPE.SMSOTP);
  const tokenLabel = tokenTypeId === TOKEN_TYPE.TMP ? t('common.otp') : t('common.pass');
  const label = isToken ? tokenLabel : t('common.accountPassword');
  const restingIcon = isStatic ? 'StaticPassIcon' : isFixed ? undefined : 'LockIcon';

  function request() {
    const row = getServiceData(service);
    if (!row) return;
    const record = { accountNumber, amount, destination, billId, paymentId };
    const { hasError, missingFields } = getFieldsHasError(record, row);
    // Called with an empty list too, so the caller can take back the marks of an earlier press.
    onSetMissingFields?.(missingFields);
    if (hasError) return;
    // Set before the two ways part, so a code that the caller asks for itself is voided by a
    // changed form as well.
    setAskedFor(subject);
    // An earlier code is void from here on.
    if (value) onChangeText('');
    if (externalCheck) return onRequestButtonClick?.();
    // The row's name goes out, not the prop: PayaTransferMoney is sent as
    // AccountSatnaOrCardShetabTransfer, with transfer type 3 unless the caller gives another.
    const { serviceName } = row;
    dispatch(
      accountOtpActions.send({ ...record, serviceName, transferType: transferType ?? row.transferType }),
    );
    setFocused(true);
  }

  // Button and field take turns: before a request only the button works, during loading neither,
  // and while the timer runs only the field. A fixed password has no button, and its field stays
  // open throughout.
  return (
    <LabelledBox
      text={label}
      isFocused={isFocused}
      isFilled={Boolean(value)}
      backgroundColor={backgroundColor}
      icon={isFocused ? undefined : restingIcon}
    >
      {!isFixed && (
        <Pressable
          accessibilityLabel={loading ? t('common.request') : undefined}
          aria-busy={loading}
          disabled={isDisabledButton || loading || !isTimerDone}
          onPress={request}
          style={{ width: '49%', height: 46, justifyContent: 'center' }}
        >
          {loading ? (
            <Spinner silent size="small" color={colors.orageNew} />
          ) : isTimerDone ? (
            <Text align="center" color={colors.orageNew}>
              {t('common.request')}
            </Text>
          ) : (
            <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 6 }}>
              <Picture name="TimerIcon" size={20} />
              <Text>{toPersian(displayedTimer)}</Text>
            </View>
          )}
        </Pressable>
      )}
      {!isFixed && Boolean(value) && (
        <View style={{ width: 1, height: '60%', backgroundColor: colors.grayLightBorder }} />
      )}
      <TextInput
        accessibilityLabel={label}
        editable={isFixed || (!isTimerDone && !loading)}
        keyboardType="numeric"
        onBlur={() => setFocused(false)}
        onChangeText={(text) => onChangeText(digitsIn(text))}
        onFocus={() => setFocused(true)}
        secureTextEntry
        size={fonts.xlargFont}
        value={value}
        style={{ flex: 1, minWidth: 0, height: 46, textAlign: 'left' }}
      />
      {isFocused && isStatic && <Picture name="StaticPassIcon" color={colors.grayDarkIcon} />}
    </LabelledBox>
  );
}
