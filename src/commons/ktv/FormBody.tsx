/*
 * Lays out a form as a scrolling part and a fixed row of buttons below it, so the buttons stay in
 * view however long the form is. It returns two siblings without a wrapper, so the parent decides
 * the space they share. Whether the form is ready or loading is up to the caller.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FixedRow } from '../ui/Row';
import { CancelButton } from './CancelButton';
import { KTVButton } from './KTVButton';

export type FormBodyProps = {
  onConfirm: () => void;
  /** Until then the button is grey. */
  isReady?: boolean;
  isLoading?: boolean;
  buttonText?: string;
  /** A second button. */
  cancel?: { text: string; onPress: () => void };
  children: ReactNode;
};

/** Fields that scroll, above the button that leads on. */
export function FormBody({
  onConfirm,
  isReady = true,
  isLoading,
  buttonText,
  cancel,
  children,
}: FormBodyProps) {
  const { t } = useTranslation();
  // "handled" lets a tap on a control among the fields work at once while the keyboard is open,
  // instead of only closing it.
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
      <FixedRow style={styles.foot}>
        {cancel && <CancelButton buttonText={cancel.text} onPress={cancel.onPress} style={styles.button} />}
        <KTVButton
          buttonText={buttonText ?? t('main.confirm')}
          disable={!isReady}
          loading={isLoading}
          onPress={onConfirm}
          style={styles.button}
        />
      </FixedRow>
    </>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, padding: 16, gap: 12 },
  foot: { padding: 16, gap: 12 },
  button: { flex: 1 },
});
