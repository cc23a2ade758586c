import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Toolbar } from '@/commons/components/Toolbar';
import { Screen } from '@/commons/ktv/Screen';
import { Tabs } from '@/commons/ui/Tabs';
import { transferMoneyActions } from '@/domain/operation/transferMoney/transferMoneySlice';
import { changeTabIndex, selectHavaleDist, selectHavaleSource } from '@/domain/pickers/selections';
import { cardActions } from '@/domain/records/cardSlice';
import { useTranslation } from '@/i18n';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import type { PageProps } from '@/state/navigation';
import { selectProfileKey } from '@/state/selectors';
import { commonActions } from '@/state/slices/common';
import { PeriodicTransfer } from './periodic/PeriodicTransfer';
import { RepeatTransfers } from './repeat/RepeatTransfers';
import { resetData } from './smart/resetData';
import { SmartTransfer, type SmartTransferHandle } from './smart/SmartTransfer';

type Params = {
  /** The kind of source that a tile has just chosen. */
  type: 'account' | 'card';
  /** When that tile was pressed. */
  transferIntent: number;
  /** Not read: the store says which tab shows. */
  tabIndex: 'smartTransfer' | 'monazam';
};

const ltrRouts = ['smartTransfer', 'repetitive', 'monazam'] as const;
const rtlRouts = [...ltrRouts].reverse();
type TabKey = (typeof ltrRouts)[number];

/** The three ways of sending money. */
export default function Transfer({ navigation, route }: PageProps<'transferScreen', Params>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfileKey);
  const begun = useAppSelector((state) => state.HavaleTransfer.begun);
  const [selected, select] = useSelectedTab();
  const smart = useRef<SmartTransferHandle>(null);

  // Before the form's own first requests.
  useLayoutEffect(() => {
    dispatch(resetData());
    dispatch(commonActions.getBankBins({ isInVirtualCounter: false }));
  }, [dispatch]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each profile has cards and rules of its own
  useEffect(() => {
    dispatch(transferMoneyActions.setConfigs({}, { sagas: true }));
    dispatch(transferMoneyActions.setMinAndMaxValues({}, { sagas: true }));
    dispatch(cardActions.setUserCards([], { sagas: true }));
  }, [dispatch, profile]);

  useEffect(
    () =>
      navigation.addListener('blur', () => {
        // Under a picker or another page this is still the chosen one of the bottom tabs.
        const { routes, index } = navigation.getState();
        if (routes[index].name === 'transferScreen') return;
        smart.current?.clearSmartTransfer();
        // The bank may have been slow or out of order. While a form is open, its fields must stay as they are.
        dispatch(transferMoneyActions.setConfigs({}, { sagas: true }));
      }),
    [dispatch, navigation],
  );

  function changeTab(entered: TabKey) {
    select(entered);
    if ([selected, entered].includes('smartTransfer')) dispatch(resetData());
    if (selected === 'smartTransfer') smart.current?.clearSmartTransfer();
    if (selected === 'monazam') {
      dispatch(selectHavaleSource({}));
      dispatch(selectHavaleDist({}));
    }
  }

  const contents = {
    smartTransfer: (
      <SmartTransfer
        ref={smart}
        hasIntent={Boolean(route.params?.type && route.params.transferIntent)}
        onIntentMet={() => navigation.setParams({ transferIntent: undefined })}
      />
    ),
    repetitive: <RepeatTransfers />,
    monazam: <PeriodicTransfer />,
  };

  return (
    <Screen>
      <Toolbar
        title={t('dashboard.pageTitles.moneyTransfer')}
        theme="main"
        hasDrawer
        navigation={navigation}
      />
      <Tabs
        // Nothing that was typed for one profile, or one transfer, stays for the next.
        key={`${profile} ${begun}`}
        tabs={ltrRouts.map((key) => ({ key, title: t(`TransferScreen.${key}`), content: contents[key] }))}
        selected={selected}
        onSelect={changeTab}
      />
    </Screen>
  );
}

/** The store counts the tabs from the left, so the number of the chosen one turns with the language. */
function useSelectedTab() {
  const dispatch = useAppDispatch();
  const tabIndex = useAppSelector((state) => state.HavaleTransfer.tabIndex);
  const routs = useTranslation().isRtl ? rtlRouts : ltrRouts;
  const [countedIn, setCountedIn] = useState(routs);
  const selected = countedIn[tabIndex];
  const select = (key: TabKey) => void dispatch(changeTabIndex(routs.indexOf(key)));

  const recount = useEffectEvent(() => select(selected));
  useLayoutEffect(() => {
    if (routs === countedIn) return;
    recount();
    setCountedIn(routs);
  }, [routs, countedIn]);

  return [selected, select] as const;
}
