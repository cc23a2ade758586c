import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Cheque } from '@/api/answers/cheques';
import { resourcesI18n } from '@/i18n';
import { fetchMock, login, settle, store } from '@/screen/testing';
import { useLoad, useRead } from '@/state/useRead';
import { dashboardChequeActions } from './digitalChequeSlice';
import { markBlocked } from './paper/chequeSlice';
import { getChequeSerieList } from './paper/reads';
import { inquiryByHolder } from './reads';
import { bankAnswers, relayed } from './testing';

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(() => login('direct'));

test('an answer shows under its own cheque only, and not after a failed repeat', async () => {
  bankAnswers({ 'Chakad/HolderInquiry': relayed({ sayadId: 'A' }) });
  const { result, rerender } = renderHook((sayyadId: string) => useRead(inquiryByHolder, { sayyadId }), {
    wrapper,
    initialProps: 'A',
  });
  await act(async () => expect(await result.current.ask()).toEqual({ sayadId: 'A' }));
  rerender('B');
  expect(result.current.answer).toBeUndefined();
  rerender('A');
  expect(result.current.answer).toEqual({ sayadId: 'A' });

  bankAnswers({});
  await act(() => result.current.ask());
  const failure = resourcesI18n.t('common.noInternet');
  expect(result.current).toMatchObject({ answer: undefined, isLoading: false, failure });
  expect(store.getState().common).toMatchObject({ showError: true, errorText: failure });
});

test('the leaves of an earlier series never stand under a later one', async () => {
  const answers: ((answer: Response) => void)[] = [];
  fetchMock.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result, rerender } = renderHook(
    (serie: string) => useLoad(getChequeSerieList, { accountNumber: '1', serie }),
    { wrapper, initialProps: 'A' },
  );
  rerender('B');
  await settle();
  expect(result.current.isLoading).toBe(true);
  answers[1](Response.json({ isSuccessful: true, cheques: [{ serial: '1' }, { serial: '2' }] }));
  await waitFor(() => expect(result.current.answer).toHaveLength(2));
  answers[0](Response.json({ isSuccessful: true, cheques: [] }));
  await settle();

  act(() => void store.dispatch(markBlocked('2')));
  expect(result.current.answer?.map(({ statusKey }) => statusKey)).toEqual([undefined, 'TB']);
});

test('what was written on a leaf resumes on that leaf only', () => {
  const choose = (sayyadId: string) =>
    store.dispatch(dashboardChequeActions.setChakadSelectedChequeSerial({ sayyadId } as Cheque));
  choose('A');
  store.dispatch(dashboardChequeActions.setChakadIssueStep(3));
  choose('A');
  expect(store.getState().digitalCheque.chakadIssueStep).toBe(3);
  choose('B');
  expect(store.getState().digitalCheque.chakadIssueStep).toBe(0);
});
