import { StyleSheet } from 'react-native';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { FormBody, type FormBodyProps } from '@/commons/ktv/FormBody';
import { Screen } from '@/commons/ktv/Screen';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useAppNavigation } from '@/state/navigation';

type Props = Omit<FormBodyProps, 'cancel'> & {
  title: string;
  /** The text of a second button, which goes back. */
  cancelText?: string;
};

/** A form of the counter that is a page of its own. */
export function FormPage({ title, cancelText, ...form }: Props) {
  const navigation = useAppNavigation();
  const goBack = () => navigation.goBack();
  return (
    <Screen>
      <BackHeader title={title} onBack={goBack} />
      <FormBody {...form} cancel={cancelText ? { text: cancelText, onPress: goBack } : undefined} />
    </Screen>
  );
}

/** Tells what a form wants. `isPersian` is for lines that are Persian in both languages. */
export const FormNotice = ({ text, isPersian }: { text: string; isPersian?: boolean }) => (
  <Text align="center" color={colors.grayText} style={[styles.notice, isPersian && styles.persian]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  persian: { textAlign: 'right', writingDirection: 'rtl' },
  notice: { padding: 12, borderRadius: 8, overflow: 'hidden', backgroundColor: colors.amberYellowLight },
});
