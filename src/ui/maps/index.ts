export { AlertLocation } from './AlertLocation';
export { DetalheMapa } from './DetalheMapa';
export { Mapa } from './Mapa';
