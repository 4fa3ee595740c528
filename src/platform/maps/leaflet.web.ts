import type * as Leaflet from 'leaflet';
import type { Coordinates, Region } from './types';

export interface DrawnMap {
  library: typeof Leaflet;
  view: Leaflet.Map;
  /** Moves with the map, and holds its markers. */
  markers: HTMLElement;
}

/** The library's style sheet, which the server has beside the page. */
const loadStyles = () =>
  new Promise<void>((resolve) => {
    const address = '/leaflet/leaflet.css';
    if (document.querySelector(`link[href="${address}"]`)) return resolve();
    const link = document.createElement('link');
    link.rel = 'stylesheet';
    link.href = address;
    link.onload = () => resolve();
    link.onerror = () => resolve();
    document.head.append(link);
  });

/** Draws invented streets and blocks, because the map must work without a network. */
function drawTile() {
  const tile = document.createElement('div');
  const street = 'transparent 0 58px, #fff 58px 64px';
  tile.style.background = [
    `repeating-linear-gradient(0deg, ${street})`,
    `repeating-linear-gradient(90deg, ${street})`,
    'linear-gradient(135deg, #dfeadb 0 25%, #ebe8e1 25%)',
  ].join(', ');
  return tile;
}

export const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): [number, number][] => [
  [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
  [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
];

/** The centre that the map needs to show the place in the middle of the part above the inset. */
export const centreAbove = (view: Leaflet.Map, place: Coordinates, bottomInset: number, zoom = view.getZoom()) =>
  view.unproject(view.project([place.latitude, place.longitude], zoom).add([0, bottomInset / 2]), zoom);

/** How far outside the map a marker's place may lie while part of its drawing still shows. */
const MARGIN = 50;

/** Whether a marker at this point of the map's layers can be seen. */
export function isInSight(view: Leaflet.Map, layerX: number, layerY: number) {
  const { x, y } = view.layerPointToContainerPoint([layerX, layerY]);
  const size = view.getSize();
  return x > -MARGIN && y > -MARGIN && x < size.x + MARGIN && y < size.y + MARGIN;
}

/** A map of Brazil in the element. Unless it scrolls, swipes and the wheel are for the page. */
export async function drawMap(element: HTMLElement, scrolls = true): Promise<DrawnMap> {
  const [library] = await Promise.all([import('leaflet'), loadStyles()]);
  const gestures = { dragging: scrolls, scrollWheelZoom: scrolls };
  const options = {
    ...gestures,
    attributionControl: false,
    zoomControl: false,
    zoomSnap: 0,
    markerZoomAnimation: false,
  };
  const view = library.map(element, options);
  library.control.zoom({ zoomInTitle: 'Aproximar', zoomOutTitle: 'Afastar' }).addTo(view);
  const ground = new library.GridLayer();
  Object.assign(ground, { createTile: drawTile });
  ground.addTo(view);
  view.setView([-14.2, -51.9], 4);
  return { library, view, markers: view.getPanes().markerPane };
}
