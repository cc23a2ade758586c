/*
 * Draws the branch list three times against one store: after a refusal, after a good answer, and
 * with the branches already stored. It follows how the list falls back, searches and hands on a
 * choice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { asked, fetchMock, settle, store } from '@/screen/testing';
import { BankBranches } from './BankBranches';

const branches = [
  { id: 1, branchCode: '1012', branchName: 'ونک', address: 'ملاصدرا' },
  { id: 2, branchCode: '2040', branchName: 'بازار' },
];

test("offers the app's own branches where the bank's don't come, keeps the latter, and finds and hands on one", async () => {
  // The refusal comes first, so the first drawing has only the app's own branches to show. Their
  // code for the same name is 1002, not the bank's 1012, which tells the two sources apart.
  fetchMock.mockResolvedValueOnce(Response.json({ isSuccessful: false, extendedMessage: 'Closed tonight' }));
  fetchMock.mockResolvedValueOnce(Response.json({ isSuccessful: true, branches }));
  const onSelectBranch = jest.fn();
  const draw = () =>
    render(
      <Provider store={store}>
        <BankBranches onSelectBranch={onSelectBranch} />
      </Provider>,
    );
  draw();
  await settle();
  fireEvent.press(screen.getByText('ونک'));
  expect(onSelectBranch).toHaveBeenCalledWith(expect.objectContaining({ branchCode: '1002' }));
  expect(store.getState().common.showError).toBe(false);
  screen.unmount();

  draw();
  await screen.findByText('ملاصدرا');

  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('جستجو کنید...'), text);
  search('xyz');
  expect(screen.getByText(/نتیجه یافت نشد/)).toBeVisible();
  // Persian digits find the branch whose code is stored as 2040.
  search('۲۰۴۰');
  expect(screen.queryByText('ونک')).toBeNull();
  fireEvent.press(screen.getByText('بازار'));
  expect(onSelectBranch).toHaveBeenLastCalledWith(branches[1]);

  screen.unmount();
  draw();
  expect(screen.getByText('ونک')).toBeVisible();
  // The third drawing asked nothing, as the store held the list by then.
  expect(asked()).toHaveLength(2);
});
