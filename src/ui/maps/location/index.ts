export { checkLocationPermission, getPosition, requestLocation } from './location';
export { shareWithMapApps as shareWithMapsApps } from './mapsApps';
