/*
 * Shows the chosen account's number in a pill that opens a sheet of accounts. The choice itself
 * belongs to the caller: value comes in, onChange reports the picked account, and only the open
 * state is kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { asText, toFaDigit } from '@/bank/digits';
import { ChoiceSheet } from '@/commons/ktv/ChoiceSheet';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Spinner } from '@/commons/ui/Spinner';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { useTranslation } from '@/i18n';

/**
 * Generic, so onChange hands back the caller's own account object with all its fields, not just
 * the number.
 */
type Props<Account> = {
  accounts: readonly Account[];
  /** The number of the chosen account. */
  value?: string;
  onChange: (account: Account) => void;
  title?: string;
  /**
   * While true, a spinner replaces the number and the pill can't be pressed.
   */
  loading?: boolean;
};

/** A pill with the account's number, and the sheet in which another is chosen. */
export function ChequeAccountSelector<Account extends { number: string }>({
  accounts,
  value,
  onChange,
  title,
  loading = false,
}: Props<Account>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const header = title ?? t('ChequeScreen.selectAccount');
  // Goes through toFaDigit like the names in the sheet, so that chosenName has the same form as
  // the item it should match. The pill's text and accessibility label use it too.
  const number = toFaDigit(asText(value));

  return (
    <>
      <Pressable
        accessibilityLabel={`${header} ${number}`}
        disabled={loading}
        onPress={() => setOpen(true)}
        style={styles.pill}
      >
        <Picture name="chevron-down" size={20} color={colors.grayDarkIcon} />
        {loading ? <Spinner size="small" /> : <Text weight="Bold">{number}</Text>}
      </Pressable>
      <ChoiceSheet
        isOpen={isOpen}
        header={header}
        items={accounts}
        nameOf={(account) => toFaDigit(account.number)}
        chosenName={number}
        onChoose={onChange}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    minWidth: 180,
    height: 40,
    marginVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    borderRadius: 20,
    backgroundColor: colors.white,
  },
});
