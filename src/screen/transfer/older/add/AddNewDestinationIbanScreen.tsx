/*
 * Opens the shared page for an IBAN, which takes no params.
 */
import { AddDestination } from './AddDestination';
import { iban } from './kinds';

export default function AddNewDestinationIbanScreen() {
  return <AddDestination kind={iban} />;
}
