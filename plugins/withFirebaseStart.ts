import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

/** Starts Firebase with the application on iOS. Its own plugin does not know this template's AppDelegate. */
export const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (mod) => {
    const before = mod.modResults.contents;
    if (before.includes('FirebaseApp.configure()')) return mod;
    const after = before.replace(/\n( *)(return super\.application\()/, '\n$1FirebaseApp.configure()\n$1$2');
    if (after === before) throw new Error('AppDelegate.swift has changed: no place found to start Firebase.');
    mod.modResults.contents = after;
    return mod;
  });
