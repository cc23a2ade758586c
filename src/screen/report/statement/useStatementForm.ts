/*
 * Runs the statement request form, from choosing a source to opening the list of results. The
 * source lives in the store and the form in local state, and a new source reloads the allowed
 * types and clears the type chosen before. Sending builds one request, used both to fetch the
 * first page and as the parameters of the next page.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { conditionalCall } from '@/api/channel';
import { isCard } from '@/bank/bankDirectory';
import { useLookUp } from '@/domain/asking/useLookUp';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { useAppNavigation } from '@/state/navigation';
import {
  clearSelectedSource,
  getAllowedStatementType,
  getBankList,
  getDetails,
  getFilters,
  selectSource,
} from './statementActions';
import { emptyForm, type Form, statementRequest } from './statementRequest';
import type { SelectedSource, StatementType } from './statementSlice';

export function useStatementForm(selectedAccount?: SelectedSource) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const source = useAppSelector((state) => state.statement.selectedSource);
  const isBusy = useAppSelector((state) => state.statement.getDetailsLoading);
  const [form, setForm] = useState(emptyForm);
  const isOpen = useRef(true);
  const lookUp = useLookUp([source, form]);

  const change = (fields: Partial<Form>) => setForm((former) => ({ ...former, ...fields }));
  // Choosing the current mode again does nothing, so a request number already typed survives.
  const chooseMode = (type: Form['type']) => type !== form.type && change({ type, requestNumber: '' });
  const chooseType = (selectedServiceType?: StatementType) =>
    change({
      selectedServiceType,
      selectedHavaleType: undefined,
      selectedBankType: undefined,
      selectedTransactionType: undefined,
      isMore: false,
    });

  useEffect(() => {
    // Set again here because the cleanup sets it to false, and React may run an effect's cleanup
    // and setup once more on the same component.
    isOpen.current = true;
    conditionalCall(() => Promise.all([dispatch(getBankList()), dispatch(getFilters())]));
    return () => {
      isOpen.current = false;
      dispatch(clearSelectedSource());
    };
  }, [dispatch]);

  useEffect(() => {
    if (selectedAccount) dispatch(selectSource(selectedAccount));
  }, [dispatch, selectedAccount]);

  // Taken apart so that loading depends on id and number, not on the identity of the source
  // object.
  const { id, number } = source ?? {};
  const loadTypes = useCallback(async () => {
    if (id !== undefined) await dispatch(getAllowedStatementType(id, isCard(number)));
  }, [dispatch, id, number]);
  useEffect(() => void loadTypes(), [loadTypes]);

  // The types on offer are those of one source.
  const [typedFor, setTypedFor] = useState(number);
  // Set during rendering, so React renders again before any child shows a type of the former
  // source. Recording the new number first is what ends the repetition.
  if (typedFor !== number) {
    setTypedFor(number);
    chooseType(undefined);
  }

  function send() {
    if (!source || isBusy) return;
    const request = statementRequest(form, source.number);
    const ask = () => dispatch(getDetails(request.serverParams, () => isOpen.current));
    void lookUp.run(ask, (rows) => {
      // Without rows the page and the filled form stay as they are.
      if (!rows) return;
      navigation.navigate('statementDetails', request);
      setForm(emptyForm());
    });
  }

  return { source, form, isBusy, change, chooseMode, chooseType, loadTypes, send };
}
