import { act, renderHook } from '@testing-library/react-native';
import type { AppStateName } from '../../platform/appState';
import { isinTabbar, useRefresh } from '.';
import { reportAppState } from './useAppStateActions';

test.each<[AppStateName[], string[]]>([
  [
    ['active', 'inactive', 'background', 'active'],
    ['leaves', 'inactive', 'background', 'comes', 'active'],
  ],
  [['background', 'inactive'], ['inactive']],
  [
    ['unknown', 'active'],
    ['comes', 'active'],
  ],
])('application states %j', (states, expected) => {
  const seen: string[] = [];
  const actions = {
    onForeground: () => seen.push('comes'),
    onBackground: () => seen.push('leaves'),
    onChange: (state: AppStateName) => seen.push(state),
  };
  states.slice(1).forEach((state, index) => {
    reportAppState(actions, states[index], state);
  });
  expect(seen).toEqual(expected);
});

test('a list stops refreshing when its action has ended, even with an error', async () => {
  const answer = Promise.withResolvers<void>();
  const { result } = await renderHook(() => useRefresh(() => answer.promise));
  let refreshed = Promise.resolve();
  await act(() => {
    refreshed = result.current.onRefresh();
  });
  expect(result.current.isRefreshing).toBe(true);
  await act(async () => {
    answer.reject(new Error('Sem resposta'));
    await expect(refreshed).rejects.toThrow('Sem resposta');
  });
  expect(result.current.isRefreshing).toBe(false);
});

const tabBar = [{ id: '14' }, { id: '200', tipo: 'grupo', funcionalidades: [{ id: '20' }] }];

test.each([
  [{ idFuncionalidade: 14 }, tabBar, 0, true],
  [{ idFuncionalidade: '20' }, tabBar, 0, true],
  [{ idFuncionalidade: '14' }, tabBar, 1, false],
  [{ idFuncionalidade: '15' }, tabBar, 0, false],
  [{ idFuncionalidade: 0 }, [{ id: '0' }], 0, false],
  [undefined, tabBar, 0, false],
  [{ idFuncionalidade: '14' }, undefined, 0, false],
])('%j at the root of a tab', (params, entries, index, expected) => {
  expect(isinTabbar(params, entries, index)).toBe(expected);
});
