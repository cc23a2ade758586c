import { useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { toFaDigit } from '../../../bank/digits';
import { DashedSeprator } from '../../../commons/ktv/DashedSeprator';
import { ItemSelector } from '../../../commons/ktv/ItemSelector';
import { Picture } from '../../../commons/ui/Picture';
import { Pressable } from '../../../commons/ui/Pressable';
import { Text } from '../../../commons/ui/Text';
import { colors } from '../../../commons/ui/theme';
import { useTranslation } from '../../../i18n';

type Props<Account> = {
  accounts: readonly Account[];
  /** The number of the chosen account. */
  value?: string;
  onChange: (account: Account) => void;
  title?: string;
  loading?: boolean;
};

/** A pill with the account's number, and the sheet in which another is chosen. */
export function ChequeAccountSelector<Account extends { number: string }>({
  accounts,
  value = '',
  onChange,
  title,
  loading = false,
}: Props<Account>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const header = title ?? t('ChequeScreen.selectAccount');

  return (
    <>
      <Pressable
        accessibilityLabel={`${header} ${toFaDigit(value)}`}
        disabled={loading}
        onPress={() => setOpen(true)}
        style={styles.pill}
      >
        <Picture name="chevron-down" size={20} color={colors.grayDarkIcon} />
        {loading ? (
          <ActivityIndicator color={colors.orangeTheme} />
        ) : (
          <Text weight="Bold">{toFaDigit(value)}</Text>
        )}
      </Pressable>
      <ItemSelector
        popup={isOpen}
        header={header}
        data={accounts}
        renderItem={({ number }, index) => (
          <>
            <Text
              align="center"
              color={number === value ? colors.black : colors.grayDarker}
              style={{ padding: 14 }}
            >
              {toFaDigit(number)}
            </Text>
            {index < accounts.length - 1 && <DashedSeprator />}
          </>
        )}
        onDismiss={(account) => {
          setOpen(false);
          if (account) onChange(account);
        }}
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
