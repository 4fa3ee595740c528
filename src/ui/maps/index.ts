export { AlertLocation } from './AlertLocation';
export { DetalheMapa } from './DetalheMapa';
export { ExpandComponent } from './ExpandComponent';
export { type LocalNoMapa, Mapa, type MapaProps } from './Mapa';
export { Marker } from './Marker';
