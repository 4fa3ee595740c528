/*
 * Checks where the member ends up, and what an alert tells them, when a sending ends after they
 * may have moved elsewhere. A small tree of tabs and stacks stands in for the application, and
 * before each test a sending starts on its review screen and stays open. A test then moves the
 * member, settles the shared promise with an outcome, and compares the navigation state, written
 * as text, and the alert in the store. The same tree serves to check that starting a flow anew
 * closes the earlier one, and that alerts wait for each other.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { composeApplication } from '../../app/composition';
import { useSending } from '../../ui/hooks/useSending';
import { draw } from '../../ui/testing';
import { closeAlert, showAlert } from '../alert';
import { setConfigSuccess } from '../config';
import { pause } from '../helpers/pause';
import { responseError, responseWithoutInternet } from '../http';
import { setLoginSuccess } from '../member/slice';
import { store } from '../store';
import { type Outcome, toFailure } from './outcome';
import { closeRoutes } from './places';
import { navigationRef } from './service';
import { useResultExit } from './waysBack';

const Tab = createBottomTabNavigator();
const Stack = createNativeStackNavigator();
const Blank = () => null;

/**
 * Settles the sending that is under way. It is replaced before each further sending, since a
 * settled promise can't give a second outcome.
 */
let answer: PromiseWithResolvers<Outcome>;
let send: () => Promise<boolean>;

function Review() {
  // Hands `send` out of the component, so that tests can start a sending without a button. The
  // callback reads `answer` when the sending starts, not when the screen is drawn.
  ({ send } = useSending(() => answer.promise));
  return null;
}

function Booked() {
  useResultExit(() => {});
  return null;
}

const Booking = () => (
  <Stack.Navigator>
    <Stack.Screen name="Patient" component={Blank} />
    <Stack.Screen name="Review" component={Review} />
    <Stack.Screen name="Other" component={Blank} />
    <Stack.Screen name="Booked" component={Booked} />
  </Stack.Navigator>
);

const Services = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="List" component={Blank} />
    <Stack.Screen name="Booking" component={Booking} />
    <Stack.Screen name="Queue" component={Blank} />
  </Stack.Navigator>
);

/**
 * With `pop`, navigating to a screen that is already in the stack goes back to it instead of
 * adding a second one.
 */
const go = (name: string, params?: object) =>
  act(async () => navigationRef.dispatch(CommonActions.navigate(name, params, { pop: true })));
/**
 * Going back to the list removes the whole booking stack while its sending still runs.
 */
const leaveFlow = () => go('Services', { screen: 'List', pop: true });

type State = { routes: { name: string; state?: object }[]; index?: number };
/** The navigation state as text: "*" marks the current screen of each navigator, and brackets hold nested screens. */
const drawState = ({ routes, index = 0 }: State): string =>
  routes
    .map(({ name, state }, at) => `${at === index ? '*' : ''}${name}${state ? `(${drawState(state as State)})` : ''}`)
    .join(' ');
/**
 * After the setup this gives "*Services(List *Booking(Patient *Review)) Feed". A screen without a
 * navigator of its own has no brackets.
 */
const readPlaces = () => drawState(navigationRef.getRootState() ?? { routes: [] });

