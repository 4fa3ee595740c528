import { act, screen, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { markStale } from '../../core/hooks/stale';
import { startAtTen, startOperator } from '../testing';
import { drawTabs, openFunctionality } from './testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());
// Otherwise a minute could end between the two drawings.
beforeEach(startAtTen);

/** Amounts as Brazilian text, days as midnight in UTC, moments with their zone, and no `numeroContrato` in place of null. */
function inOtherForm(key: string, value: unknown) {
  if (key === 'numeroContrato') return value ?? undefined;
  // Unit values have up to four decimals.
  if (typeof value === 'number' && key.startsWith('valor')) {
    return value
      .toFixed(4)
      .replace(/0{1,2}$/, '')
      .replace('.', ',');
  }
  if (typeof value !== 'string') return value;
  return value
    .replace(/^\d{4}-\d\d-\d\d$/, '$&T00:00:00.000Z')
    .replace(/^(\d{4}-\d\d-\d\d) (\d\d:\d\d:\d\d)$/, '$1T$2.000-0300');
}

/** Lets the routes that the screen has called give the same answers in another form. */
async function rewriteAnswers() {
  const calls = new Map(services.received().map((call) => [call.route, call]));
  for (const [route, { method, path, query: params, headers, body }] of calls) {
    if (!/^(kxHub|cms)/.test(route)) continue;
    const { 'content-length': _, host: __, ...sent } = headers;
    const answer = await axios(services.url + path, { method, params, headers: sent, data: body });
    services.set(route, { body: JSON.parse(JSON.stringify(answer.data), inOtherForm) });
  }
}

type Drawn = ReturnType<typeof screen.toJSON> | string;

const textsOf = (drawn: Drawn | Drawn[]): string[] => {
  if (typeof drawn === 'string') return [drawn];
  return (Array.isArray(drawn) ? drawn : (drawn?.children ?? [])).flatMap(textsOf);
};

async function readScreen() {
  await untilQuiet();
  return textsOf(screen.toJSON());
}

// The feed comes first, because the others are drawn without its boxes.
test.each<[string, string | undefined, number | undefined]>([
  ['the feed', undefined, undefined],
  ['the bills', '14', undefined],
  ['a bill', '14', 7001],
  ['the co-payment', '11', undefined],
  ['the refunds', '10', undefined],
  ['a refund', '10', 3103],
  ['the authorisations', '31', undefined],
  ['the use of the plan', '55', undefined],
  ['the events', '505', undefined],
])('%s: nothing changes if a server sends amounts and days in another form', async (_, id, record) => {
  await drawTabs(services, 'marina', { slots: !id });
  if (id) await openFunctionality(id, record);
  const usual = await readScreen();
  await rewriteAnswers();
  const calls = services.received().length;
  await act(() => markStale());
  await waitFor(() => expect(services.received().length).toBeGreaterThan(calls));
  expect(await readScreen()).toEqual(usual);
});
