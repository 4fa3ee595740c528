import { act, renderHook } from '@testing-library/react-native';
import { type Orientacao, usePages } from './usePages';

const state = { url: '', title: '', loading: false, canGoBack: false, canGoForward: false };

test('each side of the card keeps the first valid height that its own page reports', async () => {
  const { result } = await renderHook(() => usePages(() => {}));
  const heights = [0, -5, '300', null, 240, 500].map((tamanho) => JSON.stringify({ orientacao: 'frente', tamanho }));
  for (const data of ['', 'null', '{', '{"orientacao":"verso","tamanho":100}', ...heights]) {
    await act(() => result.current.page('frente').onMessage?.({ nativeEvent: { data, url: '' } }));
  }
  expect(result.current.heights).toEqual({ frente: 240 });
});

test('a front that loads after the back is still asked for its height; an empty page is an error', async () => {
  const { result } = await renderHook(() => usePages(() => {}));
  const endLoad = (lado: Orientacao, title = '') =>
    act(() => result.current.page(lado).onLoadEnd?.({ nativeEvent: { ...state, title } }));
  await endLoad('verso');
  const injectJavaScript = jest.fn();
  Object.assign(result.current.page('frente').ref, { current: { injectJavaScript } });
  await endLoad('frente');
  expect(injectJavaScript).toHaveBeenCalledWith(expect.stringContaining('sendHeight()'));
  expect(result.current.failed).toBe(false);
  await endLoad('frente', 'data:text/html;charset=utf-8;base64,');
  expect(result.current.failed).toBe(true);
});
