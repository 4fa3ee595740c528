import { getConfigAcesso, hasConfigGeral } from '../../core/config';
import { acessoScreens } from '../../core/functionalities/accessScreens';
import { useSelector } from '../../core/store';
import { createStack } from '../../ui/frame/createStack';
import { BackButton } from '../../ui/header/navigatorButtons';
import { activeAccessRoutes } from '../accessRoutes';

const Stack = createStack();

const HEADER_INSET = 10;
const [, ...screensAfterWelcome] = acessoScreens;

/** Shown to a visitor in place of a tab that needs a login. */
export function LoginStackScreen() {
  const hasConfig = useSelector(hasConfigGeral);
  const configuracaoAcesso = useSelector(getConfigAcesso);
  const routes = hasConfig ? activeAccessRoutes(screensAfterWelcome, configuracaoAcesso) : [];
  if (routes.length === 0) return null;
  return (
    <Stack.Navigator screenOptions={{ headerLeft: () => <BackButton inset={HEADER_INSET} /> }}>
      {routes.map(({ name, key, component, options }) => (
        <Stack.Screen key={key} name={name} component={component} options={options} />
      ))}
    </Stack.Navigator>
  );
}
