import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { CancelButton } from '@/commons/ktv/CancelButton';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { Screen } from '@/commons/ktv/Screen';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';
import { useAppNavigation } from '@/state/navigation';
import { Summary, type SummaryRow } from './Summary';
import { type Sending, useSending } from './useSending';

type Props<Said> = Sending<Said> & {
  title: string;
  leaveIcon?: 'back' | 'close';
  /** Stands over the rows. */
  question?: string;
  /** What is going to be sent. */
  rows?: SummaryRow[];
  /** What the customer should know before agreeing. */
  warning?: string;
  /** The text of a box that has to be ticked. */
  agreement?: string;
  /** What else the customer has to give, such as a PIN. */
  children?: ReactNode;
  /** Until then the button is grey. */
  isReady?: boolean;
  /** Asked at the press; where it says no, the fields show why and nothing is sent. */
  validate?: () => boolean;
  buttonText?: string;
  /** The text of a second button, which goes back. */
  cancelText?: string;
  /** Another way to confirm, such as a spoken yes. It gets what the button does, under the same lock. */
  overlay?: (confirm: () => void) => ReactNode;
};

/** The last page before an operation goes out. */
export function Confirmation<Said>({
  title,
  leaveIcon,
  question,
  rows = [],
  warning,
  agreement,
  children,
  isReady = true,
  validate = () => true,
  buttonText,
  cancelText,
  overlay,
  ...sending
}: Props<Said>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { confirm, isSending, isHeld, isShut, unknownText, dialog } = useSending(sending);
  const [agree, setAgree] = useState(false);
  const canSend = isReady && (!agreement || agree);
  const send = () => canSend && validate() && confirm();

  return (
    <Screen>
      <BackHeader title={title} icon={leaveIcon} isHeld={isHeld} onBack={navigation.goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {question && (
          <Text align="center" weight="Bold" color={colors.blueDark}>
            {question}
          </Text>
        )}
        <Summary rows={rows} />
        {warning && (
          <Text size={fonts.smallFont} color={colors.darkOrange} style={styles.warning}>
            {warning}
          </Text>
        )}
        {/* Once the outcome is unknown there is nothing left to fill in, and a PIN must not stay. */}
        {!unknownText && (
          <View pointerEvents={isShut ? 'none' : 'auto'} style={styles.fields}>
            {agreement && (
              <KTVCheckBox
                text={agreement}
                isChecked={agree}
                toggle={setAgree}
                style={styles.agreement}
                textStyle={styles.agreementText}
              />
            )}
            {children}
          </View>
        )}
      </ScrollView>
      <View style={styles.foot}>
        {unknownText && (
          <Text align="center" size={fonts.smallFont} color={colors.darkOrange}>
            {unknownText}
          </Text>
        )}
        <FixedRow style={styles.buttons}>
          {cancelText && (
            <CancelButton
              buttonText={cancelText}
              disable={isHeld}
              onPress={() => navigation.goBack()}
              style={styles.button}
            />
          )}
          <KTVButton
            buttonText={buttonText ?? t('main.confirm')}
            disable={isShut || !canSend}
            loading={isSending}
            onPress={send}
            style={styles.button}
          />
        </FixedRow>
      </View>
      {overlay?.(send)}
      {dialog}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { padding: 16, gap: 20 },
  warning: { padding: 14, borderRadius: 8, backgroundColor: colors.lightXNewOrange },
  fields: { gap: 12 },
  agreement: { justifyContent: 'flex-start', minHeight: 44 },
  agreementText: { flexShrink: 1, color: colors.grayText },
  foot: { padding: 16, gap: 12 },
  buttons: { gap: 12 },
  button: { flex: 1 },
});
