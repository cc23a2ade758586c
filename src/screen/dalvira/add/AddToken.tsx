import { type ComponentRef, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { displayFormatNumber } from '@/bank/bankDirectory';
import { codeIn } from '@/bank/digits';
import { numPadReturnType } from '@/bank/labels';
import { DashedSeprator } from '@/commons/ktv/DashedSeprator';
import { FailureDialog } from '@/commons/ktv/FailureDialog';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { isolate } from '@/commons/ui/isolate';
import { Pressable } from '@/commons/ui/Pressable';
import { Text } from '@/commons/ui/Text';
import type { TextInput } from '@/commons/ui/TextInput';
import { colors, fonts, themeColors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { FormPage } from '../FormPage';
import { Remark } from '../Remark';
import { ACTIVATION_CODE_LENGTH, type AddTokenParams, SERIAL_LENGTH, useAddToken } from './useAddToken';

const titles = {
  account: 'Dalvira.newTokenAccount',
  pin1: 'Dalvira.newTokenPin1',
  pin2: 'Dalvira.newTokenPin2',
} as const;

/** Registers on this phone a token whose serial and activation code the customer holds. */
export default function AddToken({ route: { params = {} } }: PageProps<'dalviraAddToken', AddTokenParams>) {
  const { t } = useTranslation();
  const form = useAddToken(params);
  const codeField = useRef<ComponentRef<typeof TextInput>>(null);
  const { tokenType = 'pin2' } = params;

  return (
    <FormPage title={t(titles[tokenType])} confirm={{ loading: form.isLoading, onPress: form.goToConfirm }}>
      {tokenType === 'account' ? (
        <Remark text={`${t('Dalvira.newTokenAccountDesc')}\n${t('Dalvira.newTokenAccountDesc2')}`} />
      ) : (
        <CardField number={form.cardNumber} error={form.cardNumberError} onPress={form.chooseCard} />
      )}
      <KTVTextInput
        input={form.tokenSerial}
        onChangeText={form.changeSerial}
        errorMessage={form.serialIdError}
        placeholder={t('Dalvira.serial')}
        keyboardType="numeric"
        maxLength={SERIAL_LENGTH}
        returnKeyType={numPadReturnType()}
        next={codeField}
      />
      <KTVTextInput
        Ref={codeField}
        input={form.activationCode}
        onChangeText={form.changeActivationCode}
        errorMessage={form.activationCodeError}
        placeholder={t('Dalvira.activation')}
        autoCapitalize="characters"
        maxLength={ACTIVATION_CODE_LENGTH}
        reads={codeIn}
      />
      <FailureDialog text={form.addTokenError} onDismiss={form.dismissError} />
    </FormPage>
  );
}

function CardField({ number, error, onPress }: { number: string; error: string; onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <>
      <Pressable onPress={onPress} style={styles.card}>
        <Text size={fonts.xlargFont} color={colors.white} align="center">
          {number ? isolate(displayFormatNumber(number)) : t('Dalvira.card')}
        </Text>
      </Pressable>
      {!!error && (
        <Text role="alert" size={fonts.smallFont} weight="Bold" color={colors.red} align="center">
          {error}
        </Text>
      )}
      <DashedSeprator color="#FBB47B" style={{ marginHorizontal: 0, marginBottom: 0 }} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { height: 64, borderRadius: 6, justifyContent: 'center', backgroundColor: themeColors.darkBlue },
});
