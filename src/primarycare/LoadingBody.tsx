import { View } from 'react-native';
import { LoadingOpacity } from '../components';

/** The overlay in a skeleton's place. It leaves the header free, for the way back. */
export const LoadingBody = () => (
  <View style={{ flex: 1 }}>
    <LoadingOpacity carregando />
  </View>
);
