import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { useIsCallOpen, useIsCallRootInFront } from '../core/navigation/roots';
import { persistor, store } from '../core/store';
import { startsHeadless } from '../platform/start';
import { Alert, GlobalLoadingOpacity, SimpleListActionModal, Toast } from '../ui/overlays';
import { App } from './App';
import { ErrorBoundary } from './ErrorBoundary';
import { useHasDrawn } from './useHasDrawn';

/** Draws nothing until the stored state has been read. */
export function PersistGate({ children }: PropsWithChildren) {
  const restored = useSyncExternalStore(persistor.subscribe, persistor.isRestored, persistor.isRestored);
  return restored ? children : null;
}

/** Alerts and other views that can cover any screen. */
function Overlays() {
  const isCovered = useIsCallRootInFront();
  const isCallOpen = useIsCallOpen();
  if (!useHasDrawn() || isCovered) return null;
  return (
    <>
      <Alert />
      {!isCallOpen && <GlobalLoadingOpacity />}
      <SimpleListActionModal />
      <Toast />
    </>
  );
}

export function ProviderApp({ children = <App /> }: PropsWithChildren) {
  return (
    <Provider store={store}>
      <PersistGate>
        <SafeAreaProvider>
          <ErrorBoundary>
            {children}
            <Overlays />
          </ErrorBoundary>
        </SafeAreaProvider>
      </PersistGate>
    </Provider>
  );
}

/** The main root. Draws nothing if the phone has started the application in the background. */
export const HeadlessCheck = ({ isHeadless = startsHeadless() }) => (isHeadless ? null : <ProviderApp />);
