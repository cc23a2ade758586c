/*
 * Shows a place on OpenStreetMap: `mlat` and `mlon` set the marker, the hash centres the map at
 * zoom 17.
 */
import { openLink } from './openLink';
import type { Position } from './position';

export const openMapApp = ({ latitude, longitude }: Position): Promise<void> =>
  openLink(
    `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=17/${latitude}/${longitude}`,
  );
