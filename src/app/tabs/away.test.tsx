import { act, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { pause } from '../../core/helpers/pause';
import { updateNetInfo } from '../../core/network/slice';
import { store } from '../../core/store';
import { leaveFor, startOperator } from '../testing';
import { drawTabs, openFunctionality } from './testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterEach(() => void jest.useRealTimers());
afterAll(() => services.close());

const connect = (isConnected: boolean) => act(() => void store.dispatch(updateNetInfo({ isConnected, type: 'wifi' })));
const texts = () => screen.getAllByText(/./).map(({ children }) => String(children[0]));

/** Stays away, and gives what the return has called. Whatever was shown must stay all the time. */
async function callsAfter(minutes: number) {
  const before = services.received().length;
  const shown = texts();
  await leaveFor(minutes);
  for (let look = 0; look < 30; look++) {
    expect(texts()).toEqual(expect.arrayContaining(shown));
    await act(() => pause(10));
  }
  await act(untilQuiet);
  return services.received().length - before;
}

// A period's list has two services.
test.each([
  ['news', '0', 1],
  ['bills', '14', 1],
  ['refunds', '10', 2],
  ['contacts', '8', 1],
  ['publications', '18', 1],
  ['requests for a card', '50', 1],
  ['people with a card', '3', 1],
  ['benefits', '502', 1],
  ['events', '505', 1],
])('%s stay as they are at a return, and load again only after a longer absence', async (_, id, calls) => {
  await drawTabs(services);
  await openFunctionality(id);
  await act(untilQuiet);
  await act(() => pause(50));
  expect(await callsAfter(0.5)).toBe(0);
  expect(await callsAfter(120)).toBe(calls);
  await connect(false);
  expect(await callsAfter(120)).toBe(0);
  await connect(true);
});

test('without internet "Meus protocolos" keeps its list, and says that it is being renewed', async () => {
  await drawTabs(services);
  await openFunctionality('49');
  await screen.findAllByText(/- Perda$/);
  await connect(false);
  expect(await callsAfter(0.5)).toBe(0);
  await screen.findByText('Atualizando...');
  await connect(true);
});
