/*
 * Looks up one account in the store by the id from the route and lays out its fields as labelled
 * facts. Only the name can be edited, on a page that gets the same id. The IBAN is wrapped in a
 * control that copies it without its 'IR'.
 */
import type { Id } from '@/api/rows';
import { asText } from '@/bank/digits';
import { CopyToClipboardText } from '@/commons/components/CopyToClipboardText';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { Fact, InfoPage } from './InfoPage';

type Props = PageProps<'accountInfo', { accountId: Id }>;

/** What the bank knows of an account. */
export default function AccountInfo({ navigation, route }: Props) {
  const { t } = useTranslation();
  const accountId = route.params?.accountId;
  // Only the id travels with the route, so the page shows the account as the store has it now,
  // including a name changed since.
  const account = useAppSelector((state) => state.account.accounts.find(({ id }) => id === accountId));
  // If no account has the id, the fields are undefined and the page is still drawn, with its
  // labels but no values.
  const { number, type, name, iban, owners } = account ?? {};

  return (
    <InfoPage title={t('AccountsListScreen.accountInfo')} onBack={navigation.goBack}>
      <Fact label={t('AccountsListScreen.accountNumber')} value={number} />
      <Fact label={t('AccountsListScreen.accountType')} value={type} />
      <Fact
        label={t('AccountsListScreen.accountName')}
        value={name}
        onEdit={() => navigation.navigate('changeAccName', { id: accountId })}
      />
      <Fact
        label={t('AccountsListScreen.iban')}
        value={iban}
        wrap={(value) => (
          <CopyToClipboardText
            title={t('AccountsListScreen.ibanNumber')}
            text={asText(iban).replace('IR', '')}
          >
            {value}
          </CopyToClipboardText>
        )}
      />
      <Fact
        label={t('AccountsListScreen.accountOwners')}
        value={owners?.map(({ fullName }) => fullName).join(',')}
      />
    </InfoPage>
  );
}
