/*
 * Draws the line under each end of a transfer: a balance under the source, the owner's name and
 * bank under the destination. The balance is fetched through `reveal`, and its failure is
 * remembered in the component itself. The owner's name, error and loading flag come from the
 * `transferMoney` state, so that line asks for nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { getBankInfo } from '@/bank/bankDirectory';
import { InquiryView } from '@/commons/components/InquiryView';
import { useBankBins } from '@/commons/components/useBankBins';
import { nameOf } from '@/domain/operation/transferMoney/transferMoneySlice';
import type { TransferSource } from '@/domain/pickers/pickerSlice';
import { useBalance } from '@/domain/records/useBalance';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { WITHDRAWABLE_HEIGHT, Withdrawable } from '../form/Withdrawable';
import { Link } from './Link';
import type { Ends } from './useEnds';

// What stands under the source and the destination. Both lines keep their room while they are empty.

export function SourceBalance({ source: { type, entity } }: { source: TransferSource }) {
  // Hooks must run before the early return, so a source without a type falls back to 'account'
  // here.
  const { loading, update } = useBalance(type ?? 'account');
  const [hasFailed, setFailed] = useState(false);
  // A card qualifies by its type alone. Other entities need a truthy `hasAccessToGetBalance`, and
  // one that lacks the field counts as refused.
  const mayKnow =
    type === 'card' || (entity && 'hasAccessToGetBalance' in entity && entity.hasAccessToGetBalance);
  if (!entity || !mayKnow) return <View style={{ height: WITHDRAWABLE_HEIGHT }} />;

  // A falsy result of `update` marks the failure, and the next success clears it again.
  const reveal = async () => setFailed(!(await update(entity.id)));
  return (
    <Withdrawable balance={entity.balance ?? null} loading={loading} hasFailed={hasFailed} reveal={reveal} />
  );
}

type OwnerProps = Pick<Ends, 'destination' | 'isLoan' | 'loan' | 'lacksLoanStatus'>;

export function OwnerLine({ destination, isLoan, loan, lacksLoanStatus }: OwnerProps) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { getBankNameByLang } = useBankBins();
  const { inquiry, inquiryErrorMessage, loading } = useAppSelector((state) => state.transferMoney);
  const { type, key } = destination;

  // These are functions so that only the one for the current type runs: `getBankInfo` sees `key`
  // only when it belongs to an IBAN.
  const owners = {
    account: () => ({ name: nameOf(inquiry), bankName: t('bankNames.rawNames.olvana') }),
    // For a loan `familyName` comes first; because of `||` an empty one also gives way to the
    // inquiry's `lastName`.
    card: () => ({
      name: isLoan ? loan.familyName || inquiry.lastName : nameOf(inquiry),
      bankName: getBankNameByLang(key),
    }),
    iban: () => ({
      name: nameOf(inquiry),
      bankName: getBankInfo(key).name,
      isWithoutInquiry: inquiry.isWithoutInquiry,
    }),
  };
  const loanLink = isLoan && !lacksLoanStatus && (
    <Link
      text={`(${t('transferMoney.displayLoan')})`}
      onPress={() => navigation.navigate('LoanStatusModal')}
    />
  );

  return (
    <View aria-live="polite" style={{ minHeight: 46, justifyContent: 'center' }}>
      {type && (
        <InquiryView
          {...owners[type]()}
          number={key}
          loading={loading.inquiry}
          errorMessage={inquiryErrorMessage ?? undefined}
          extraText={loanLink}
        />
      )}
    </View>
  );
}
