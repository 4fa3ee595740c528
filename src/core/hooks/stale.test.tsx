import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { memo } from 'react';
import { Text } from 'react-native';
import { whileAway } from '../../platform/browser/away';
import { responseError, responseWithoutInternet } from '../http';
import { composeTestStore } from '../http/testing';
import type { ResponseApi } from '../types';
import { useRedrawOnReturn } from './returns';
import { markStale } from './stale';
import { type Loaded, useLoad } from './useLoad';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ List: undefined; Document: undefined }>();

/** What the loads of the list renewed, in order, and what the next ones answer. */
const loads: (string | undefined)[] = [];
let answer: () => Loaded<string> | Promise<Loaded<string>>;
let drawings = 0;

let fetchData: () => Promise<void>;

function Hour() {
  useRedrawOnReturn();
  drawings++;
  return null;
}

function List() {
  const { data, error, isRenewing, ...list } = useLoad<string>({
    configurado: true,
    idFuncionalidade: '14',
    load: async (shown) => {
      loads.push(shown);
      return answer();
    },
  });
  fetchData = list.fetchData;
  return (
    <>
      <Text>{error ? 'error' : `${data}${isRenewing ? ', renewing' : ''}`}</Text>
      <KeptHour />
    </>
  );
}

const KeptHour = memo(Hour);

let opened = 0;

function Document() {
  const { data } = useLoad<string>({
    configurado: true,
    staysAsOpened: true,
    load: async () => give(`opened ${++opened}`)(),
  });
  return <Text>{data}</Text>;
}

const give = (data: string) => () => ({ data, error: null });
const fail = (error: ResponseApi) => () => ({ error });
const serverError = { ...responseError(), delivery: 'answered' } as const;
const notFound = { ...serverError, statusCode: 404 };

// Everything but the timers that the screens set.
const unplayed = [
  'setInterval',
  'setImmediate',
  'clearImmediate',
  'queueMicrotask',
  'nextTick',
  'performance',
] as const;

/** Lets this time pass. It is played, so that a busy machine changes nothing. */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Leaves the application, and comes back after this time by the phone's clock. */
async function leaveFor(ms: number) {
  const now = Date.now();
  await act(() =>
    whileAway(async () => {
      jest.spyOn(Date, 'now').mockImplementation(() => now + ms);
    }),
  );
  jest.restoreAllMocks();
}

beforeEach(async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  await composeTestStore();
  loads.length = 0;
  answer = give('old');
  await render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="List" component={List} />
        <Stack.Screen name="Document" component={Document} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await screen.findByText('old');
  answer = give('new');
  jest.useFakeTimers({ doNotFake: [...unplayed, 'clearInterval', 'hrtime', 'Date'] });
});
afterEach(() => void jest.useRealTimers());

test.each([
  ['half a minute', 30 * SECOND, 1],
  ['two hours', 120 * MINUTE, 2],
  ['a time that nobody knows, since the clock was set back', -5 * MINUTE, 2],
])('after %s, what depends on the hour is drawn again, and the data load if it was long', async (_, ms, expected) => {
  const before = drawings;
  await leaveFor(ms);
  await waitFor(() => expect(drawings).toBe(before + 1));
  await wait(200);
  expect(loads).toHaveLength(expected);
  expect(screen.getByText(expected > 1 ? 'new' : 'old')).toBeTruthy();
});

test('a covered screen loads once the member is back on it, and an open document stays as it is', async () => {
  await act(() => navigation.navigate('Document'));
  await screen.findByText('opened 1');
  await act(() => markStale('14'));
  await leaveFor(120 * MINUTE);
  await wait(200);
  expect(loads).toHaveLength(1);
  expect(screen.getByText('opened 1')).toBeTruthy();
  const before = drawings;
  await act(() => navigation.goBack());
  expect(drawings).toBe(before + 1);
  await screen.findByText('new');
  await wait(200);
  expect(loads).toEqual([undefined, 'old']);
});

test('the screen says that it is renewing its data, unless the answer is quick', async () => {
  const late = Promise.withResolvers<Loaded<string>>();
  answer = () => late.promise;
  await act(() => markStale('14'));
  await wait(200);
  expect(screen.getByText('old')).toBeTruthy();
  await screen.findByText('old, renewing');
  late.resolve({ data: 'new', error: null });
  await screen.findByText('new');
});

test.each([
  ['without internet', responseWithoutInternet(), 'old, renewing'],
  ['a server error', serverError, 'old, renewing'],
  ['a record that is gone', notFound, 'error'],
])('renewing that ends with %s: "%s"', async (_, error, expected) => {
  answer = fail(error);
  await act(() => markStale('14'));
  await screen.findByText(expected);
});

test('phones that meet the same server in trouble ask it again at different times', async () => {
  answer = fail(serverError);
  async function countLoads(chance: number) {
    jest.spyOn(Math, 'random').mockReturnValue(chance);
    loads.length = 0;
    await act(() => markStale('14'));
    await wait(4 * SECOND);
    return loads.length;
  }
  expect([await countLoads(0), await countLoads(0.99)]).toEqual([2, 1]);
  jest.restoreAllMocks();
});

test('a screen that has closed asks no more, whatever the last answer was', async () => {
  const late = Promise.withResolvers<Loaded<string>>();
  answer = () => late.promise;
  await act(() => markStale('14'));
  await wait(200);
  await screen.unmount();
  late.resolve({ error: serverError });
  await wait(2 * MINUTE);
  expect(loads).toEqual([undefined, 'old']);
});

test('what became stale during a load is loaded again', async () => {
  const late = Promise.withResolvers<Loaded<string>>();
  answer = () => late.promise;
  await act(() => markStale('14'));
  await waitFor(() => expect(loads).toHaveLength(2));
  await act(() => markStale('14'));
  late.resolve({ data: 'from before the second change', error: null });
  answer = give('new');
  await screen.findByText('new', undefined, { timeout: 10_000 });
});

test('a load that begins right after a change is enough', async () => {
  await act(() => {
    markStale();
    markStale('14');
    void fetchData();
  });
  await wait(200);
  expect(loads).toEqual([undefined, 'old']);
});

test('an empty page also stays while no server answers', async () => {
  answer = () => ({ data: null, error: null });
  await act(() => markStale('14'));
  await screen.findByText('null');
  answer = fail(responseWithoutInternet());
  await act(() => markStale('14'));
  await screen.findByText('null, renewing');
});
