import { SafeAreaProvider } from 'react-native-safe-area-context';

/** Its content keeps clear of the phone's own bars as far as they reach into it, so a tab leaves the bottom to its bar. */
export const PartOfWindow = SafeAreaProvider;
/** The same for what covers the whole window, wherever it stands. */
export const WholeWindow = SafeAreaProvider;
