/*
 * Draws the main page that accounts and cards share: a carousel of records above a grid of tiles
 * for the chosen one. The caller owns the records and the actions; kept here are the chosen id,
 * whether the setting is open and whether loading has been asked for. The chosen record is looked
 * up by its id on each render, and the tiles, the balance and the setting all follow from it.
 * Three fixed tiles are greyed when not offered, while tiles from the record's own services are
 * left out when they cannot be opened.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '@/api/rows';
import { Carousel } from '@/commons/components/Carousel';
import { DotLoading } from '@/commons/components/DotLoading';
import { EmptyState } from '@/commons/components/EmptyState';
import { Toolbar } from '@/commons/components/Toolbar';
import { useOnOpen } from '@/commons/helpers/useOnOpen';
import { Screen } from '@/commons/ktv/Screen';
import { Picture, type PictureName } from '@/commons/ui/Picture';
import { Pressable } from '@/commons/ui/Pressable';
import { Row } from '@/commons/ui/Row';
import { Text } from '@/commons/ui/Text';
import { colors } from '@/commons/ui/theme';
import { chooseTransferSource } from '@/domain/pickers/chooseTransfer';
import { type AccountDto, type CardModel, hasService } from '@/domain/records/records';
import { useTranslation } from '@/i18n';
import { useScreenWidth } from '@/platform/screen';
import type { ActionOptions } from '@/state/actionCreator';
import { useAppDispatch } from '@/state/hooks';
import type { AppNavigation } from '@/state/navigation';
import type { Action } from '@/state/sliceReducer';
import { AccountBox, AccountCardSetting, Heading, Service, useTileSide } from './dashboardComponents';
import type { Kind, Services } from './serviceTiles';

/**
 * `unnamed` stands in for the name of a service that came without one: a dash for accounts,
 * nothing for cards.
 */
const texts = {
  account: {
    title: 'dashboard.pageTitles.account',
    list: 'dashboard.account.list',
    empty: 'dashboard.account.emptyStateText',
    unnamed: '-',
  },
  card: {
    title: 'dashboard.pageTitles.card',
    list: 'dashboard.card.list',
    empty: 'dashboard.card.emptyStateText',
    unnamed: '',
  },
} as const;

/**
 * `disable` is set by the fixed tiles alone; a service that may not be used gets no tile in the
 * first place.
 */
type Tile = { key: string; name: string; icon: PictureName; disable?: boolean; onPress: () => void };

type Props<Item> = {
  kind: Kind;
  navigation: AppNavigation;
  records: Item[];
  loading: boolean;
  /** Why there are no records, if they could not be loaded. */
  listError: string;
  /**
   * Only creates the action, which this component dispatches itself; `refresh` below does its own
   * dispatching.
   */
  load: (none: Item[], options: ActionOptions) => Action;
  /** Has the bank bring the records up to date first. */
  refresh: () => void;
  /** What opens for a service that gets a tile. */
  services: Services<Item>;
  /** The services that never get a tile. */
  hiddenServices: string[];
  /** The services that each allow a transfer. */
  transfers: string[];
};

