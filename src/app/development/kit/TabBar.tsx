import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useHideTabBar } from '../../../core/hooks';
import { Button } from '../../../ui/button';
import { createStack } from '../../../ui/frame/createStack';
import { DynamicIcon } from '../../../ui/icons';
import { renderTabBar } from '../../tabs/renderTabBar';
import { Example, Examples } from './Example';

const Tab = createBottomTabNavigator();
const Stack = createStack();

function Switch() {
  const { isTabBarHidden, hideTabBar, showTabBar } = useHideTabBar();
  return (
    <Examples>
      <Example title="useHideTabBar">
        <Button onPress={isTabBarHidden ? showTabBar : hideTabBar}>
          {isTabBarHidden ? 'Mostrar a barra' : 'Esconder a barra'}
        </Button>
      </Example>
    </Examples>
  );
}

const Functionality = () => (
  <Stack.Navigator>
    <Stack.Screen name="Tela" component={Switch} />
  </Stack.Navigator>
);

const Services = () => (
  <Stack.Navigator>
    <Stack.Screen name="Funcionalidade" component={Functionality} />
  </Stack.Navigator>
);

const tabBarIcon = ({ color }: { color: string }) => (
  <DynamicIcon name="Dash_home" width={22} height={22} fill={color} />
);

/** The tab bar, with a screen nested as deeply as that of a functionality. */
export const TabBar = () => (
  <Tab.Navigator tabBar={renderTabBar} screenOptions={{ headerShown: false, tabBarIcon, tabBarStyle: { height: 60 } }}>
    <Tab.Screen name="Serviços" component={Services} />
  </Tab.Navigator>
);
