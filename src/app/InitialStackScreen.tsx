import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { getBundleConfiguracao, hasValidBundleConfiguracao } from '../core/bundle/slice';
import { hasEsquemaCor } from '../core/colourScheme/slice';
import { getConfigAcesso, hasConfigGeral, isProduction, isSandbox } from '../core/config';
import { isAccessScreen } from '../core/functionalities/accessScreens';
import { hasValidUser } from '../core/member/slice';
import { isCallOpen, isCallRootInFront } from '../core/navigation/roots';
import { reset } from '../core/navigation/service';
import { getPushNotificationAuthorizationStatus } from '../core/push/slice';
import { useSelector } from '../core/store';
import { NotificationPermission } from '../platform/notifications';
import { useStatusBarOptions } from '../platform/statusBar';
import { useBiometrics } from '../session/biometrics';
import { useLatestTelecareChecker } from '../telecare/startUp/useLatestTelecareChecker';
import { createStack } from '../ui/frame/createStack';
import { BackButton, TextButton } from '../ui/header/navigatorButtons';
import { useNavigationBar } from '../ui/header/useNavigationBar';
import type { StackRoute } from './accessRoutes';
import { chooseRootRoutes } from './rootRoutes';
import { sairSandbox } from './sairSandbox';
import { useLeftCall } from './useLeftCall';

const Stack = createStack();

const HEADER_INSET = 15;

function useRootRoutes(): StackRoute[] {
  const { isBiometryActivated, mustValidateBiometry, shouldInviteToBiometic } = useBiometrics();
  return chooseRootRoutes({
    isProduction: isProduction(),
    hasBundle: hasValidBundleConfiguracao(useSelector(getBundleConfiguracao)),
    hasConfig: useSelector(hasConfigGeral),
    hasEsquemaCor: useSelector(hasEsquemaCor),
    hasUser: useSelector(hasValidUser),
    hasBiometria: isBiometryActivated(),
    mustValidateBiometry: mustValidateBiometry(),
    shouldInviteToBiometic: shouldInviteToBiometic(),
    mustInviteToNotifications: useSelector(getPushNotificationAuthorizationStatus) < NotificationPermission.authorized,
    configuracaoAcesso: useSelector(getConfigAcesso),
  });
}

/** The lowest screen of the stack has no back button. */
const accessHeader = (isBottom: boolean): NativeStackNavigationOptions => ({
  headerLeft: isBottom ? undefined : () => <BackButton inset={HEADER_INSET} />,
  headerRight: () =>
    isSandbox() ? <TextButton label="Sair (Sandbox)" inset={HEADER_INSET} onPress={sairSandbox} /> : null,
});

function returnToLock() {
  if (isCallOpen() && !isCallRootInFront()) reset({ routes: [{ name: 'BiometricValidation' }] });
}

/** The root stack. Only the state decides which routes it has. */
export function InitialStackScreen() {
  useLatestTelecareChecker();
  useLeftCall(returnToLock);
  const routes = useRootRoutes();
  const standardHeader = useNavigationBar();
  const statusBar = useStatusBarOptions();

  return (
    <Stack.Navigator screenOptions={{ ...standardHeader, ...statusBar, orientation: 'portrait_up' }}>
      {routes.map(({ name, key, navigationKey, component, options }) => (
        <Stack.Screen
          key={key ?? name}
          navigationKey={navigationKey}
          name={name}
          component={component}
          options={({ navigation, route }) => ({
            ...options,
            ...(isAccessScreen(name) && accessHeader(navigation.getState().routes[0]?.key === route.key)),
          })}
        />
      ))}
    </Stack.Navigator>
  );
}
