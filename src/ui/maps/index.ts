export { AlertLocation } from './AlertLocation';
export { DetalheMapa } from './DetalheMapa';
export { ExpandComponent } from './ExpandComponent';
export { type LocalNoMapa, Mapa } from './Mapa';
export { Marker } from './Marker';
