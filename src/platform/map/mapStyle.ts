/**
 * The layout that Leaflet counts on, and our pins. Its own style sheet is not imported: the bundler would have
 * browsers load that before the app's first page.
 */
export const mapStyle = `
.pin-map { position: absolute; inset: 0; z-index: 0; overflow: hidden; background: #eef1f4; direction: ltr;
  font: 11px/1.4 system-ui, sans-serif; color: #333; touch-action: none; outline-offset: -2px; cursor: grab;
  -webkit-user-select: none; user-select: none; -webkit-tap-highlight-color: transparent; }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container, .leaflet-marker-icon {
  position: absolute; top: 0; left: 0; }
.leaflet-tile-container { pointer-events: none; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-map-pane, .leaflet-tile-pane { z-index: 1; }
.leaflet-marker-pane { z-index: 2; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile { transition: none; }
.leaflet-interactive { cursor: pointer; }
.leaflet-bottom.leaflet-left { position: absolute; z-index: 2; bottom: 0; left: 0; pointer-events: none; }
.leaflet-control-scale-line { margin: 6px; padding: 0 4px; box-sizing: border-box; white-space: nowrap;
  border: 2px solid #555; border-top: 0; }
.leaflet-control-attribution { padding: 0 6px; background: #fffc; }

.pin-map .squares div { box-shadow: inset 1px 1px #dde2e8; }
.pin-map .drop { stroke: #fff; stroke-width: 1.5; }
.pin-map .sign { fill: none; stroke: #fff; stroke-width: 2; stroke-linecap: round; stroke-linejoin: round; }
.pin-map .branch { fill: #464a5e; }
.pin-map .atm { fill: #007bc3; }
.pin-map .kiosk { fill: #00875d; }
.pin-map .selected { fill: #ec6b06; }
.pin-map .name { display: none; position: absolute; top: 100%; left: 50%; transform: translateX(-50%);
  padding: 0 4px; border-radius: 3px; background: #fffd; white-space: nowrap; pointer-events: none;
  font-family: Vazirmatn-Medium, system-ui, sans-serif; }
.pin-map.bare .name { display: block; }
.pin-map .crowd { display: grid; place-items: center; border-radius: 50%; background: #464a5e; color: #fff;
  box-shadow: 0 0 0 4px #464a5e40; font-size: 13px; font-weight: bold; }
.pin-map .here { border-radius: 50%; background: #1a73e8; box-shadow: 0 0 0 2px #fff, 0 0 0 8px #1a73e830; }
`;
