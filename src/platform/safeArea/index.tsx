import { StyleSheet, type ViewProps } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

/** Tells its content how far the phone's bars reach into it. Above a tab bar, none does at the bottom. */
export const PartOfWindow = SafeAreaProvider;

/** The same for content that covers the whole window, wherever it is drawn. Touches pass through it. */
export const WholeWindow = (props: ViewProps) => <SafeAreaProvider {...props} style={styles.window} />;

const styles = StyleSheet.create({ window: { pointerEvents: 'box-none' } });
