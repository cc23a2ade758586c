import { openLink } from './openLink';
import { os } from './os';
import type { Position } from './position';
import { settings } from './settings';

/** Shows a place where a route to it can be started: in the iPhone's map app, elsewhere on a public map. */
export const openMapApp = ({ latitude, longitude }: Position): Promise<void> => {
  const place = `${latitude},${longitude}`;
  return openLink(os === 'ios' ? `maps:?daddr=${place}` : `${settings.webMapPage}?q=${place}`);
};
