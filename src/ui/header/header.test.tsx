import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { composeApplication } from '../../app/composition';
import { setConfigSuccess } from '../../core/config';
import { store } from '../../core/store';
import { draw } from '../testing';
import { Sans } from '../text';
import { DinamicHeader, useScrolledHeader } from '.';

beforeAll(async () => {
  await composeApplication();
  store.dispatch(setConfigSuccess({ aplicacao: { bundle: 'com.example' }, tabBar: [{ id: '14' }] }));
});

const Stack = createNativeStackNavigator();
const searches: string[] = [];

function Rede() {
  const [search, setSearch] = useState('');
  const searchCallback = (text: string) => {
    searches.push(text);
    setSearch(text);
  };
  return <DinamicHeader title="Rede" searchValue={search} searchCallback={searchCallback} />;
}

const drawFirstScreen = (idFuncionalidade: string) =>
  draw(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Rede" component={Rede} initialParams={{ idFuncionalidade }} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

test("a search starts with the keyboard's search key, shows in the header, and ends when it is cleared", async () => {
  searches.length = 0;
  await drawFirstScreen('15');
  await fireEvent.press(screen.getByLabelText('Pesquisar'));
  const field = screen.getByPlaceholderText('Pesquisar...');
  await fireEvent.changeText(field, 'cardio');
  expect(searches).toEqual([]);
  await fireEvent(field, 'submitEditing', { nativeEvent: { text: 'cardio' } });
  expect(searches).toEqual(['cardio']);
  expect([screen.queryByLabelText('Voltar'), screen.queryByPlaceholderText('Pesquisar...')]).toEqual([null, null]);

  await fireEvent.press(screen.getByText('cardio'));
  expect(screen.getByPlaceholderText('Pesquisar...')).toHaveDisplayValue('cardio');
  await fireEvent(screen.getByPlaceholderText('Pesquisar...'), 'submitEditing', { nativeEvent: { text: 'cardio' } });

  await fireEvent.press(screen.getByLabelText('Limpar'));
  expect(searches).toEqual(['cardio', 'cardio', '']);
  expect(screen.getByLabelText('Voltar')).toBeVisible();
});

test('the first screen of a tab has no back button', async () => {
  await drawFirstScreen('14');
  expect(screen.getByRole('header', { name: 'Rede' })).toBeTruthy();
  expect(screen.queryByLabelText('Voltar')).toBeNull();
});

const Page = ({ route }: { route: { name: string } }) => <DinamicHeader title={route.name} />;

test('a second tap on a way back, when nothing seems to happen, leaves no second screen', async () => {
  const routes = ['Cadastro', 'Termos', 'Ajuda'].map((name) => ({ name }));
  await draw(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator>
        {routes.map(({ name }) => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const { onClick } = screen.getAllByRole('button', { name: 'Voltar' }).at(-1)?.props ?? {};
  await act(() => {
    onClick({});
    onClick({});
  });
  expect(screen.getAllByRole('header').at(-1)).toHaveTextContent('Termos');
});

function Scrolled(options: { subtitle?: string; threshold?: number }) {
  const { header, scrolling } = useScrolledHeader('Boletos', options);
  return (
    <ScrollView {...scrolling} testID="list">
      <Sans>{`${header.title}${header.subtitle} ${header.showLine}`}</Sans>
    </ScrollView>
  );
}

test.each([
  [{}, [10, 25, 5, 0], 'Boletos true'],
  [{ subtitle: ' de maio', threshold: 70 }, [70, 71, 5, 0], 'Boletos de maio true'],
])('the header takes the title over while the list is scrolled: %j', async (options, offsets, taken) => {
  await draw(<Scrolled {...options} />);
  const seen: unknown[] = [];
  for (const y of offsets) {
    await fireEvent.scroll(screen.getByTestId('list'), { nativeEvent: { contentOffset: { x: 0, y } } });
    seen.push(screen.getByText(/true|false/).children[0]);
  }
  expect(seen).toEqual([' true', taken, taken, ' false']);
});
