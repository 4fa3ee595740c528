import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';
import { loadFonts } from '../platform/fonts';
import { splash } from '../platform/splash';
import { composeApplication } from './composition';
import { HeadlessCheck } from './HeadlessCheck';

const applicationName = { name: 'corvenal', displayName: 'corvenal' };

/** The start of the process. Runs once, before any screen. */
export function startApplication(): void {
  void splash.keep();
  loadFonts();
  void composeApplication();
  AppRegistry.registerComponent(applicationName.name, () => HeadlessCheck);
  // The generated phone projects start a root named "main", and the browser version starts here.
  registerRootComponent(HeadlessCheck);
}
