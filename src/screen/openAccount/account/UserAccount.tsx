/*
 * Draws the form for the new account; `useAccountChoice` keeps its state and does its checks. The
 * profile comes first, since the amount can't be typed without one. The footer button calls
 * `choice.confirm`, which opens a sheet with the fees if the deposit is acceptable, and only the
 * button in that sheet calls `choice.confirmData`. The delivery branch is shown but can't be
 * changed here.
 */
import { StyleSheet, View } from 'react-native';
import { rials } from '@/bank/amounts';
import { AmountField } from '@/commons/ktv/AmountField';
import { ChoiceBox, ChoiceField } from '@/commons/ktv/ChoiceField';
import { LoadAgain } from '@/commons/ktv/EmptyComponent';
import { FormSheet } from '@/commons/ktv/FormSheet';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { KTVButton } from '@/commons/ktv/KTVButton';
import { SwitchRow } from '@/commons/ktv/SwitchRow';
import { Text } from '@/commons/ui/Text';
import { colors, fonts } from '@/commons/ui/theme';
import type { Opening } from '@/domain/opening/openAccountSlice';
import { StepPage } from '@/domain/steps/StepPage';
import { useTranslation } from '@/i18n';
import { TransactionCode } from '../pieces/TransactionCode';
import { CostRows } from './CostRows';
import { feesOf } from './costs';
import { useAccountChoice } from './useAccountChoice';

/** Step 5: the kind of account, its first deposit, and whether it comes with a card. */
export default function UserAccount() {
  const { t } = useTranslation();
  const choice = useAccountChoice();
  const { opening, amount, amountError } = choice;
  // Undefined until a profile is chosen, which also keeps the amount field disabled.
  const profileName = opening.seporde?.accountProfileName;

  // The footer button asks only for a profile and some amount, not for a right one. A deposit of
  // 499999 against a minimum of 500000 can therefore be confirmed, and the refusal comes back as
  // `amountError`, shown at the field and again below the boxes as an alert. If the profiles
  // didn't load, the retry calls the same `pickProfile` as the field does.
  return (
    <StepPage
      title={t('OpenAccount.chooseAcount')}
      onBack={choice.toOverview}
      footer={
        <KTVButton
          buttonText={t('OpenAccount.confirm')}
          disable={!opening.seporde || !amount}
          onPress={choice.confirm}
        />
      }
    >
      <TransactionCode />
      <View style={[styles.box, styles.fields]}>
        <Text weight="Bold" color={colors.grayText}>
          {t('OpenAccount.accountInfo')}
        </Text>
        <ChoiceField
          placeholder={t('OpenAccount.accountInfo')}
          value={profileName}
          icon="chevron-down"
          onPress={choice.pickProfile}
        />
        {choice.whyNoProfiles ? (
          <LoadAgain failure={choice.whyNoProfiles} isLoading={choice.isLoading} load={choice.pickProfile} />
        ) : null}
        <AmountField
          placeholder={t('OpenAccount.accountAmount')}
          value={amount}
          onChange={choice.setAmount}
          disable={!profileName}
          errorMessage={amountError}
        />
        <ChoiceBox placeholder={t('OpenAccount.accountBranch')} value={opening.deliveryBranch?.branchName} />
      </View>
      <View style={styles.box}>
        <SwitchRow text={t('OpenAccount.askForCard')} value={opening.getCard} onChange={choice.askForCard} />
      </View>
      {!!amountError && (
        <Text role="alert" size={fonts.smallFont} color={colors.red} align="center">
          {amountError}
        </Text>
      )}
      <FormSheet isOpen={choice.isSheetOpen} title={t('OpenAccount.seeAccInfo')} onClose={choice.closeSheet}>
        <Fees opening={opening} />
        <KTVButton buttonText={t('OpenAccount.confirm')} onPress={choice.confirmData} />
      </FormSheet>
      <FullScreenLoading loading={choice.isLoading} />
      {choice.dialog}
    </StepPage>
  );
}

/**
 * What the customer agrees to before the payment page. The interest rate is passed as text with
 * its percent sign, because a bigint would be written as rials; a missing rate reads 0%. Without a
 * card its fee isn't listed.
 */
function Fees({ opening }: { opening: Opening }) {
  const { t } = useTranslation();
  // Only the single fees are listed: the deposit and the total first appear on the payment page.
  const fees = feesOf(opening);
  return (
    <CostRows
      rows={[
        { label: t('OpenAccount.minBalance'), value: rials(opening.seporde?.openingMinBalance) },
        { label: t('OpenAccount.accountOpeningFee'), value: fees.opening },
        { label: t('OpenAccount.interestCalcRate'), value: `${opening.seporde?.interestCalcRate ?? 0}%` },
        { label: t('OpenAccount.stampFee'), value: fees.stamp },
        opening.getCard && { label: t('OpenAccount.cardIssuanceFee'), value: fees.card },
      ]}
    />
  );
}

/**
 * The padding at the sides belongs to `fields`, so the box around the card's switch gets none from
 * here.
 */
const styles = StyleSheet.create({
  box: {
    paddingVertical: 14,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: colors.grayLightBorder,
    backgroundColor: colors.white,
  },
  fields: { paddingHorizontal: 14, gap: 12 },
});
