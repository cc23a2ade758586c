/*
 * Shows the tabs from which the receiver of a transfer is picked, and lets the paying source
 * decide which tabs and saved entries there are. The saved groups come from the store and go,
 * filtered by the source, to one `DestinationTab` per kind. A running inquiry covers the page
 * until it is answered or given up, and a pick closes the picker.
 */
import { useCallback, useEffect, useMemo, useState } from 'react';
import { FullScreenModal } from '@/commons/components/FullScreenModal';
import { FullScreenLoading } from '@/commons/ktv/FullScreenLoading';
import { Tabs } from '@/commons/ui/Tabs';
import { type DestinationType, pickerActions, selectDestinationGroups } from '@/domain/pickers/pickerSlice';
import { useTransferSource } from '@/domain/pickers/useTransferSource';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { DestinationTab } from './DestinationTab';
import { getFilteredDestinationsBySource, listDestinations } from './includedDestinations';
import { useClose } from './useClose';

/** The account, card or IBAN that receives: a saved one that the source may pay, or a new one. */
export default function DestinationPicker() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const close = useClose();
  const source = useTransferSource();
  const groups = useAppSelector(selectDestinationGroups);
  const isInquiring = useAppSelector(({ picker }) => picker.showInquiryLoading);
  const isFromCard = source.type === 'card';
  // Read at the first render only; after that the customer's own choice of tab counts.
  const [shown, setShown] = useState<DestinationType>(isFromCard ? 'card' : 'account');

  // Before a source is chosen there is nothing to filter by, so all saved destinations are listed.
  const lists = useMemo(
    () => (source.entity ? getFilteredDestinationsBySource(groups, source) : listDestinations(groups)),
    [groups, source],
  );
  const dropInquiry = useCallback(() => void dispatch(pickerActions.setInquiryItem({})), [dispatch]);
  // The effect does nothing but return its cleanup, so the inquiry is emptied when the picker goes
  // away. `dropInquiry` has to stay stable, or the cleanup would run between renders and wipe a
  // fresh inquiry.
  useEffect(() => dropInquiry, [dropInquiry]);

  // A card has no IBAN tab. Each key plus an 's' must name a list, as 'iban' does with
  // `lists.ibans`.
  const tabs: DestinationType[] = isFromCard ? ['account', 'card'] : ['account', 'card', 'iban'];
  return (
    <FullScreenModal
      title={t(isFromCard ? 'transferMoney.selectDestCard' : 'transferMoney.selectDestination')}
      onClose={close}
      full
    >
      <Tabs
        tabs={tabs.map((key) => ({
          key,
          title: t(`transferMoney.${key}`),
          content: <DestinationTab type={key} entries={lists[`${key}s`]} onPicked={close} />,
        }))}
        selected={shown}
        onSelect={setShown}
        swipes
      />
      <FullScreenLoading loading={isInquiring} onBack={dropInquiry} />
    </FullScreenModal>
  );
}
