import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { renderTabBar } from '../../app/tabs/renderTabBar';
import { navigationRef } from '../navigation/service';
import { useHideTabBar } from './useHideTabBar';

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const Blank = () => null;

function Video() {
  useHideTabBar(true);
  return null;
}

const Functionality = () => (
  <Stack.Navigator>
    <Stack.Screen name="List" component={Blank} />
    <Stack.Screen name="Video" component={Video} />
    <Stack.Screen name="Detail" component={Blank} />
  </Stack.Navigator>
);

const Services = () => (
  <Stack.Navigator>
    <Stack.Screen name="Functionality" component={Functionality} />
  </Stack.Navigator>
);

const open = (name: string) => act(async () => navigationRef.dispatch(CommonActions.navigate(name)));
const goBack = () => act(async () => navigationRef.goBack());

beforeEach(async () => {
  await render(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator tabBar={renderTabBar} screenOptions={{ headerShown: false, tabBarLabel: 'bar' }}>
        <Tab.Screen name="Services" component={Services} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
});

test('the tab bar is hidden only while the screen that hides it is in front', async () => {
  const shown: boolean[] = [];
  for (const step of [() => open('Video'), () => open('Detail'), goBack, goBack]) {
    await step();
    shown.push(screen.queryByText('bar') !== null);
  }
  expect(shown).toEqual([false, true, false, true]);
});
