import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { hasConfigGeral } from '../../core/config';
import { telasGenericas } from '../../core/functionalities/open';
import { navigationRef } from '../../core/navigation/service';
import { persistor, useSelector } from '../../core/store';
import { splash } from '../../platform/splash';
import { LoadingScreen } from '../../ui/feedback';
import { FooterList, ItemAction, SeparatorListItem } from '../../ui/lists';
import { HeaderList } from '../../ui/lists/HeaderList';
import { getColors, useStyles } from '../../ui/theme';
import { ProviderApp } from '../ProviderApp';
import { type DevelopmentPage, pages } from './pages';
import { chooseOwnOperator } from './sampleOperator';
import { open, useAddress } from './useAddress';

const Stack = createNativeStackNavigator();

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

function DevelopmentScreen() {
  const [name] = useAddress();
  const page = pages.find((candidate) => candidate.name === name);
  return page ? <Page key={page.name} page={page} /> : <PageList />;
}

function Page({ page }: { page: DevelopmentPage }) {
  const [Content] = useState(page.load);
  return <Content />;
}

function PageList() {
  const styles = useStyles(getStyles);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <HeaderList nomeFuncionalidade="Desenvolvimento" />
      <SeparatorListItem />
      {pages.map(({ name, title }) => (
        <View key={name}>
          <ItemAction onPress={() => open(name)}>{title}</ItemAction>
          <SeparatorListItem />
        </View>
      ))}
      <FooterList />
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: getColors().branco }, content: { padding: 15 } });
