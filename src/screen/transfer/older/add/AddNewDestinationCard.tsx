/*
 * Opens the shared page for a card, with the params of the route that tell its purpose.
 */
import type { PageProps } from '@/state/navigation';
import { AddDestination } from './AddDestination';
import { type AddParams, card } from './kinds';

export default function AddNewDestinationCard({ route }: PageProps<'addNewDistCard', AddParams>) {
  return <AddDestination kind={card} params={route.params} />;
}
