import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { hasConfigGeral } from '../../core/config';
import { telasGenericas } from '../../core/functionalities/telasGenericas';
import { navigationRef } from '../../core/navigation/service';
import { persistor, useSelector } from '../../core/store';
import { splash } from '../../platform/splash';
import { LoadingScreen } from '../../ui/feedback';
import { createStack } from '../../ui/frame/createStack';
import { ProviderApp } from '../ProviderApp';
import { PageFolder } from './PageFolder';
import { pages } from './pages';
import { chooseOwnOperator } from './sampleOperator';

const Stack = createStack();

/** The pages stand in the application's own frame, over its real state. What is tried there is not stored. */
export function DevelopmentApp() {
  return (
    <ProviderApp>
      <Pages />
    </ProviderApp>
  );
}

function Pages() {
  useEffect(() => {
    persistor.pause();
    chooseOwnOperator();
    void splash.hide();
  }, []);
  const isReady = useSelector(hasConfigGeral);
  if (!isReady) return <LoadingScreen />;
  return (
    <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Desenvolvimento" component={DevelopmentScreen} />
        {telasGenericas.map(({ name, component }) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const DevelopmentScreen = () => <PageFolder title="Desenvolvimento" pages={pages} />;
