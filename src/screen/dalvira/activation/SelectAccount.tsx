/*
 * Lists the customer's accounts so that a press ties the token of `tokenSerial` to one, and the
 * remove button unties it. `useSelectAccount` loads the list, knows which accounts are tied and
 * handles both presses. The page itself chooses between loading, failure and list, and sends the
 * customer back to the token list.
 */
import { FlatList } from 'react-native';
import { DotLoading } from '@/commons/components/DotLoading';
import { EmptyState } from '@/commons/components/EmptyState';
import { StandalonePage } from '@/commons/components/StandalonePage';
import { PickerCardBox } from '@/domain/pickers/PickerCardBox';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { type PageProps, useBackKey } from '@/state/navigation';
import type { Source } from '../dalviraActions';
import { useSelectAccount } from './useSelectAccount';

type Props = PageProps<'dalviraSelectAccount', { tokenSerial: string; source: Source }>;

/** Ties a new token to the accounts whose codes it shall make, or unties it. */
export default function SelectAccount({ navigation, route }: Props) {
  const { t } = useTranslation();
  // Opened without parameters, the page gets undefined for both instead of throwing here.
  const { tokenSerial, source } = route.params ?? {};
  const { accounts, accountsLoading, listError, reload, isTied, handleAccountPress, handleTrashPress } =
    useSelectAccount(tokenSerial);

  // Without `source` the list would take itself for opened from the login page.
  const handleBackPress = () => navigation.navigate('dalvira', { source });
  // The back key must take the same way as the header's button, or it would miss the token list
  // and the `source` passed to it.
  useBackKey({ onPress: handleBackPress });

  // The title joins the account's name and category. An account without a category name shows the
  // common word for account in its place, and one without a name shows no stray dash.
  const row = ({ item }: { item: AccountDto }) => (
    <PickerCardBox
      title={[item.name, item.category?.name || t('common.account')].filter(Boolean).join(' - ')}
      value={item.number}
      icon="DOCUMENT"
      type="account"
      entity={item}
      showRemove={isTied(item)}
      onRemove={handleTrashPress}
      onPress={() => handleAccountPress(item)}
    />
  );

  // Loading is checked first, so an error left from an earlier try is not shown during a new one.
  // An empty list is no failure and gets its own text without a retry button.
  return (
    <StandalonePage title={t('dalvira.selectAccount')} navigation={navigation} onBack={handleBackPress}>
      {accountsLoading ? (
        <DotLoading text={t('common.loadingData')} />
      ) : listError ? (
        <EmptyState
          title={t('common.listNotLoaded')}
          description={listError}
          haveButton
          buttonText={t('main.retry')}
          pressAction={reload}
        />
      ) : (
        <FlatList
          data={accounts}
          renderItem={row}
          keyExtractor={({ id }) => String(id)}
          ListEmptyComponent={<EmptyState description={t('dashboard.account.emptyStateText')} />}
          style={{ width: '100%' }}
          contentContainerStyle={{ gap: 10 }}
        />
      )}
    </StandalonePage>
  );
}
