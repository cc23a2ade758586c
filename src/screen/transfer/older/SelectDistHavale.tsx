/*
 * Offers the destinations of a standing order in three tabs and puts the choice into the store by
 * `selectHavaleDist`. `isMine` is worked out before the entry is spread over it, so an entry that
 * brings its own `isMine` keeps that one. New numbers are added on the pages that transfers use
 * too; the params tell those pages that a standing order is asking.
 */
import { DestinationPicker } from '@/domain/pickers/older/DestinationPicker';
import { isOwnEntry } from '@/domain/pickers/savedEntries';
import { selectHavaleDist } from '@/domain/pickers/selections';
import { useTranslation } from '@/i18n';
import { toastService } from '@/platform/toastService';
import { useAppDispatch } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { havaleDists } from './savedLists';

/** What a standing order may pay into: accounts, loan accounts and loan cards, own and saved ones. */
export default function SelectDistHavale({ navigation }: PageProps<'selectDistHavale'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Gives back the handler and doesn't navigate itself, so it can be called while rendering.
  // `type` and `isTashilati` are set together: the first picks the inquiry, the second the kind of
  // destination handed on.
  const addAccount = (type: 'account' | 'loanAccount') => () =>
    navigation.navigate('addNewDistAccount', { isMonazam: true, isTashilati: type === 'loanAccount', type });
  return (
    <DestinationPicker<{ type: number }>
      title={t('TransferScreen.desination')}
      tabs={[
        {
          title: t('TransferScreen.centralizedAccount'),
          list: havaleDists.Accounts,
          type: 'account',
          onAdd: addAccount('account'),
        },
        {
          title: t('TransferScreen.installmentAccount'),
          list: havaleDists.TashilatiAccounts,
          type: 'account',
          onAdd: addAccount('loanAccount'),
        },
        {
          title: t('TransferScreen.installmentCard'),
          list: havaleDists.TashilatiCards,
          type: 'card',
          // No `isTashilati` here: for cards, "loanCard" and `isMonazam` are enough.
          onAdd: () => navigation.navigate('addNewDistCard', { isMonazam: true, type: 'loanCard' }),
        },
      ]}
      searched={({ number, name }) => [number, name]}
      onSelect={(entry) => dispatch(selectHavaleDist({ isMine: isOwnEntry(entry), ...entry }))}
      onDeleted={() =>
        toastService.show(t('TransferScreen.deleteDesItemSuccessful'), 2000, 'success', 'tick')
      }
    />
  );
}
