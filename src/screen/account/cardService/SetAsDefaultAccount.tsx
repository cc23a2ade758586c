/*
 * Asks the customer to confirm that another linked account becomes the default of the selected
 * card, showing the former and the new one. LinkConfirmation takes the PIN and sends the change.
 */
import { useTranslation } from '@/i18n';
import type { PageProps } from '@/state/navigation';
import { type LinkedAccount, noAccount } from './accountToCardSlice';
import { changeAccountDefault } from './cardOperations';
import { LinkConfirmation } from './LinkConfirmation';

type Props = PageProps<'setAsDefaultAccount', { perDefAccount: LinkedAccount; newDefAccount: LinkedAccount }>;

export default function SetAsDefaultAccount({ route }: Props) {
  const { t } = useTranslation();
  // Both accounts fall back to a placeholder. Their order matters in changeAccountDefault: the
  // former comes first, and the slot of the second is what the store then makes the default.
  const { perDefAccount = noAccount, newDefAccount = noAccount } = route.params ?? {};

  return (
    <LinkConfirmation
      title={t('CardsListScreen.setAsDefault')}
      rows={[
        { label: t('CardsListScreen.perDefAccount'), value: perDefAccount.accountNumber },
        { label: t('CardsListScreen.newDefAccount'), value: newDefAccount.accountNumber },
      ]}
      agreement={t('CardsListScreen.iAgreeWithSetThisAccountDefault')}
      change={(cardInfo) => changeAccountDefault(cardInfo, perDefAccount, newDefAccount)}
    />
  );
}
