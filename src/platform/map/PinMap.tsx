'use dom';

import type { DOMProps } from 'expo/dom';
import {
  control,
  divIcon,
  gridLayer,
  type Map as LeafletMap,
  map as makeMap,
  marker,
  tileLayer,
} from 'leaflet';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Position } from '../position';
import { mapStyle } from './mapStyle';
import { showPins } from './pinLayer';
import type { Pin } from './pins';

type Props = {
  /** The address of the tiles, with {z}, {x} and {y}. */
  tiles: string;
  start: Position;
  pins: Pin[];
  /** The map flies there, and again with each new `turn`. */
  goal?: Position & { turn: number };
  /** Where the phone is. */
  here?: Position;
  language: string;
  /** For screen readers; in `crowdName` "#" stands for the number of pins. */
  name: string;
  crowdName: string;
  onPressPin: (id: number) => void;
  /** Whether the latest tiles have come. */
  onTiles: (haveCome: boolean) => void;
  dom?: DOMProps;
};

const zooms = { country: 4, city: 13, street: 16, house: 18 };

/**
 * A map that fills what holds it. On phones Expo runs this file in a web view, from a bundle that ships with
 * the app: its props travel as JSON, so they are new objects at every change of any of them.
 */
export default function PinMap({ tiles, start, pins, goal, here, language, name, crowdName, ...on }: Props) {
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<LeafletMap>();
  const onPress = useEffectEvent((id: number) => on.onPressPin(id));
  const onTiles = useEffectEvent((haveCome: boolean) => on.onTiles(haveCome));

  const open = useEffectEvent((element: HTMLElement) => createMap(element, start, tiles, onTiles));
  useEffect(() => {
    if (!box.current) return;
    const made = open(box.current);
    const sizes = new ResizeObserver(() => made.invalidateSize());
    sizes.observe(box.current);
    setMap(made);
    return () => {
      sizes.disconnect();
      made.remove();
    };
  }, []);

  useEffect(
    () => map && showPins(map, pins, { language, crowdName, onPress }),
    [map, pins, language, crowdName],
  );

  const fly = useEffectEvent(() => {
    if (goal) map?.flyTo([goal.latitude, goal.longitude], zooms.street, { duration: 1 });
  });
  const turn = map && goal?.turn;
  useEffect(() => void (turn && fly()), [turn]);

  useEffect(() => {
    if (!map || !here) return;
    const icon = divIcon({ className: 'here', iconSize: [14, 14] });
    const dot = marker([here.latitude, here.longitude], { icon, interactive: false, keyboard: false });
    dot.addTo(map);
    return () => void dot.remove();
  }, [map, here]);

  return (
    <>
      <style>{mapStyle}</style>
      <div ref={box} role="application" aria-label={name} className="pin-map" />
    </>
  );
}

function createMap(element: HTMLElement, start: Position, tiles: string, onTiles: Props['onTiles']) {
  const map = makeMap(element, {
    center: [start.latitude, start.longitude],
    zoom: zooms.city,
    minZoom: zooms.country,
    maxZoom: zooms.house,
    zoomControl: false,
    attributionControl: false,
  });
  control.attribution({ position: 'bottomleft', prefix: false }).addTo(map);
  control.scale({ imperial: false }).addTo(map);

  // Where no tile loads, squares show that the map moves, and the pins have their names written under them.
  gridLayer({ className: 'squares', tileSize: 128 }).addTo(map);
  const tell = (haveCome: boolean) => {
    if (element.classList.contains('bare') !== haveCome) return;
    element.classList.toggle('bare');
    onTiles(haveCome);
  };
  tileLayer(tiles, { attribution: '© OpenStreetMap contributors' })
    .on({ tileload: () => tell(true), tileerror: () => tell(false) })
    .addTo(map);
  return map;
}
