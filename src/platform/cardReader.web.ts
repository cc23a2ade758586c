import { askOnPhone, inDialogLanguage } from './phoneDialog';
import { settings } from './settings';

const testCards = ['9900111234567896', '9900117233905185', '6104337812045597'];

export const canScanCard = () => settings.isSandbox;

let latest: object | undefined;

/** A sandbox build holds test cards before the camera. Only the latest caller gets the result. */
export function scanCard(onScanned: (cardNumber: string) => void): () => void {
  const request = {};
  latest = request;
  askOnPhone(inDialogLanguage('کارت جلوی دوربین', 'The card before the camera'), testCards).then((index) => {
    if (latest === request && testCards[index]) onScanned(testCards[index]);
  });
  return () => {
    if (latest === request) latest = undefined;
  };
}
