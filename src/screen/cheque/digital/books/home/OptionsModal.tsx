/*
 * Shows one sheet with two faces, a menu and the account's details, and a local flag chooses
 * between them along with the title and icon. The menu leads to the details, has the owner of the
 * sheet read the books again, or shares the account's number, IBAN and owner as text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChequeInfoBox } from '@/commons/chequeKit';
import { ActionButton } from '@/commons/components/ActionButton';
import type { AccountDto } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { shareText } from '@/platform/share';
import { MenuRows } from '../../../pieces/MenuRows';
import { TitledSheet } from '../../../pieces/TitledSheet';

type Props = { account: AccountDto; isOpen: boolean; onClose: () => void; onRefresh: () => void };

/** What the dots of an account's card offer. */
export function OptionsModal({ account, isOpen, onClose, onRefresh }: Props) {
  const { t } = useTranslation();
  const [showsInformation, setShowsInformation] = useState(false);
  const { type, number, name, iban, owners } = account;
  // Only the first owner is shown and shared; a missing or empty list gives an empty name.
  const owner = owners?.[0]?.fullName ?? '';

  // The component stays mounted while the sheet is closed, so the flag must be reset here.
  // Otherwise a sheet closed on the details would open on them the next time instead of on the
  // menu.
  function close() {
    setShowsInformation(false);
    onClose();
  }

  function refresh() {
    close();
    onRefresh();
  }

  // Shares one line for each value, and an account without an IBAN still gets its line. The sheet
  // stays open behind the sharing.
  function share() {
    const lines = [
      t('dashboard.account.share.number', { number }),
      t('dashboard.account.share.ibanCode', { iban: iban ?? '' }),
      t('dashboard.account.share.name', { owner }),
    ];
    // A browser reports a share sheet that was closed unused as a failure.
    shareText(lines.join('\n')).catch(() => {});
  }

  return (
    <TitledSheet
      isOpen={isOpen}
      onClose={close}
      title={t(showsInformation ? 'dashboard.account.accountInformation' : 'common.options')}
      icon={showsInformation ? 'InfoIcon' : 'OptionsIcon'}
    >
      {showsInformation ? (
        <>
          <ChequeInfoBox
            items={[
              { key: t('dashboard.account.accountType'), value: type },
              { key: t('dashboard.account.accountNumber'), value: number },
              { key: t('login.username'), value: name },
              { key: t('common.ibanNumber'), value: iban },
              { key: t('dashboard.account.owner'), value: owner },
            ]}
          />
          <View style={{ flexDirection: 'row' }}>
            <ActionButton label={t('common.goBack')} onPress={() => setShowsInformation(false)} />
          </View>
        </>
      ) : (
        <MenuRows
          entries={[
            ['dashboard.account.accountInformation', 'InfoIcon', () => setShowsInformation(true)],
            ['common.update', 'RefreshIcon', refresh],
            ['common.share', 'ShareIcon', share],
          ]}
        />
      )}
    </TitledSheet>
  );
}
