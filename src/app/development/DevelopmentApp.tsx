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
import { Attachments } from './Attachments';
import { Calls } from './Calls';
import { Connection } from './Connection';
import { FormsPage } from './forms';
import { KitPage } from './kit';
import { type DevelopmentPage, PageFolder } from './PageFolder';
import { ReadingPage } from './reading';
import { chooseOwnOperator } from './sampleOperator';
import { SurveyPage } from './survey';

/**
 * Pages for trying out parts of the application. Add yours here. A page can use the part of the address after its name.
 */
const pages: DevelopmentPage[] = [
  { name: 'kit', title: 'Componentes', load: () => KitPage },
  { name: 'formularios', title: 'Formulários', load: () => FormsPage },
  {
    name: 'anexos',
    title: 'Painel de anexos',
    load: () => Attachments,
  },
  {
    name: 'conexao',
    title: 'Conexão do telefone',
    load: () => Connection,
  },
  {
    name: 'chamadas',
    title: 'Chamadas: Android ou iOS',
    load: () => Calls,
  },
  { name: 'pesquisa', title: 'Pesquisa', load: () => SurveyPage },
  {
    name: 'leitura',
    title: 'O que foi enviado',
    load: () => ReadingPage,
  },
];

const Stack = createStack();

/** The pages use the application's own frame and state, but store nothing. */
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
      <Stack.Navigator>
        <Stack.Screen name="Desenvolvimento" component={DevelopmentScreen} />
        {telasGenericas.map(({ name, component }) => (
          <Stack.Screen key={name} name={name} component={component} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

const DevelopmentScreen = () => <PageFolder title="Desenvolvimento" pages={pages} />;
