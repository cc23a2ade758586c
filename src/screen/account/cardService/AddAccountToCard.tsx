/*
 * Has the customer confirm the accounts picked for a card. Their numbers serve twice, as the rows
 * on the page and as the accounts sent to `addAccountsToCard`, so what is shown is what is linked.
 */
import { toFaDigit } from '@/bank/digits';
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import type { AddableAccount } from './accountToCardSlice';
import { addAccountsToCard } from './cardOperations';
import { LinkConfirmation } from './LinkConfirmation';

type Props = PageProps<'addAccountToCard', { accounts: AddableAccount[] }>;

export default function AddAccountToCard({ route }: Props) {
  const { t } = useTranslation();
  // Without params the list is empty and the page draws no account rows. Labels count from 1, so
  // place 0 becomes account 1.
  const numbers = (route.params?.accounts ?? []).map(({ accountNumber }) => accountNumber);

  return (
    <LinkConfirmation
      title={t('CardsListScreen.addAccountToCard')}
      rows={numbers.map((value, place) => ({
        label: `${t('CardsListScreen.account')} ${toFaDigit(place + 1)}`,
        value,
      }))}
      agreement={t('CardsListScreen.iAgreeWithAddThisAccountsToCard')}
      change={(cardInfo) => addAccountsToCard(cardInfo, numbers)}
    />
  );
}
