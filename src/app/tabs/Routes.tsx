import { type BottomTabNavigationProp, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ParamListBase } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getCorPrimariaAplicacao, getEstiloTabbar } from '../../core/colourScheme/slice';
import { setTabBarOnScreen } from '../../core/config';
import { funcionaliadesFixasTabbar } from '../../core/functionalities/ids';
import { checkAcesso, renderizadorFuncionalidade } from '../../core/functionalities/open';
import { useDispatch, useSelector } from '../../core/store';
import { unlessUnsentIsKept } from '../../notifications';
import { getNotificationBadge } from '../../notifications/slice';
import { PartOfWindow } from '../../platform/safeArea';
import { isTooSoon } from '../../platform/touch/settled';
import { createStack, screenLayout } from '../../ui/frame/createStack';
import { DynamicIcon } from '../../ui/icons';
import { getFontFamily } from '../../ui/text';
import { ErroConfigurador } from '../errors';
import { useHasDrawn } from '../useHasDrawn';
import { LoginTab } from './LoginTab';
import { pressRouter } from './pressRouter';
import { TabBarWithPAComponent } from './TabBarWithPAComponent';
import { TabName } from './TabName';
import type { TabRecord } from './tabRecords';
import { useTabs } from './useTabs';

const Tab = createBottomTabNavigator();
const Stack = createStack();

const ICON_SIZE = 22;
const TAB_BAR_HEIGHT = 60;

interface ListenerProps {
  navigation: BottomTabNavigationProp<ParamListBase>;
}

/**
 * A press on a tab brings it to the front as the member has left it, unless their permissions forbid that. If it is in
 * front already, a fixed tab or a group returns to its first screen, and the others open their functionality again, which
 * may end what was begun elsewhere. The second of two quick taps does neither.
 */
const tabListeners =
  ({ id, component, hasCards }: TabRecord) =>
  ({ navigation }: ListenerProps) => ({
    tabPress: (event: { preventDefault(): void }) => {
      const isInFront = navigation.isFocused();
      if (isInFront && isTooSoon()) return event.preventDefault();
      if (funcionaliadesFixasTabbar.includes(id) || component === LoginTab) return;
      if ((hasCards || !isInFront) && checkAcesso(id).permiteAcesso) return;
      event.preventDefault();
      unlessUnsentIsKept({ idf: id }, () => renderizadorFuncionalidade(id));
    },
  });

/**
 * The whole label for iOS, where a screen reader ignores the badge. Elsewhere it reads the tab's name and the badge.
 */
function getLabelIOS(name: string | undefined, position: string, unread = 0) {
  const messages = unread === 1 ? '1 mensagem não lida' : `${unread} mensagens não lidas`;
  return [name, unread > 0 && messages, position].filter(Boolean).join(', ');
}

function TabNavigator({ tabs }: { tabs: TabRecord[] }) {
  const tabbar = useSelector(getEstiloTabbar);
  const primary = useSelector(getCorPrimariaAplicacao);
  const badge = useSelector(getNotificationBadge);
  const getBadge = ({ name }: TabRecord) => (name === 'InBox' && badge > 0 ? badge : undefined);
  const hasDrawn = useHasDrawn();
  const { bottom } = useSafeAreaInsets();
  return (
    <Tab.Navigator
      initialRouteName={tabs.find(({ id }) => checkAcesso(id).permiteAcesso)?.name}
      backBehavior="initialRoute"
      UNSTABLE_router={pressRouter}
      tabBar={(props) => <TabBarWithPAComponent {...props} />}
      screenLayout={(screen) => <PartOfWindow>{screenLayout(screen)}</PartOfWindow>}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: tabbar?.corIconeTabbarSelecionado,
        tabBarInactiveTintColor: tabbar?.corIconeTabbarPadrao,
        tabBarStyle: { height: TAB_BAR_HEIGHT + bottom },
        tabBarAllowFontScaling: false,
        // Beside the icon, as the library has it in a window that is wider than high, a label may be cut.
        tabBarLabelPosition: 'below-icon',
        tabBarBadgeStyle: { backgroundColor: primary, fontFamily: getFontFamily('SemiBold'), fontSize: 11 },
        // The library's own height leaves a name no room for its second line.
        tabBarIconStyle: { height: ICON_SIZE + 4 },
        tabBarLabel: ({ children, color }) => <TabName name={children} color={color} />,
      }}
    >
      {tabs.map((tab, place) => (
        <Tab.Screen
          key={tab.key}
          name={tab.name}
          component={tab.component}
          initialParams={tab.initialParams}
          listeners={tabListeners(tab)}
          options={{
            title: tab.tabName,
            tabBarBadge: getBadge(tab),
            tabBarAccessibilityLabel:
              Platform.OS === 'ios'
                ? getLabelIOS(tab.tabName, `aba ${place + 1} de ${tabs.length}`, getBadge(tab))
                : undefined,
            // Only the tabs with cards are drawn at once, since they contain the routes of other functionalities. The
            // rest is drawn right afterwards, but not the blocked tabs, which must not load their data.
            lazy: hasDrawn ? !checkAcesso(tab.id).permiteAcesso : !tab.hasCards,
            tabBarIcon: ({ color }) => (
              <DynamicIcon name={tab.initialParams.icone} width={ICON_SIZE} height={ICON_SIZE} fill={color} />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

export function Routes() {
  const dispatch = useDispatch();
  const { tabBar, tabs } = useTabs();
  useLayoutEffect(() => void dispatch(setTabBarOnScreen(tabBar)), [dispatch, tabBar]);
  useLayoutEffect(() => () => void dispatch(setTabBarOnScreen(null)), [dispatch]);

  if (tabs.length > 0) return <TabNavigator tabs={tabs} />;
  return (
    <Stack.Navigator>
      <Stack.Screen name="ErroConfigurador" component={ErroConfigurador} />
    </Stack.Navigator>
  );
}
