/*
 * Takes a bill's two numbers, typed or scanned. Values and error flags come from `useBillIds`;
 * typing and scanning both report through the same `onChange`, so the parent's state stays the
 * single source of what the fields show. The first field leads on to the second, and that one to
 * the caller's `next`.
 */
import { type ComponentProps, type ComponentRef, type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { splitBarcode } from '@/bank/bills';
import { digitsIn } from '@/bank/digits';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { requestCameraPermission } from '@/commons/ktv/requestCameraPermission';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import type { BillIds, useBillIds } from './useBillIds';

type Props = ReturnType<typeof useBillIds>['fields'] & {
  /** The field after both. */
  next?: ComponentProps<typeof KTVTextInput>['next'];
  /** Links, between the fields and the scanner's button. */
  children?: ReactNode;
};

/** The fields of `useBillIds`, and the button that fills both from the bill's barcode. */
export function BillIdFields({ billIdError, payIdError, onChange, next, children, ...ids }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const second = useRef<ComponentRef<typeof TextInput>>(null);

  // Gives both inputs the same digit settings, and picks value and handler by name.
  const field = (name: keyof BillIds) => ({
    ...digitsField(),
    textContentType: 'none' as const,
    input: ids[name],
    // Reports only the number that changed, for example `{ billId: … }` without a `paymentId`, so
    // the receiver has to merge it and keep the other.
    onChangeText: (text: string) => onChange({ [name]: digitsIn(text) }),
  });

  async function scan() {
    // The scanner opens only once the camera is permitted; otherwise both fields stay as they are.
    // It holds the `onChange` of the moment of the press.
    if (await requestCameraPermission())
      navigation.navigate('barcodeScanner', { onSelect: (code) => onChange(splitBarcode(code)) });
  }

  return (
    <View style={{ gap: 12 }}>
      <KTVTextInput
        {...field('billId')}
        placeholder={t('Bill.billId')}
        errorMessage={billIdError ? t('Bill.billIdError') : ''}
        next={second}
      />
      <View>
        <KTVTextInput
          {...field('paymentId')}
          Ref={second}
          placeholder={t('Bill.payId')}
          errorMessage={payIdError ? t('Bill.payIdError') : ''}
          next={next}
        />
        {children}
      </View>
      <KTVButton
        buttonText={t('Bill.scanBarcode')}
        icon="barcode"
        iconColor={colors.white}
        color={colors.blue}
        onPress={scan}
      />
    </View>
  );
}
