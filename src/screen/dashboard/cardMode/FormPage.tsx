import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BackHeader } from '../../../commons/ktv/BackHeader';
import { CancelButton } from '../../../commons/ktv/CancelButton';
import { KTVButton } from '../../../commons/ktv/KTVButton';
import { Screen } from '../../../commons/ktv/Screen';
import { Row } from '../../../commons/ui/Row';
import { Text } from '../../../commons/ui/Text';
import { colors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';
import { useAppNavigation } from '../../../state/navigation';

type Props = {
  title: string;
  onConfirm: () => void;
  /** Until then the button is grey. */
  isReady?: boolean;
  isLoading?: boolean;
  buttonText?: string;
  /** The text of a second button, which goes back. */
  cancelText?: string;
  children: ReactNode;
};

/** A form of the counter: fields that scroll, above the button that leads on. */
export function FormPage({ title, ...form }: Props) {
  const navigation = useAppNavigation();
  return (
    <Screen>
      <BackHeader title={title} onBack={() => navigation.goBack()} />
      <FormBody {...form} />
    </Screen>
  );
}

/** The same without a header, as a tab needs it. */
export function FormBody({
  onConfirm,
  isReady = true,
  isLoading,
  buttonText,
  cancelText,
  children,
}: Omit<Props, 'title'>) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const goBack = () => navigation.goBack();
  return (
    <>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <Row style={styles.foot}>
        <KTVButton
          buttonText={buttonText ?? t('main.confirm')}
          disable={!isReady}
          loading={isLoading}
          onPress={onConfirm}
          style={styles.button}
        />
        {cancelText && <CancelButton buttonText={cancelText} onPress={goBack} style={styles.button} />}
      </Row>
    </>
  );
}

/** Tells what a form wants. `isPersian` is for lines that are Persian in both languages. */
export const FormNotice = ({ text, isPersian }: { text: string; isPersian?: boolean }) => (
  <Text align="center" color={colors.grayText} style={[styles.notice, isPersian && styles.persian]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, gap: 12 },
  foot: { padding: 16, gap: 12 },
  button: { flex: 1 },
  persian: { textAlign: 'right', writingDirection: 'rtl' },
  notice: { padding: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.amberYellowLight },
});
