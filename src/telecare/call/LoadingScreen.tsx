import { View } from 'react-native';
import { DinamicHeader, LoadingOpacity } from '../../components';
import { Screen } from '../../ui/layout';

/**
 * What a call shows while it loads. The kit has a view of the same name for all other screens. Set `onClose` if the loading
 * may never end. Then there is a button to leave.
 */
export function LoadingScreen({ onClose }: { onClose?: () => void }) {
  return (
    <Screen>
      {onClose && <DinamicHeader closeIcon backHandler={onClose} />}
      <View style={{ flex: 1 }}>
        <LoadingOpacity carregando />
      </View>
    </Screen>
  );
}