beforeAll(async () => {
  await composeApplication();
  // Gives functionality 53 the name that the messages about a lost answer use to say where to
  // look.
  store.dispatch(setConfigSuccess({ dashBoard: [{ id: '53', nome: 'Consultas' }] }));
});
beforeEach(async () => {
  answer = Promise.withResolvers();
  // The store outlives each test, so an alert left open by the last one would be read as the
  // outcome of this one.
  store.dispatch(closeAlert());
  store.dispatch(setLoginSuccess({ token: 't' }));
  await draw(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator screenOptions={{ headerShown: false }}>
        <Tab.Screen name="Services" component={Services} />
        <Tab.Screen name="Feed" component={Blank} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  await go('Booking');
  await go('Review');
  // Not awaited, because the sending ends only when a test resolves `answer`; waiting here would
  // never end.
  await act(async () => void send());
});

const done = { title: 'Agendada', message: 'Até lá.', protocolo: 77 };
/**
 * The result is a screen in the same stack as the steps. Patient and Review close, and Booked
 * takes their place.
 */
const booked: Outcome = { done, result: { name: 'Booked', closes: 'steps' } };
/**
 * The result is a screen outside the booking stack, so closing the steps can empty that stack and
 * remove it.
 */
const queued: Outcome = { done, result: { name: 'Queue', closes: 'steps' } };
const refusal = responseError({ response: { status: 422, data: { message: 'Recusada' } } });
const failed: Outcome = toFailure(refusal);
const told = 'Até lá.\n\nProtocolo: 77';
const offline = toFailure(responseWithoutInternet());
/**
 * The same response, but marked as lost: the rows below expect its text "Recusada" not to be
 * shown, since the member can't be told that the request was refused.
 */
const lost = toFailure({ ...refusal, delivery: 'lost' });
const unanswered = 'Não recebemos a resposta.';
const inDoubt = 'Seu pedido pode ter sido registrado';
const lookFirst = `${inDoubt}: confira em Consultas antes de enviar de novo.`;
const notice = 'Sistema em manutenção até as 18h';
/**
 * The text is the same for both statuses, so the rows show that the status decides: with 503 the
 * member reads the notice, with 502 the general text about a missing answer.
 */
const errorWith = (status: number) => toFailure(responseError({ response: { status, data: { message: notice } } }));

// Each row holds a title, what the member does while the sending runs, the outcome, the expected
// places and the expected alert. An empty alert means that the result screen itself is in view and
// tells enough. If the result is covered, in another tab or can't open, the alert gives the
// message and the protocol number.
test.each<[string, () => unknown, Outcome, string, string]>([
  ['leads on', () => {}, booked, '*Services(List *Booking(*Booked)) Feed', ''],
  ['in another tab', () => go('Feed'), booked, 'Services(List *Booking(*Booked)) *Feed', told],
  ['under another screen', () => go('Other'), booked, '*Services(List *Booking(Booked *Other)) Feed', told],
  ['whose steps are gone', leaveFlow, booked, '*Services(*List) Feed', told],
  ['outside its stack', () => {}, queued, '*Services(List *Queue) Feed', ''],
  ['outside its stack, in another tab', () => go('Feed'), queued, 'Services(List *Queue) *Feed', told],
  ['outside its stack, covered there', () => go('Other'), queued, '*Services(List *Booking(*Other)) Feed', told],
  ['refused', () => {}, failed, '*Services(List *Booking(Patient *Review)) Feed', 'Recusada'],
  ['refused in another tab', () => go('Feed'), failed, 'Services(List *Booking(Patient *Review)) *Feed', 'Recusada'],
  [
    'that never left',
    () => {},
    offline,
    '*Services(List *Booking(Patient *Review)) Feed',
    offline.failed.message ?? '',
  ],
  [
    'without an answer, which can have changed nothing',
    () => {},
    lost,
    '*Services(List *Booking(Patient *Review)) Feed',
    `${unanswered} Tente de novo.`,
  ],
  [
    'without an answer, after which the member should look for the record',
    () => {},
    { ...lost, changes: '53' },
    '*Services(List *Booking(Patient *Review)) Feed',
    `${unanswered} ${lookFirst}`,
  ],
  [
    "without an answer, whose record the operator doesn't show",
    () => {},
    { ...lost, changes: [] },
    '*Services(List *Booking(Patient *Review)) Feed',
    `${unanswered} ${inDoubt}.`,
  ],
  [
    'that meets a notice of the server',
    () => {},
    { ...errorWith(503), changes: '53' },
    '*Services(List *Booking(Patient *Review)) Feed',
    `${notice}\n\n${lookFirst}`,
  ],
  [
    "that meets a gateway's own text",
    () => {},
    { ...errorWith(502), changes: '53' },
    '*Services(List *Booking(Patient *Review)) Feed',
    `${unanswered} ${lookFirst}`,
  ],
  [
    'without an answer, after which the member should try again',
    () => {},
    { ...lost, whenLost: 'Tente a nova.' },
    '*Services(List *Booking(Patient *Review)) Feed',
    `${unanswered} Tente a nova.`,
  ],
])('a sending %s', async (_, meanwhile, outcome, places, message) => {
  // The member moves before the answer comes, so the outcome has to deal with the places as they
  // are by then.
  await meanwhile();
  await act(async () => answer.resolve(outcome));
  await waitFor(() => expect(readPlaces()).toBe(places));
  expect(store.getState().alert.message ?? '').toBe(message);
});

test('a screen whose data a sending has changed closes when the member leaves it', async () => {
  await go('Other');
  await act(async () => answer.resolve({ ...queued, outdated: ['Other'] }));
  // The alert is the sign that the outcome has been dealt with. Only then does it mean something
  // that the outdated screen is still there.
  await waitFor(() => expect(store.getState().alert.message).toBe(told));
  expect(readPlaces()).toBe('*Services(List *Booking(*Other)) Feed');
  // Other was the last screen left in the booking stack, so once it closes the stack goes too, and
  // the list is what remains in that tab.
  await go('Feed');
  expect(readPlaces()).toBe('Services(*List) *Feed');
});

test('a flow that starts anew closes the earlier one in any tab, unless that one is being sent', async () => {
  await go('Feed');
  // The answer is still open, so nothing may close: the call returns false and the steps stay,
  // even though their tab is hidden.
  await act(async () => expect(closeRoutes(['Booking'])).toBe(false));
  expect(readPlaces()).toBe('Services(List *Booking(Patient *Review)) *Feed');
  // A refusal also ends the sending. The steps stay for another try, but from now on a new flow
  // may close them.
  await act(async () => answer.resolve(failed));
  await act(async () => expect(closeRoutes(['Booking'])).toBe(true));
  expect(readPlaces()).toBe('Services(*List) *Feed');
});

test('a flow that starts anew also closes the result screen of the earlier one', async () => {
  // Leaves Booked as the only screen of the flow, so `closeRoutes` has to remove the stack that
  // holds it, with no step left inside.
  await act(async () => answer.resolve(booked));
  await go('Feed');
  await act(async () => expect(closeRoutes(['Booking'])).toBe(true));
  expect(readPlaces()).toBe('Services(*List) *Feed');
});

test('two alerts at the same time are shown one after the other, even with the same text', async () => {
  // Keeps the alert's place taken, so that both refusals below have to wait.
  store.dispatch(showAlert({ message: 'Um aviso' }));
  for (let sending = 1; sending <= 2; sending++) {
    await act(async () => answer.resolve(failed));
    // The new promise must be in place before `send` runs, or the next sending would end at once
    // with the old outcome. The sending started in the last round is never answered and adds no
    // alert.
    answer = Promise.withResolvers();
    await act(async () => void send());
  }
  // Another alert opens first, and is still open when the waiting one next tries to show.
  store.dispatch(closeAlert());
  store.dispatch(showAlert({ message: 'Uma pergunta' }));
  // Leaves the waiting alert time to try again while the question is open; it must neither replace
  // the question nor get lost.
  await act(() => pause(600));
  // Each alert is closed before the next is looked for, so the second "Recusada" can't be the
  // first one read twice. The empty text at the end shows that no further alert was waiting.
  for (const message of ['Uma pergunta', 'Recusada', 'Recusada', '']) {
    await waitFor(() => expect(store.getState().alert.message).toBe(message));
    await act(() => void store.dispatch(closeAlert()));
  }
});
