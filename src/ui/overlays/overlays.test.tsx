import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { show } from '../../core/alert';
import { closeAlert } from '../../core/alert/slice';
import { closeSimpleListActionModal, showSimpleListActionModal } from '../../core/listModal/slice';
import { startLoading, stopLoading } from '../../core/loading/slice';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { ProtocoloComponent } from '../feedback/ProtocoloComponent';
import { createStack } from '../frame/createStack';
import { draw } from '../testing';
import { Sans } from '../text';
import { Alert, GlobalLoadingOpacity, SimpleListActionModal, Toast, useSimpleListModal } from '.';

beforeAll(() => composeApplication());
beforeEach(() => {
  store.dispatch(closeAlert());
  store.dispatch(closeSimpleListActionModal());
});

test('an alert shows its message and a single button by default', async () => {
  await draw(<Alert />);
  expect(screen.queryByRole('button')).toBeNull();
  await act(() => show({ title: 'Atenção', message: 'Sem conexão' }));
  expect(screen.getByRole('header')).toHaveTextContent('Atenção');
  expect(screen.getByText('Sem conexão')).toBeVisible();
  await fireEvent.press(screen.getByText('Entendi'));
  expect(screen.queryByText('Sem conexão')).toBeNull();
});

test('a button runs its action and closes the alert; an alert that opens later stays open', async () => {
  await draw(<Alert />);
  const answer = Promise.withResolvers<void>();
  const onPress = () => {
    show({ message: 'Cedo demais' });
    answer.promise.then(() => show({ component: <Sans>Cancelada</Sans>, message: 'não aparece' }));
  };
  await act(() =>
    show({ message: 'Cancelar?', buttons: [{ text: 'Não' }, { text: 'Sim', style: 'negativo', onPress }] }),
  );
  await fireEvent.press(screen.getByText('Sim'));
  expect(store.getState().alert.visible).toBe(false);
  await act(() => answer.resolve());
  expect(screen.getByText('Cancelada')).toBeVisible();
  expect(screen.queryByText('não aparece')).toBeNull();
});

test('a press on a row runs its action and keeps the list open; a touch outside closes the list', async () => {
  const action = jest.fn();
  await draw(<SimpleListActionModal />);
  await act(() =>
    store.dispatch(
      showSimpleListActionModal({
        title: 'Ligar para',
        list: [
          { descricao: 'Recepção', value: '(48) 3333-0101', action },
          { descricao: 'Exames', value: '(48) 3333-0102', action },
        ],
      }),
    ),
  );
  await fireEvent.press(screen.getByText('Exames'));
  expect(action.mock.calls).toEqual([['(48) 3333-0102']]);
  await fireEvent.press(screen.getByText('Ligar para'));
  expect(screen.queryByText('Exames')).toBeNull();
});

function Prestador() {
  const { show } = useSimpleListModal();
  const list = [{ descricao: 'Recepção', value: '(48) 3333-0101', action: () => {} }];
  return <Sans onPress={() => show({ title: 'Ligar para', list })}>Ligar</Sans>;
}

test('the list closes when another screen opens', async () => {
  const Stack = createStack();
  await draw(
    <>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Prestador" component={Prestador} />
        </Stack.Navigator>
      </NavigationContainer>
      <SimpleListActionModal />
    </>,
  );
  await fireEvent.press(await screen.findByText('Ligar'));
  await act(() => navigationRef.setParams({ aba: 2 }));
  expect(screen.getByText('Recepção')).toBeVisible();
  await act(() => navigationRef.dispatch(StackActions.push('Prestador')));
  expect(screen.queryByText('Recepção')).toBeNull();
});

test('the loading veil covers the application while something loads', async () => {
  await draw(<GlobalLoadingOpacity />);
  await act(() => store.dispatch(startLoading()));
  expect(screen.getByText('Carregando...')).toBeVisible();
  await act(() => store.dispatch(stopLoading()));
  expect(screen.queryByText('Carregando...')).toBeNull();
});

test('a press on a protocol copies it and says so', async () => {
  const writeText = jest.fn(async () => {});
  Object.defineProperty(navigator, 'clipboard', { value: { writeText }, configurable: true });
  await draw(
    <>
      <ProtocoloComponent protocolo="2026-77810" />
      <ProtocoloComponent protocolo="" />
      <Toast />
    </>,
  );
  await fireEvent.press(screen.getByRole('button'));
  expect(writeText).toHaveBeenCalledWith('2026-77810');
  expect(screen.getByText('Protocolo copiado')).toBeVisible();
});
