import { act, renderHook } from '@testing-library/react-native';
import { useOwnPages } from './useOwnPages';

test.each([
  ["the address's own site", ['https://chat.example/a'], 'https://CHAT.example', true],
  ['where the address redirected', ['https://novo.example/a'], 'https://novo.example/b', true],
  ['the first site after a redirect', ['https://novo.example/a'], 'https://chat.example/', true],
  ['a site that a link opened', ['https://chat.example/a', 'https://a.example/'], 'https://a.example/', false],
  ['another port', ['https://chat.example/a'], 'https://chat.example:8443/', false],
  ['a frame without an address', ['about:blank'], 'about:blank', false],
])('%s: after %j, what %s says is heard: %s', async (_, shown, url, isHeard) => {
  const { result } = await renderHook(() => useOwnPages('https://chat.example/?token=1'));
  await act(() => shown.forEach(result.current.onShown));
  const hear = jest.fn();
  result.current.fromOwn(hear)({ nativeEvent: { data: '{}', url } });
  expect(hear).toHaveBeenCalledTimes(isHeard ? 1 : 0);
});
