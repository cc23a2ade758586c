import { divIcon, type Map as LeafletMap, type Marker, marker } from 'leaflet';
import Supercluster from 'supercluster';
import { PIN_SIZE, type Pin, pinPicture } from './pins';

/** Closer than this every pin stands alone. */
const LAST_CROWDED_ZOOM = 14;

type Options = { language: string; crowdName: string; onPress: (id: number) => void };

/**
 * Shows pins on a map until the returned function is called. Only those in or near the view are drawn, and
 * those that would hide each other as one counted circle, so that their number doesn't slow the map down.
 */
export function showPins(map: LeafletMap, pins: Pin[], { language, crowdName, onPress }: Options) {
  const crowds = new Supercluster<Pin>({
    extent: 256,
    radius: 64,
    minPoints: 3,
    maxZoom: LAST_CROWDED_ZOOM,
  }).load(
    pins.map((pin) => ({
      type: 'Feature',
      properties: pin,
      geometry: { type: 'Point', coordinates: [pin.longitude, pin.latitude] },
    })),
  );

  function markerOf({ properties, geometry }: ReturnType<typeof crowds.getClusters>[number]) {
    const place = { lng: geometry.coordinates[0], lat: geometry.coordinates[1] };
    if (!('cluster' in properties))
      return pressable(pinMarker(properties), properties.name, () => onPress(properties.id));
    const count = properties.point_count.toLocaleString(language);
    const icon = divIcon({ html: count, className: 'crowd', iconSize: [40, 40] });
    return pressable(marker(place, { icon }), crowdName.replace('#', count), () =>
      map.setView(place, crowds.getClusterExpansionZoom(properties.cluster_id)),
    );
  }

  let drawn = new Map<string, Marker>();
  function draw() {
    const view = map.getBounds().pad(0.5);
    const inView = crowds.getClusters(
      [view.getWest(), view.getSouth(), view.getEast(), view.getNorth()],
      map.getZoom(),
    );
    const former = drawn;
    drawn = new Map(
      inView.map((one) => {
        const key = 'cluster' in one.properties ? `crowd ${one.id}` : `pin ${one.properties.id}`;
        return [key, former.get(key) ?? markerOf(one).addTo(map)];
      }),
    );
    for (const [key, one] of former) if (!drawn.has(key)) one.remove();
  }

  draw();
  map.on('moveend', draw);
  return () => {
    map.off('moveend', draw);
    for (const one of drawn.values()) one.remove();
  };
}

function pinMarker(pin: Pin) {
  const [width, height] = PIN_SIZE;
  const html = document.createElement('div');
  html.innerHTML = pinPicture(pin);
  // The name is the bank's text: it never becomes markup.
  html.append(
    Object.assign(document.createElement('span'), { className: 'name', dir: 'auto', textContent: pin.name }),
  );
  return marker([pin.latitude, pin.longitude], {
    icon: divIcon({ html, className: '', iconSize: PIN_SIZE, iconAnchor: [width / 2, height] }),
    zIndexOffset: pin.isSelected ? 1000 : 0,
  });
}

const pressable = (one: Marker, name: string, onPress: () => void) =>
  one
    .on('add', () => one.getElement()?.setAttribute('aria-label', name))
    .on('click', onPress)
    .on('keypress', ({ originalEvent }) => ['Enter', ' '].includes(originalEvent.key) && onPress());
