/*
 * Asks the customer to confirm that one linked account is taken off the selected card, and leaves
 * the PIN and the sending to LinkConfirmation.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { type LinkedAccount, noAccount } from './accountToCardSlice';
import { removeAccountFromCard } from './cardOperations';
import { LinkConfirmation } from './LinkConfirmation';

type Props = PageProps<'removeAccountFromCard', { account: LinkedAccount }>;

export default function RemoveAccount({ route }: Props) {
  const { t } = useTranslation();
  // Without a route parameter the page still renders, on a placeholder in slot 0, which is not the
  // default slot.
  const account = route.params?.account ?? noAccount;

  return (
    <LinkConfirmation
      title={t('CardsListScreen.removeAccountFromCard')}
      rows={[{ label: t('CardsListScreen.accountNumber'), value: account.accountNumber }]}
      agreement={t('CardsListScreen.iAgreeWithRemoveThisAccount')}
      change={(cardInfo) => removeAccountFromCard(cardInfo, account)}
    />
  );
}
