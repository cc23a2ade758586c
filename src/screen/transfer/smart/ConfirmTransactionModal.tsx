/*
 * Shows the rows of a prepared transfer in a sheet, with an optional alert, a checkbox and one OK
 * button. It keeps no state: whether it is open, what it lists and whether the box is ticked come
 * in as props, and presses go out through callbacks. `loading` ties the parts together, since it
 * locks the sheet, mutes the checkbox and is handed to the button.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EmptyState } from '@/commons/components/EmptyState';
import { KTVButton } from '@/commons/components/KTVButton';
import { Sheetalus } from '@/commons/components/Sheetalus';
import { TransactionRow, type TransactionRowItem } from '@/commons/components/TransactionRow';
import { KTVCheckBox } from '@/commons/ktv/KTVCheckBox';
import { colors, fonts } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

type Props = {
  isOpen: boolean;
  title?: string;
  /**
   * Each item's `name` is also its React key, so two rows of one list must not share a name.
   */
  items: TransactionRowItem[];
  extraAlertText?: string;
  isCheckboxActive?: boolean;
  checkBoxLabel?: string;
  /**
   * Carries no value, so whoever owns `isCheckboxActive` has to flip it.
   */
  onCheckboxChange: () => void;
  /** The transfer is under way: the sheet can be neither changed nor closed. */
  loading?: boolean;
  onOkDisabled?: boolean;
  onOk: () => void;
  onCancel: () => void;
};

/** The last look at a transfer before it is sent. */
export function ConfirmTransactionModal(props: Props) {
  const { isOpen, title, items, extraAlertText, loading = false, onOkDisabled, onOk, onCancel } = props;
  // The checkbox gets a wrapped `toggle`: while `loading` is true its `||` stops before
  // `onCheckboxChange`.
  const { isCheckboxActive, checkBoxLabel, onCheckboxChange } = props;
  const { t } = useTranslation();
  return (
    <Sheetalus
      isOpen={isOpen}
      title={title ?? t('transferMoney.confirmTransaction')}
      locked={loading}
      onClose={onCancel}
    >
      <ScrollView style={styles.column}>
        {items.map((item) => (
          <TransactionRow key={item.name} item={item} />
        ))}
        {!!extraAlertText && <EmptyState description={extraAlertText} />}
        <KTVCheckBox
          text={checkBoxLabel ?? t('transferMoney.addToRepetitive')}
          isChecked={isCheckboxActive}
          toggle={() => loading || onCheckboxChange()}
          style={styles.checkbox}
          textStyle={styles.checkboxText}
        />
      </ScrollView>
      <View style={[styles.column, { marginBottom: 20 }]}>
        <KTVButton buttonText={t('common.ok')} disable={onOkDisabled} loading={loading} onPress={onOk} />
      </View>
    </Sheetalus>
  );
}

const styles = StyleSheet.create({
  column: { width: '92%', alignSelf: 'center' },
  checkbox: { height: 66, paddingHorizontal: 6, justifyContent: 'flex-start' },
  checkboxText: { fontSize: fonts.mediumFont, color: colors.darkText },
});
