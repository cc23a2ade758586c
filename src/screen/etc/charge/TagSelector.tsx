/*
 * Offers either the customer's own toll tags or those saved with other people, depending on
 * `isMine`. Both kinds come from the store, loaded on opening, and are brought to one row shape,
 * so that a single list can show them. A press hands serial, plate and name to the opener's
 * callback and then goes back. Other people's tags are held only while the page is mounted.
 */
import { useEffect } from 'react';
import type { CarPlate } from '@/api/answers/tollTags';
import { BackHeader } from '@/commons/ktv/BackHeader';
import { RefreshableList } from '@/commons/ktv/RefreshableList';
import { Screen } from '@/commons/ktv/Screen';
import { useOpeningLoad } from '@/domain/asking/useOpeningLoad';
import { TagRow } from '@/domain/payees/tags/TagRow';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectUserEtcList } from '@/state/selectors';
import { clearDestTagList, getDestEtcList, getEtcList } from '../etcActions';

/** An own tag has no name, and another person's no plate. */
type Entry = { number: string; carPlate?: CarPlate | null; name?: string };

type Props = PageProps<
  'etcTagDest',
  { isMine: boolean; onSelect: (serial: string, carPlate?: CarPlate | null, name?: string) => void }
>;

/** Picks one of the customer's own tags, or of those that are saved with other people. */
export default function TagSelector({ navigation, route }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Without parameters `isMine` is undefined, which leads to other people's tags, and a press
  // merely goes back.
  const { isMine, onSelect } = route.params ?? {};
  const destTags = useAppSelector(({ etc }) => etc.destEtcList);
  const ownTags = useAppSelector(selectUserEtcList);
  const isFresh = useAppSelector(({ etc }) => etc.isEtcListFresh);
  const list = useOpeningLoad(
    () => dispatch(isMine ? getEtcList() : getDestEtcList()),
    Boolean(isMine && ownTags.length && isFresh),
  );

  // Runs on unmount. It also resets the loading flag, by which the reducer tells that an answer
  // still on its way has to be dropped.
  useEffect(() => () => void dispatch(clearDestTagList()), [dispatch]);

  // An own tag is offered only if its operations include 'EtcTransferCharge'; one with just
  // ['EtcInfo'], or with no operations at all, is left out.
  const entries: Entry[] = isMine
    ? ownTags
        .filter(({ etcOperations }) => etcOperations?.includes('EtcTransferCharge'))
        .map(({ etcSerial, carPlate }) => ({ number: etcSerial, carPlate }))
    : destTags;

  function choose({ number, carPlate, name }: Entry) {
    onSelect?.(number, carPlate, name);
    navigation.goBack();
  }

  return (
    <Screen>
      <BackHeader title={t('ETC.selectEtcTag')} onBack={navigation.goBack} />
      <RefreshableList
        data={entries}
        keyOf={({ number }, place) => `${number} ${place}`}
        renderItem={(entry) => (
          <TagRow number={entry.number} owner={entry.name} onPress={() => choose(entry)} />
        )}
        isLoading={list.isLoading}
        failure={list.failure}
        onRefresh={list.load}
        refreshText={t('CardLessCash.updateList')}
        emptyText={t('CardLessCash.emptyWarning')}
      />
      {list.dialog}
    </Screen>
  );
}
