/*
 * Renders the rows of an item through the real `Summary` to check two opposite rules: an empty
 * field keeps its label, though an empty amount shows no currency, while a missing source account
 * leaves no row.
 */
import { render, screen } from '@testing-library/react-native';
import { Summary } from '@/domain/operation/Summary';
import { resourcesI18n } from '@/i18n';
import type { CartableItemDetail } from '../helpers';
import { detailRows } from './detailRows';

test("an item's empty fields are shown, but no account that it lacks", async () => {
  await resourcesI18n.changeLanguage('en');
  const keyValues = [{ key: 'Fee', label: 'Fee', value: '', type: 'Amount' }];
  render(<Summary rows={detailRows({ serviceName: 'Cheque', keyValues } as CartableItemDetail)} />);
  expect(screen.getByText('Fee')).toBeTruthy();
  expect(screen.queryByText(/IRR|Source Account/)).toBeNull();
});
