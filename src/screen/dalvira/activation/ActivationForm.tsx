import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { codeIn, mobileIn } from '@/bank/digits';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { digitsField } from '@/commons/ktv/digitsField';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVTextInput } from '@/commons/ktv/KTVTextInput';
import { useTranslation } from '@/i18n';
import { useAppNavigation, useBackKey } from '@/state/navigation';
import type { useActivationForm } from './useActivationForm';

type Props = {
  form: ReturnType<typeof useActivationForm>;
  /** The second stage takes the digits of a verification, or a token's own code. */
  codeKind: 'digits' | 'letters';
  /** Of the button in the second stage. */
  finishText: string;
  disable: boolean;
  loading: boolean;
  onSubmit: () => void;
  /** Stands above the mobile number. */
  children?: ReactNode;
};

/** The page on which the bank is asked for a new token, in two stages. */
export function ActivationForm({ form, codeKind, finishText, disable, loading, onSubmit, children }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isSendActivation, values, errors, setValue } = form;
  // Whoever left now would miss a token that the bank is issuing.
  const isHeld = isSendActivation && loading;
  useBackKey({ isHeld });

  const field = (name: keyof typeof values) => ({
    placeholder: t(`dalvira.${name}`),
    input: values[name],
    errorMessage: errors[name],
    onChangeText: (text: string) => setValue(name, text),
  });

  return (
    <StandalonePage
      title={t('dalvira.otpManagement')}
      navigation={navigation}
      onBack={() => isHeld || navigation.goBack()}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.wide}
        contentContainerStyle={styles.fields}
      >
        {children}
        <KTVTextInput
          {...digitsField()}
          {...field('mobileNumber')}
          maxLength={11}
          reads={mobileIn}
          editable={!isSendActivation && !loading}
        />
        {isSendActivation && (
          <KTVTextInput
            {...(codeKind === 'digits' ? digitsField() : { autoCapitalize: 'characters' })}
            {...field('activationCode')}
            reads={codeIn}
            secureTextEntry
          />
        )}
      </ScrollView>
      <KTVButton
        buttonText={isSendActivation ? finishText : t('common.passwordRequest')}
        disable={disable}
        loading={loading}
        onPress={onSubmit}
        style={styles.wide}
      />
    </StandalonePage>
  );
}

const styles = StyleSheet.create({
  wide: { width: '100%' },
  fields: { gap: 16, padding: 2, paddingBottom: 16 },
});
