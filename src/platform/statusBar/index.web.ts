/** Changes nothing: a browser has none. */
export { StatusBar } from 'react-native';
