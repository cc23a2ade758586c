/*
 * Splits the customer's loans into a tab for loans and one for `juniorDeposite`. The two exported
 * components differ in the list they select and in `isMine`, and both hand over to `Loans`, which
 * sorts by account type.
 */
import { useState } from 'react';
import { asText } from '@/bank/digits';
import { Tabs } from '@/commons/ui/Tabs';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import { selectUserMyLoanList, selectUserOtherLoanList } from '@/state/selectors';
import type { ListedLoan } from '../loanSlice';
import { LoanList, LoanRows } from './LoanList';
import type { LoanType, Owner } from './useLoanActions';

/**
 * Account types are compared as texts because they can arrive as numbers: 2 becomes '2' and stands
 * under `loan`. A type named in neither array, such as null, shows in no tab.
 */
const accountTypes: Record<LoanType, string[]> = { loan: ['0', '2'], juniorDeposite: ['1'] };

/** The customer's own loans. */
export function MineLoan({ loading }: Pick<Owner, 'loading'>) {
  // As the key, the language makes a change of language build the list anew, so the selected tab
  // and the filters start over.
  const { language } = useTranslation();
  return <Loans key={language} isMine loading={loading} list={useAppSelector(selectUserMyLoanList)} />;
}

/** The loans of other people that the customer pays. `deleteItem` is to ask before it deletes. */
export function OtherLoan(owner: Omit<Owner, 'isMine'>) {
  const { language } = useTranslation();
  const list = useAppSelector(selectUserOtherLoanList);
  return <Loans key={language} isMine={false} list={list} {...owner} />;
}

function Loans({ list, ...owner }: Owner & { list: ListedLoan[] }) {
  const { t } = useTranslation();
  const [selected, select] = useState<LoanType>('loan');
  // With no loans at all the tabs are left out. This return must stay below the hooks, which have
  // to run on every render.
  if (!list.length) return <LoanRows {...owner} loanType="loan" list={list} />;

  const tab = (loanType: LoanType) => ({
    key: loanType,
    title: t(`Loan.${loanType}`),
    content: (
      <LoanList
        {...owner}
        loanType={loanType}
        list={list.filter(({ accountType }) => accountTypes[loanType].includes(asText(accountType)))}
      />
    ),
  });
  return <Tabs boxed tabs={[tab('loan'), tab('juniorDeposite')]} selected={selected} onSelect={select} />;
}
