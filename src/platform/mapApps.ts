import { openLink } from './openLink';
import { os } from './os';
import type { Position } from './position';

/** Shows a place in one of the phone's map apps. Android lets the customer choose among them. */
export const openMapApp = ({ latitude, longitude }: Position): Promise<void> => {
  const place = `${latitude},${longitude}`;
  return openLink(os === 'ios' ? `maps:?daddr=${place}` : `geo:${place}?q=${place}`);
};
