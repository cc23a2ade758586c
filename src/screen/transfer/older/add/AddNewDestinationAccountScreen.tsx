/*
 * Opens the shared page for an account, passing on the route's params, which tell what form is
 * asking.
 */
import type { PageProps } from '@/state/navigation';
import { AddDestination } from './AddDestination';
import { type AddParams, account } from './kinds';

export default function AddNewDestinationAccountScreen({ route }: PageProps<'addNewDistAccount', AddParams>) {
  return <AddDestination kind={account} params={route.params} />;
}
