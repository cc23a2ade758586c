import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { codeIn, holds } from '@/bank/digits';
import { useAppDispatch } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import { useRead } from '@/state/useRead';
import { ORDINARY_CHEQUE } from '../../chakadServiceLists';
import { chakadCartable } from '../../reads';
import { operationTargets } from './operationTargets';

export function useDigitalCartable() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { answer: cheques = [], isLoading, failure, ask, load } = useRead(chakadCartable, 'all');
  const [query, setQuery] = useState('');
  // Only ids are kept, so that a reloaded list shows through.
  const [selectedId, setSelectedId] = useState<string>();
  const [operationSheet, setOperationSheet] = useState({ visible: false, sayadId: '' });
  const [isInquiring, setInquiring] = useState(false);

  const find = (id?: string) => cheques.find(({ sayadId }) => sayadId === id);
  const operated = find(operationSheet.sayadId);
  const closeOperationSheet = () => setOperationSheet({ ...operationSheet, visible: false });

  const open = useEffectEvent(async () => {
    if (!(await ask()) && navigation.isFocused()) navigation.goBack();
  });
  // Before anything is painted: the list of an earlier visit would flash by.
  useLayoutEffect(() => void open(), []);

  // Whatever was done with a cheque shows, by whichever way its page was left.
  const reload = useEffectEvent(() => void load());
  useEffect(() => {
    let wasLeft = false;
    const ends = [
      navigation.addListener('blur', () => {
        wasLeft = true;
      }),
      navigation.addListener('focus', () => wasLeft && reload()),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation]);

  async function selectOperation({ key }: { key: string }) {
    closeOperationSheet();
    const target = operationTargets.get(key);
    if (!target || !operated) return;
    const { route, inquire, service } = target;
    const handOver = {
      sayadId: operated.sayadId,
      chequeType: operated.chequeType || ORDINARY_CHEQUE,
      service,
    };
    if (inquire) {
      setInquiring(true);
      const answer = await dispatch(inquire(handOver, { isTold: navigation.isFocused }));
      setInquiring(false);
      if (!answer || !navigation.isFocused()) return;
    }
    navigation.navigate(route, handOver);
  }

  return {
    loading: isLoading || isInquiring,
    failure,
    reload: ask,
    query,
    onSearchChange: (text: string) => setQuery(codeIn(text)),
    cartableFilter: cheques.filter(({ sayadId }) => holds(sayadId, query)),
    selectedCheque: find(selectedId),
    openInformation: setSelectedId,
    closeInformation: () => setSelectedId(undefined),
    visibleSheet: operationSheet.visible,
    operationList: (operated?.operations ?? []).map(({ key, title }) => ({ key, code: key, name: title })),
    openOperationSheet: (sayadId: string) => setOperationSheet({ visible: true, sayadId }),
    closeOperationSheet,
    selectOperation,
  };
}
