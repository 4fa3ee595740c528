import { act, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { pause } from '../../core/helpers/pause';
import { updateNetInfo } from '../../core/network/slice';
import { store } from '../../core/store';
import { leaveFor, startAtTen, startOperator } from '../testing';
import { drawTabs, openFunctionality } from './testing';

let services: Services;
beforeAll(async () => {
  startAtTen();
  services = await startOperator();
});
afterEach(startAtTen);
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

test.each([
  ['news', '0'],
  ['contacts', '8'],
  ['publications', '18'],
  ['people with a card', '3'],
  ['benefits', '502'],
  ['events', '505'],
])('%s stay as they are at a return, and load again only after a longer absence', async (_, id) => {
  await drawTabs(services);
  await openFunctionality(id);
  await act(untilQuiet);
  await act(() => pause(50));
  expect(await callsAfter(0.5)).toBe(0);
  expect(await callsAfter(120)).toBe(1);
  await connect(false);
  expect(await callsAfter(120)).toBe(0);
  await connect(true);
});
