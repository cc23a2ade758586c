/*
 * Tests how the cheque reads behave together with the store: which answer shows for which
 * question, what a failure leaves on show, and how late answers are kept out. The hooks run on the
 * shared store through `wrapper`, and each test starts with a login. `bankAnswers` sets what the
 * bank says; an empty table makes the requests fail as if there were no internet. The last test
 * covers the draft of a leaf instead of a read.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { Cheque } from '@/api/answers/cheques';
import { resourcesI18n } from '@/i18n';
import { bodyOf, fetchMock, login, settle, store } from '@/screen/testing';
import { doubtLists, reloadDoubted } from '@/state/inDoubt';
import { useLoad, useRead } from '@/state/useRead';
import { dashboardChequeActions } from './digitalChequeSlice';
import { markBlocked } from './paper/chequeSlice';
import { getChequeSerieList } from './paper/reads';
import { getChequeHistory, getChequeSerieDetail, inquiryByHolder } from './reads';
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
  // The answer to A is still stored, but the question is now B's, so nothing may show. Returning
  // to A brings it back without another request.
  expect(result.current.answer).toBeUndefined();
  rerender('A');
  expect(result.current.answer).toEqual({ sayadId: 'A' });

  // The same question now fails. The earlier answer is withdrawn, not kept beside the failure, and
  // because the read was asked for through `ask`, the app's alert is raised too.
  bankAnswers({});
  await act(() => result.current.ask());
  const failure = resourcesI18n.t('common.noInternet');
  expect(result.current).toMatchObject({ answer: undefined, isLoading: false, failure });
  expect(store.getState().common).toMatchObject({ showError: true, errorText: failure });
});

test('the leaves of an earlier series never stand under a later one', async () => {
  // Keeps the resolver of each request in the order of asking, so that the test can answer them in
  // another order.
  const answers: ((answer: Response) => void)[] = [];
  fetchMock.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  const { result, rerender } = renderHook(
    (serie: string) => useLoad(getChequeSerieList, { accountNumber: '1', serie }),
    { wrapper, initialProps: 'A' },
  );
  rerender('B');
  await settle();
  expect(result.current.isLoading).toBe(true);
  // Index 1 is the request for B. One serial is a string and the other a number, which the
  // blocking below relies on.
  answers[1](Response.json({ isSuccessful: true, cheques: [{ serial: '1' }, { serial: 2 }] }));
  await waitFor(() => expect(result.current.answer).toHaveLength(2));
  // The answer for A comes last and is empty. Were it stored, the two leaves of B would be gone.
  answers[0](Response.json({ isSuccessful: true, cheques: [] }));
  await settle();

  // The leaf came with the number 2 and is blocked by the string '2'; it has to be found all the
  // same, and the other leaf left as it was.
  act(() => void store.dispatch(markBlocked('2')));
  expect(result.current.answer?.map(({ statusKey }) => statusKey)).toEqual([undefined, 'TB']);
});

test("a leaf's history is asked for with its numbers as they came", async () => {
  const leaf = { series: 2201, serial: 220101 };
  bankAnswers({ 'Cheque/SerieDetail': { cheques: [leaf] } });
  const leaves = await store.dispatch(getChequeSerieDetail({ accountNumber: '1', serie: '2201' }));
  const [{ series, serial }] = leaves ?? [];
  await store.dispatch(getChequeHistory({ series, serial, accountNumber: '1' }));
  // The comparison is strict about types: a body with "2201" in place of 2201 would fail.
  expect(bodyOf('Cheque/GetChequeHistory')).toMatchObject(leaf);
});

test('what loads by itself fails without an alert, and after an operation what is on show stays', async () => {
  const asked = () => renderHook(() => useLoad(inquiryByHolder, { sayyadId: 'A' }), { wrapper });
  const failure = resourcesI18n.t('common.noInternet');
  bankAnswers({});
  const first = asked();
  await settle();
  expect(first.result.current).toMatchObject({ answer: undefined, failure });
  // Unmounted so that only the second hook is left to react to the reload below.
  first.unmount();

  bankAnswers({ 'Chakad/HolderInquiry': relayed({ sayadId: 'A' }) });
  const { result } = asked();
  await settle();
  bankAnswers({});
  doubtLists();
  // During this reload the old answer stays without a loading state. When the reload fails, the
  // answer still stays, and the failure gets a second line saying that the list may be out of
  // date.
  act(reloadDoubted);
  expect(result.current).toMatchObject({ answer: { sayadId: 'A' }, isLoading: false });
  await settle();
  expect(result.current).toMatchObject({
    answer: { sayadId: 'A' },
    failure: `${failure}\n${resourcesI18n.t('common.notListedYet')}`,
  });
  // Neither the failed first load nor the failed reload raises the alert, unlike a failed `ask`;
  // the failure is found only in what the hook returns.
  expect(store.getState().common.showError).toBe(false);
});

test('what was written on a leaf resumes on that leaf only', () => {
  const choose = (sayyadId: string) =>
    store.dispatch(dashboardChequeActions.setChakadSelectedChequeSerial({ sayyadId } as Cheque));
  choose('A');
  store.dispatch(dashboardChequeActions.setChakadIssueStep(3));
  // Choosing A again keeps step 3, while choosing B sets the step back to 0.
  choose('A');
  expect(store.getState().digitalCheque.chakadIssueStep).toBe(3);
  choose('B');
  expect(store.getState().digitalCheque.chakadIssueStep).toBe(0);
});
