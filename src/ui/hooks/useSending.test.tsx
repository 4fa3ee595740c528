import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { closeAlert } from '../../core/alert';
import { setLoginSuccess, setLogoutSuccess } from '../../core/member/slice';
import type { Outcome } from '../../core/navigation/outcome';
import { navigationRef } from '../../core/navigation/service';
import { store } from '../../core/store';
import { draw } from '../testing';
import { useSending } from './useSending';

const Stack = createNativeStackNavigator();
const Blank = () => null;

const action = jest.fn<Promise<Outcome>, []>();
let answer: PromiseWithResolvers<Outcome>;
let send: () => Promise<boolean>;

function Record() {
  ({ send } = useSending(action));
  return null;
}
const Review = ({ route }: { route: { params?: { id?: number } } }) => <Record key={route.params?.id} />;

const open = (name: string, params?: object) =>
  act(async () => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));

beforeAll(() => composeApplication());
beforeEach(async () => {
  answer = Promise.withResolvers();
  action.mockReset().mockImplementation(() => answer.promise);
  store.dispatch(closeAlert());
  store.dispatch(setLoginSuccess({ token: 't' }));
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={Blank} />
        <Stack.Screen name="Review" component={Review} />
        <Stack.Screen name="Booked" component={Blank} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await open('Review', { id: 1 });
});

const booked: Outcome = { done: { title: 'Agendada' }, result: { name: 'Booked', closes: 'screen' } };

test.each<[string, () => unknown, string, string | undefined]>([
  ['leads on', () => {}, 'Booked', undefined],
  ['leads on also when the member tries to go back', () => act(() => navigationRef.goBack()), 'Booked', undefined],
  ['is only told where the screen shows another record', () => open('Review', { id: 2 }), 'Review', 'Agendada'],
  ['says nothing to the next member', () => act(() => void store.dispatch(setLogoutSuccess())), 'Review', undefined],
])('a sending %s, and two taps send once', async (_, meanwhile, shown, title) => {
  await act(async () => void [send(), send()]);
  await meanwhile();
  await act(async () => answer.resolve(booked));
  expect(action).toHaveBeenCalledTimes(1);
  expect(navigationRef.getCurrentRoute()?.name).toBe(shown);
  expect(store.getState().alert.title || undefined).toBe(title);
});

test('a sending that breaks off is told as a failure, and the member can send again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await act(async () => void send());
  await act(async () => answer.reject(new Error('broken')));
  expect(store.getState().alert.title).toBe('Atenção');
  await act(async () => void send());
  expect(action).toHaveBeenCalledTimes(2);
});
