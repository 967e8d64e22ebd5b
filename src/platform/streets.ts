// The map of a browser. It comes when a map is first drawn, for all screens with one.
import { divIcon, type LatLngTuple, layerGroup, map as makeMap, marker, polygon, tileLayer } from 'leaflet';
import { settings } from '@/core/config/settings';
import { Colors } from '@/core/look/Colors';
import { FontFamily, FontSize } from '@/core/look/Fonts';
import type { Coordinates } from '@/core/records/address';
import type { AreaMapProps } from './AreaMap';
import { wantsLessMotion } from './lessMotion';
import { type MapSociety, type MapView, NAME_WIDTH, namesWithRoom } from './mapNames';

export type StreetsProps = AreaMapProps & { view: MapView };

/** Leaflet looks after its own elements; React only makes room for them. */
export function openStreets(box: HTMLDivElement, latest: { current: StreetsProps }) {
  const { isMovable = true } = latest.current;
  let sent = latest.current.view;
  // Leaflet gives a centre back rounded to the pixel, so the one that was set is kept.
  let place = sent;
  let isInHand = false;
  /** The map is being set, or still glides to where it was sent: what it tells is our own doing. */
  let isSet = false;
  let isGliding = false;
  let markers: { society: MapSociety; element?: HTMLElement }[] = [];

  const map = makeMap(box, {
    zoomControl: false,
    attributionControl: false,
    trackResize: false,
    zoomSnap: 0,
    maxZoom: 19,
    dragging: isMovable,
    keyboard: isMovable,
    boxZoom: false,
    // The pin stands in the middle, and keeps its point.
    scrollWheelZoom: isMovable && 'center',
    touchZoom: isMovable && 'center',
    doubleClickZoom: isMovable && 'center',
  });
  const layer = layerGroup().addTo(map);

  const isAway = () => map.project(map.getCenter()).distanceTo(map.project(at(place))) > 2;

  function show(animate?: false) {
    isSet = true;
    map.setView(at(place), zoomFor(place, box.clientHeight), { animate });
    isSet = false;
    isGliding = isAway();
    nameSocieties();
  }

  function nameSocieties() {
    const societies = markers.map(({ society }) => society);
    const named = namesWithRoom(societies, place, box.clientHeight);
    for (const { society, element } of markers) element?.classList.toggle('named', named.has(society));
  }

  function draw(societies: MapSociety[]) {
    layer.clearLayers();
    markers = societies.map((society) => {
      const { name = '', point, outline, isUnderPin } = society;
      if (outline.length > 0) polygon(outline.map(at), OUTLINE).addTo(layer);
      if (isUnderPin) return { society };
      const sign = document.createElement('span');
      sign.textContent = name;
      const icon = divIcon({ className: 'society', html: sign, iconSize: [24, 24] });
      const dot = marker(at(point), {
        icon,
        keyboard: isMovable,
        interactive: isMovable,
        // Who only passes it with the Tab key has chosen the point already.
        autoPanOnFocus: false,
      }).addTo(layer);
      dot.getElement()?.setAttribute('aria-label', name);
      dot.on('click', () => latest.current.onSocietyPress?.(society));
      return { society, element: dot.getElement() };
    });
    nameSocieties();
  }

  show(false);
  tileLayer(settings.mapTiles, { maxZoom: 19 }).addTo(map);

  map.on('dragstart', () => {
    isGliding = false;
  });
  map.on('move', () => {
    if (isSet || isGliding || isInHand || !isAway()) return;
    isInHand = true;
    box.classList.add('moving');
    latest.current.onMove?.();
  });
  map.on('moveend', () => {
    if (isSet) return;
    // A touch stops a gliding map wherever it is.
    const isByHand = isInHand || isAway();
    const { lat: latitude, lng: longitude } = map.getCenter();
    const span = map.getBounds().getNorth() - map.getBounds().getSouth();
    place = isAway() ? { latitude, longitude, span } : { ...place, span };
    isGliding = false;
    isInHand = false;
    box.classList.remove('moving');
    nameSocieties();
    if (isByHand) latest.current.onRest?.(place);
  });

  // A screen below another one has no size, and a keyboard takes some of it.
  const sizes = new ResizeObserver(() => {
    const { x, y } = map.getSize();
    if (!box.clientHeight || (x === box.clientWidth && y === box.clientHeight)) return;
    isSet = true;
    map.invalidateSize({ pan: false });
    show(false);
  });
  sizes.observe(box);

  return {
    draw,
    send(view: MapView) {
      if (view === sent) return;
      sent = view;
      place = view;
      isInHand = false;
      show(wantsLessMotion() ? false : undefined);
    },
    close() {
      sizes.disconnect();
      // Leaflet comes back to its map when a change of zoom has ended.
      setTimeout(() => map.remove(), 300);
    },
  };
}

const at = ({ latitude, longitude }: Coordinates): LatLngTuple => [latitude, longitude];

/** One level more shows half as much. */
function zoomFor({ latitude, span }: MapView, height: number): number {
  const degrees = 360 * Math.cos((latitude * Math.PI) / 180);
  return Math.log2((Math.max(height, 1) * degrees) / (TILE * span));
}

const TILE = 256;

const OUTLINE = {
  color: Colors.polygonBorderClr,
  weight: 3,
  opacity: 1,
  fillColor: Colors.polygonClr,
  fillOpacity: 1,
  interactive: false,
};

// What the map needs of Leaflet's own style sheet, which the bundler would link in the page's head: there it holds up
// every start.
const RULES = `
.area-map { position: absolute; inset: 0; overflow: hidden; z-index: 0; }
.area-map:focus-visible { outline: 2px solid ${Colors.darkSkyBlueTwo}; outline-offset: -3px; }
.area-map.leaflet-touch-drag { touch-action: none; }
.area-map.leaflet-grab { cursor: grab; }
.area-map.leaflet-dragging { cursor: grabbing; }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-layer, .leaflet-marker-icon, .leaflet-pane > svg {
  position: absolute; left: 0; top: 0; }
.leaflet-tile-pane { z-index: 1; }
.leaflet-overlay-pane { z-index: 2; }
.leaflet-marker-pane { z-index: 3; }
.leaflet-tile, .leaflet-pane > svg { pointer-events: none; user-select: none; max-width: none; }
.leaflet-tile { visibility: hidden; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.leaflet-zoom-anim .leaflet-tile { transition: none; }
.society { display: flex; justify-content: center; cursor: pointer; }
.society::before { content: ''; width: 6px; height: 6px; margin-top: 5px; border: 4px solid ${Colors.darkSkyBlueTwo};
  border-radius: 50%; background: white; }
.society span { position: absolute; top: 22px; max-width: ${NAME_WIDTH - 12}px; padding: 2px 6px; border-radius: 4px;
  overflow: hidden; text-overflow: ellipsis; white-space: nowrap; visibility: hidden; background: white;
  font: ${FontSize.xSmall}px/14px ${FontFamily.medium}; color: ${Colors.blackDark}; }
.society.named span { visibility: visible; }
.area-map.moving .society span { visibility: hidden; }
`;

const sheet = document.createElement('style');
sheet.textContent = RULES;
document.head.append(sheet);
