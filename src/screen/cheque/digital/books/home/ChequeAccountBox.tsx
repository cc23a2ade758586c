/*
 * Draws one account of the carousel as a card, with the dots for its options above and its number
 * and balance below. The card keeps only whether the balance is revealed; the figure, the request
 * for it and the loading flag come from the page through the props.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { toPersian } from '@/bank/digits';
import { useItemWidth } from '@/commons/components/Carousel';
import { Picture } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { FixedRow } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import { Balance } from '@/domain/records/lists/summaryParts';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';

type Props = {
  account: AccountDto;
  handleOpenModal: () => void;
  getBalance: () => void;
  /**
   * The page passes the same flag to every card, as one balance hook serves them all.
   */
  getBalanceLoading: boolean;
};

/** A current account's card. Its balance is asked for when it is revealed. */
export function ChequeAccountBox({ account, handleOpenModal, getBalance, getBalanceLoading }: Props) {
  const { t } = useTranslation();
  // Kept in the card, so revealing one balance leaves those of the other accounts hidden.
  const [isRevealed, setRevealed] = useState(false);
  // The margins lie outside the width, so both are taken off: an item 300 wide gets a card of 290,
  // and 5 on either side fills it up again.
  const width = useItemWidth() - 2 * GAP;
  return (
    <View style={[styles.card, { width }]}>
      <FixedRow style={styles.line}>
        <Pressable accessibilityLabel={t('common.options')} hitSlop={10} onPress={handleOpenModal}>
          <Picture name="dots-vertical" color={colors.grayHeader} />
        </Pressable>
        <Text weight="Bold" numberOfLines={1} color={colors.grayHeader} style={{ flexShrink: 1 }}>
          {account.category?.name}
        </Text>
      </FixedRow>
      <View style={[styles.line, styles.numberFirst]}>
        <Text weight="Bold">{toPersian(account.number)}</Text>
        <Balance
          balance={account.balance}
          loading={getBalanceLoading}
          ask={getBalance}
          isRevealed={isRevealed}
          onTurn={setRevealed}
          isPersian
          unitStyle={{ fontSize: fonts.xSmallFont }}
        />
      </View>
    </View>
  );
}

/**
 * Used for the margin as well as for the width above; the two must change together or the card no
 * longer fits its item.
 */
const GAP = 5;

const styles = StyleSheet.create({
  card: {
    height: 124,
    marginHorizontal: GAP,
    padding: 14,
    justifyContent: 'space-between',
    borderWidth: 1,
    borderColor: colors.orangeNewLight,
    borderRadius: 12,
    backgroundColor: colors.lightXNewOrange,
  },
  line: { justifyContent: 'space-between', columnGap: 8 },
  // On a narrow card the balance goes under the number.
  numberFirst: { flexDirection: 'row-reverse', flexWrap: 'wrap', alignItems: 'center' },
});
