import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const START = 'super.onCreate(null)';
const INTENT = 'android.content.Intent';

const forget = `// What first opened it has been followed.
    val comesFromHistory = (intent.flags and ${INTENT}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (comesFromHistory || savedInstanceState != null) setIntent(${INTENT}(${INTENT}.ACTION_MAIN))
    `;

/**
 * Android reopens an application that it has closed with the link or notification that opened it first. A link that
 * signs its member in would undo their logout.
 */
export const withUsedLinksForgotten: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(forget)) return mod;
    if (!contents.includes(START)) throw new Error('MainActivity.kt has changed: no place found to forget used links.');
    mod.modResults.contents = contents.replace(START, forget + START);
    return mod;
  });
