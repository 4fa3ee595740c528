import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const CLASS = 'class MainActivity : ReactActivity() {\n';
const START = 'super.onCreate(null)';
const INTENT = 'android.content.Intent';

const forget = `// What first opened it has been followed.
    val comesFromHistory = (intent.flags and ${INTENT}.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (comesFromHistory || savedInstanceState != null) setIntent(${INTENT}(${INTENT}.ACTION_MAIN))
    `;

const keep = `  private var hasResumed = false

  override fun onNewIntent(intent: ${INTENT}) {
    // React Native isn't ready yet, and asks later for what has opened the activity.
    if (!hasResumed) setIntent(intent)
    super.onNewIntent(intent)
  }

  override fun onResume() {
    super.onResume()
    hasResumed = true
  }

`;

/**
 * Android reopens an application that it has closed with the link or notification that opened it first. A link that
 * signs its member in would undo their logout. What reopens the application comes after that, and is followed.
 */
export const withUsedLinksForgotten: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    const { contents } = mod.modResults;
    if (contents.includes(forget)) return mod;
    if (![CLASS, START].every((place) => contents.includes(place)))
      throw new Error('MainActivity.kt has changed: no place found to forget used links.');
    mod.modResults.contents = contents.replace(CLASS, CLASS + keep).replace(START, forget + START);
    return mod;
  });
