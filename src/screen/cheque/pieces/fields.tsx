/*
 * Two controlled inputs for the numbers a cheque page asks for, a Sayad id and an IBAN. Neither
 * keeps its value: typed text goes through `digitsIn` to the caller's `onChange`, and what the
 * caller hands back is shown. The id can also come from the scanner, which reports to the same
 * `onChange`, so the caller handles typed and scanned ids alike.
 */
import { StyleSheet, View } from 'react-native';
import { digitsIn } from '@/bank/digits';
import { InputWithFloatingLable } from '@/commons/components/InputWithFloatingLable';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { IBAN_DIGITS, SAYAD_ID_LENGTH } from '../chakadFormHelpers';
import { useSayadScan } from './useSayadScan';

/** The value is ASCII digits, however they were typed or pasted. */
type Props = {
  value: string;
  onChange: (digits: string) => void;
  /**
   * Besides showing the text, an error turns the IBAN icon red; the scan icon keeps its colour.
   */
  errorText?: string;
  /** One that is too long can be typed too: whoever checks it says so. */
  takesLonger?: boolean;
};

export function SayadIdField({ value, onChange, errorText, takesLonger }: Props) {
  const { t } = useTranslation();
  const scan = useSayadScan(onChange);
  // The caption beside the scan icon shows only while the field is empty. The icon itself stays,
  // so an id that is already there can be replaced by a scan.
  return (
    <View style={styles.field}>
      <InputWithFloatingLable
        placeholder={t('dashboard.cheque.sayyadId')}
        value={value}
        onChangeText={(text) => onChange(digitsIn(text))}
        errorText={errorText}
        keyboardType="number-pad"
        maxLength={takesLonger ? undefined : SAYAD_ID_LENGTH}
        prefix={
          <Pressable
            accessibilityLabel={t('common.barcodeScanner')}
            hitSlop={10}
            onPress={scan}
            style={styles.scan}
          >
            <Picture name="ScanIDIcon" color={colors.orageNew} />
            {!value && (
              <Text size={fonts.smallFont} color={colors.orageNew}>
                {t('common.barcodeScanner')}
              </Text>
            )}
          </Pressable>
        }
      />
    </View>
  );
}

/** An IBAN without its "IR". `getIbanError` checks it. */
export function IbanField({ value, onChange, errorText, takesLonger, label }: Props & { label?: string }) {
  const { t } = useTranslation();
  // The "IR" is drawn beside the input and isn't part of `value`, so whoever needs the full IBAN
  // has to add it. The icon is there only until the first digit.
  return (
    <View style={styles.field}>
      <InputWithFloatingLable
        placeholder={label ?? t('common.ibanNumber')}
        value={value}
        onChangeText={(text) => onChange(digitsIn(text))}
        errorText={errorText}
        keyboardType="number-pad"
        maxLength={takesLonger ? undefined : IBAN_DIGITS}
        icon={!value && <Picture name="IbanIcon" color={errorText ? colors.red : colors.grayDarkIcon} />}
        suffix={
          <Text weight="Bold" color={colors.grayDarkIcon}>
            IR
          </Text>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { width: '100%', marginVertical: 8 },
  scan: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