/** A main page: the customer's accounts or cards, and what can be done with the chosen one. */
export function RecordsTab<Item extends AccountDto | CardModel>(props: Props<Item>) {
  const { kind, navigation, records, loading, listError, load, refresh } = props;
  const { services, hiddenServices, transfers } = props;
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const width = useScreenWidth();
  // What three tiles and the two side paddings leave over is split into two gaps. With a width of
  // 361 and tiles of 96 that is 361 - 288 - 32 = 41, halved and floored to 20. Rounding up would
  // make the row wider than the screen, and the third tile would wrap onto the next line.
  const columnGap = Math.floor((width - 3 * useTileSide() - 2 * PADDING) / 2);
  // Undefined until a first record is there. The id is kept and not the place, so a reordered list
  // does not change the choice.
  const [chosenId, setChosenId] = useState<Id>();
  const [openSetting, setOpenSetting] = useState(false);
  /** Until then nobody can say that there are no records. */
  const [isAsked, setAsked] = useState(records.length > 0);

  // Records already in the store are shown as they are; a load is started only for an empty list.
  // `isAsked` is set after the dispatch, so the dots stay up until then and the empty state cannot
  // appear before anything was requested.
  useOnOpen(() => {
    if (records.length === 0) dispatch(load([], { sagas: true }));
    setAsked(true);
  });

  // A list may come back with others, or be another profile's.
  const index = Math.max(
    0,
    records.findIndex(({ id }) => id === chosenId),
  );
  // `findIndex` gives -1 for an id that is gone, which becomes 0, so the first record takes over.
  // For an empty list this is undefined, and the code below must allow for that.
  const record: Item | undefined = records[index];
  // Setting state while rendering makes React render again at once. The comparison ends it,
  // because the next pass finds the id equal. While the list is empty the old id stays, so the
  // same record is chosen again if it comes back.
  if (record && record.id !== chosenId) setChosenId(record.id);

  // Without a record nothing is offered, which disables all the fixed tiles.
  const offers = (...keys: string[]) => record !== undefined && hasService(record, ...keys);
  const prefix = kind === 'account' ? 'Account' : 'Card';

  // These keep their places for every record, so the grid starts the same way whichever one is
  // chosen.
  const fixedTiles: Tile[] = [
    {
      key: 'bill',
      name: t('dashboard.account.bill'),
      icon: 'BillIcon',
      disable: !offers(`${prefix}_BillPayment`),
      onPress: () => navigation.navigate('billPayment', { item: record }),
    },
    {
      key: 'transfer',
      name: t('dashboard.account.moneyTransfer'),
      icon: 'TransferIcon',
      disable: !offers(...transfers),
      // The source is chosen before the page opens. The time gives the params a fresh value for a
      // later press, even if the tab and the type are the same as before.
      onPress() {
        chooseTransferSource(kind, record, { dispatch });
        const transferIntent = Date.now();
        navigation.navigate('transferScreen', { tabIndex: 'smartTransfer', type: kind, transferIntent });
      },
    },
    {
      key: 'statement',
      name: t('dashboard.account.statement'),
      icon: 'StatementIcon',
      disable: !offers(`${prefix}_Statement`),
      onPress: () => navigation.navigate('statement', { selectedAccount: record }),
    },
  ];
  // `flatMap` lets a service yield one tile or none. `place` counts in the full list, so if the
  // second of three services is dropped, the remaining keys end in 0 and 2.
  const serviceTiles = (record?.services ?? []).flatMap(({ key, name, isEnabled }, place): Tile[] => {
    // Three conditions must hold: the service is enabled, it is not hidden, and the caller has an
    // entry for its key. The result is then that entry, otherwise something falsy.
    const service = isEnabled && !hiddenServices.includes(key) && services[key];
    if (!service) return [];
    const { icon, open } = service;
    return [
      {
        // The bank may name a service twice.
        key: `${key} ${place}`,
        name: name || texts[kind].unnamed,
        icon,
        // `open` gets the record of this render, so the tile acts on the one that the carousel
        // shows as chosen.
        onPress: () => open(record, { navigation, dispatch }),
      },
    ];
  });

  return (
    <Screen>
      <Toolbar title={t(texts[kind].title)} theme="main" hasDrawer navigation={navigation} />
      {loading || !isAsked ? (
        <DotLoading text={t('common.loadingData')} />
      ) : (
        <ScrollView>
          <View style={styles.section}>
            <Heading
              title={t(texts[kind].list)}
              option={
                <Pressable hitSlop={10} onPress={refresh}>
                  <Row style={{ gap: 6 }}>
                    <Picture name="RefreshIcon" size={20} color={colors.orangeTheme} />
                    <Text>{t('dashboard.account.update')}</Text>
                  </Row>
                </Pressable>
              }
            />
            {!record && (
              <EmptyState
                title={listError && t('common.listNotLoaded')}
                description={listError || t(texts[kind].empty)}
              />
            )}
          </View>
          {record && (
            <>
              <Carousel
                data={records}
                index={index}
                setIndex={(place) => setChosenId(records[place].id)}
                renderItem={({ item }, alone) => (
                  <AccountBox
                    content={kind}
                    info={item}
                    big={alone}
                    activeBalance={offers(`${prefix}_Balance`)}
                    handleSetting={() => setOpenSetting(true)}
                  />
                )}
              />
              <Row style={[styles.section, styles.grid, { width, columnGap }]}>
                {[...fixedTiles, ...serviceTiles].map(({ key, name, icon, disable, onPress }) => (
                  <Service
                    key={key}
                    name={name}
                    icon={
                      <Picture name={icon} size={32} color={disable ? colors.grayDark : colors.orangeTheme} />
                    }
                    disable={disable}
                    handlePress={onPress}
                  />
                ))}
              </Row>
            </>
          )}
        </ScrollView>
      )}
      <AccountCardSetting
        type={kind}
        info={record}
        isOpen={openSetting}
        onClose={() => setOpenSetting(false)}
        accountWithoutPassword={kind === 'account' && record?.passwordType === 3}
        navigation={navigation}
      />
    </Screen>
  );
}

/**
 * Used by the styles and by the column gap, which subtracts it twice. The grid's own side padding
 * must stay equal to it, or three tiles no longer fill a row exactly.
 */
const PADDING = 16;

const styles = StyleSheet.create({
  section: { paddingHorizontal: PADDING },
  grid: {
    // A browser's scrollbar may leave less than its width: that goes off both edges, not off the columns.
    alignSelf: 'center',
    flexWrap: 'wrap',
    alignItems: 'stretch',
    rowGap: 16,
    paddingTop: 8,
    paddingBottom: 24,
  },
});
