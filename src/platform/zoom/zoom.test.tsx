import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { offsetAround, stepPastEdge } from './geometry';
import { ZoomView } from './index.web';

test.each([
  ['in, at the right edge', { view: 400, content: 400, offset: 0 }, 400, 1, 2, -100],
  ['in, content still smaller than the view', { view: 400, content: 100, offset: 0 }, 0, 1, 2, 0],
  ['out, far from where it was zoomed', { view: 400, content: 400, offset: -150 }, 0, 4, 2, -100],
])('zooming around a point keeps the content within the borders: %s', (_case, axis, point, from, to, offset) => {
  expect(offsetAround(axis, point, from, to)).toBeCloseTo(offset);
});

test.each([
  [-149, undefined],
  [-150, 1],
  [150, -1],
])('at twice the size an offset of %s asks for the step %s', (offset, step) => {
  expect(stepPastEdge({ view: 400, content: 400, offset }, 2)).toBe(step);
});

test('a tap by a screen reader counts as a tap on the view', async () => {
  const onTap = jest.fn();
  await render(
    <ZoomView contentWidth={400} contentHeight={300} onTap={onTap} accessibilityLabel="Receita">
      <Text>Figura</Text>
    </ZoomView>,
  );
  await fireEvent(screen.getByRole('image', { name: 'Receita' }), 'accessibilityTap');
  expect(onTap).toHaveBeenCalledTimes(1);
});
