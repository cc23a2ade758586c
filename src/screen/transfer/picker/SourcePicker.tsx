/*
 * Lets the customer choose what pays, in a full modal. The destination in the store decides
 * through sourceLayoutFor which tabs and title appear; with cardsOnly, or without a destination,
 * there is a single card list. SourceTab stores the choice itself and then calls back to close the
 * page.
 */
import { useState } from 'react';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { Tabs } from '@/commons/ui/Tabs';
import type { SourceType } from '@/domain/pickers/pickerSlice';
import { useTranslation } from '@/i18n';
import { useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { SourceTab } from './SourceTab';
import { sourceLayoutFor } from './sourceRules';
import { useClose } from './useClose';

type Params = {
  /** A card is wanted for something else than a transfer, so the destination has no say. */
  cardsOnly: boolean;
};

/** The account or card that pays. */
export default function SourcePicker({ route }: PageProps<'sourceTransferPicker', Params>) {
  const { t } = useTranslation();
  const close = useClose();
  const chosen = useAppSelector(({ picker }) => picker.selectedTransferDestination);
  // Matters only when there are several tabs; a single one is drawn from tabs[0], whatever this
  // holds.
  const [shown, setShown] = useState<SourceType>('account');

  // Undefined is handed on to SourceTab as well, so findSources doesn't see the chosen destination
  // either.
  const destination = route.params?.cardsOnly ? undefined : chosen;
  const { tabs, title } = destination
    ? sourceLayoutFor(destination)
    : ({ tabs: ['card'], title: 'dashboard.cardlessCash.selectCard' } as const);
  const list = (type: SourceType) => <SourceTab type={type} destination={destination} onPicked={close} />;

  return (
    <FullScreenModal title={t(title)} onClose={close} full>
      {tabs.length > 1 ? (
        <Tabs
          tabs={tabs.map((key) => ({ key, title: t(`transferMoney.${key}`), content: list(key) }))}
          selected={shown}
          onSelect={setShown}
          swipes
        />
      ) : (
        list(tabs[0])
      )}
    </FullScreenModal>
  );
}
