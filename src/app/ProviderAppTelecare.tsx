import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { useIsCallRootInFront } from '../core/navigation/roots';
import { store } from '../core/store';
import { Alert, SimpleListActionModal } from '../ui/overlays';
import { AppTelecare } from './AppTelecare';
import { PersistGate } from './ProviderApp';

/** The root of the activity that a call notification launches on Android. */
export function ProviderAppTelecare() {
  const isInFront = useIsCallRootInFront();
  return (
    <Provider store={store}>
      <PersistGate>
        <SafeAreaProvider>
          <AppTelecare />
          {isInFront && <Alert />}
          {isInFront && <SimpleListActionModal />}
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  );
}
