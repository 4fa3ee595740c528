import { View } from 'react-native';

/** Ends a list. */
export const FooterList = ({ marginBottom = 20 }: { marginBottom?: number }) => <View style={{ marginBottom }} />;

/** Stands between rows. */
export const SeparatorListItem = ({ height = 10 }: { height?: number }) => <View style={{ width: '100%', height }} />;
