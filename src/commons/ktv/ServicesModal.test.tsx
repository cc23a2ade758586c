/*
 * Renders four services and checks that the hidden name and the disabled service are absent, then
 * presses a visible one and expects its key, not its name or place, to reach the owner.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ServicesModal } from './ServicesModal';

const service = (key: string, name: string, isEnabled = true) => ({ key, name, isEnabled });

test('offers the enabled services and hands back the key of the chosen one', () => {
  const close = jest.fn();
  const services = [
    service('a', 'موجودی'),
    service('b', 'تایید مبلغ چک'),
    service('ChequeAmountConfirm', 'تایید چک'),
    service('c', 'صورتحساب', false),
  ];
  render(<ServicesModal isModalVisible={{ id: 1 }} services={services} onCloseModal={close} />);
  // The list leaves this one out by its name, so key `b` makes no difference.
  expect(screen.queryByText('تایید مبلغ چک')).toBeNull();
  expect(screen.queryByText('صورتحساب')).toBeNull();
  fireEvent.press(screen.getByText('تایید چک'));
  expect(close).toHaveBeenCalledWith('ChequeAmountConfirm');
});
