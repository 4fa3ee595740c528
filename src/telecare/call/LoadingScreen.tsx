import { View } from 'react-native';
import { LoadingOpacity } from '../../ui/feedback';
import { DinamicHeader } from '../../ui/header';
import { Screen } from '../../ui/layout';

/** Set `onClose` if the loading may never end. Then there is a button to leave. */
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
