import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { closeAlert, show } from '../../core/alert';
import { pause } from '../../core/helpers/pause';
import { mainRootRef, setCallRootInFront } from '../../core/navigation/roots';
import { navigateByName, navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { Alert } from '../overlays';
import { draw } from '../testing';
import { Sans } from '../text';
import { useQuestion } from './useQuestion';

const cancelled: number[] = [];

function Pedido({ id }: { id: number }) {
  const ask = useQuestion();
  const buttons = [{ text: 'AINDA NÃO' }, { text: 'CANCELAR', onPress: () => void cancelled.push(id) }];
  return <Sans onPress={() => ask({ title: 'Cancelar o pedido?', buttons })}>{`Pedido ${id}`}</Sans>;
}

const Stack = createNativeStackNavigator<{ Detalhe: { id: number }; Lista: undefined; TelecareStack: undefined }>();

beforeAll(() => composeApplication());
beforeEach(async () => {
  cancelled.length = 0;
  store.dispatch(closeAlert());
  await draw(
    <>
      <NavigationContainer ref={mainRootRef}>
        <Stack.Navigator>
          <Stack.Screen name="Detalhe" initialParams={{ id: 1 }}>
            {({ route: { params } }) => <Pedido key={params.id} id={params.id} />}
          </Stack.Screen>
          <Stack.Screen name="Lista">{() => null}</Stack.Screen>
          <Stack.Screen name="TelecareStack">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <Alert />
    </>,
  );
});

const ask = (id: number) => fireEvent.press(screen.getByText(`Pedido ${id}`));
const open = (id: number) => act(() => navigateByName('Detalhe', { id }));
const openList = () => act(() => navigateByName('Lista'));
const goBack = () => act(() => navigationRef.goBack());
const ring = () => act(() => navigateByName('TelecareStack'));
const showCallRoot = (isInFront: boolean) => act(() => setCallRootInFront(isInFront));
/** After a call alerts return only when the last one has faded. */
const fade = () => act(() => pause(600));
const isAsked = () => store.getState().alert.visible;

test.each<[boolean, string, ...(() => unknown)[]]>([
  [true, 'the same record has opened again', () => open(1)],
  [false, 'another record has opened in its place', () => open(2)],
  [false, 'something lies over the record', openList],
  [false, 'the member has returned from there', openList, goBack],
  [true, 'a call has ended', ring, goBack, fade],
  [true, "a call has ended in Android's other root", () => showCallRoot(true), () => showCallRoot(false), fade],
  [false, 'a call has led to another record', ring, () => open(2), fade],
  [false, 'a call has led elsewhere', ring, openList, fade],
])('a question about a record is asked (%s) once %s', async (isStillAsked, _, ...steps) => {
  await ask(1);
  for (const step of steps) await step();
  expect(isAsked()).toBe(isStillAsked);
  if (!isStillAsked) return;
  await fireEvent.press(screen.getByText('CANCELAR'));
  expect(cancelled).toEqual([1]);
});

test('a question leaves alone what is asked or said after it', async () => {
  await ask(1);
  await fireEvent.press(screen.getByText('AINDA NÃO'));
  await openList();
  await open(2);
  await ask(2);
  await open(2);
  expect(isAsked()).toBe(true);
  await act(() => show({ title: 'Cancelar o pedido?' }));
  await openList();
  expect(isAsked()).toBe(true);
});
