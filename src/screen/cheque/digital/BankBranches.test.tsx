import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { resourcesI18n } from '@/i18n';
import { asked, fetchMock, store } from '@/screen/testing';
import { BankBranches } from './BankBranches';

const branches = [
  { id: 1, branchCode: '1012', branchName: 'ونک', address: 'ملاصدرا' },
  { id: 2, branchCode: '2040', branchName: 'بازار' },
];

// First, since a list that has come is kept.
test("tells a refusal in the bank's words, not as a broken connection", async () => {
  fetchMock.mockResolvedValueOnce(Response.json({ isSuccessful: false, extendedMessage: 'Closed tonight' }));
  render(
    <Provider store={store}>
      <BankBranches onSelectBranch={jest.fn()} />
    </Provider>,
  );
  await screen.findByText('Closed tonight');
  expect(store.getState().common.showError).toBe(false);
});

test('offers to load the branches again after a failure, keeps them, and finds and hands on one', async () => {
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  fetchMock.mockResolvedValueOnce(Response.json({ isSuccessful: true, branches }));
  const onSelectBranch = jest.fn();
  const draw = () =>
    render(
      <Provider store={store}>
        <BankBranches onSelectBranch={onSelectBranch} />
      </Provider>,
    );
  draw();
  fireEvent.press(await screen.findByText(resourcesI18n.t('main.retry')));
  await screen.findByText('ونک');

  const search = (text: string) => fireEvent.changeText(screen.getByLabelText('جستجو کنید...'), text);
  search('xyz');
  expect(screen.getByText(/نتیجه یافت نشد/)).toBeVisible();
  search('۲۰۴۰');
  expect(screen.queryByText('ونک')).toBeNull();
  fireEvent.press(screen.getByText('بازار'));
  expect(onSelectBranch).toHaveBeenCalledWith(branches[1]);

  screen.unmount();
  draw();
  expect(screen.getByText('ونک')).toBeVisible();
  expect(asked()).toHaveLength(2);
});
