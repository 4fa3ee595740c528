export { checkLocationPermission, getPosition, requestLocation } from './location';
export { getMapsAppsInstalled, shareWithMapApps as shareWithMapsApps } from './mapsApps';
