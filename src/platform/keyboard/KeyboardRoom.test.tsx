/*
 * Checks the bottom margins by which a page or form ends above the keyboard. Keyboard events are
 * emitted by hand, the mocked `setNativeProps` records each view's margin, and the mocked
 * `measureInWindow` takes that margin into account, as a real layout would. The map has one entry
 * for each view that was given a margin, so a list with a single value also proves that no second
 * container moved.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { type ComponentRef, Fragment, useRef } from 'react';
import { DeviceEventEmitter, Keyboard, ScrollView, View } from 'react-native';
import { KeyboardRoom, useKeyboardRoom } from './KeyboardRoom';

const TOP = 100;
const BOTTOM = 800;
let belowPage = 0;

// The test's views have no layout. Each is measured as if it reached from TOP to BOTTOM, less its margin and what is
// below it.
const { measureInWindow, setNativeProps } = jest.mocked<ComponentRef<typeof View>>(View.prototype);
const margins = new Map<unknown, unknown>();
setNativeProps.mockImplementation(function (this: unknown, props) {
  margins.set(this, Object(props).style.marginBottom);
});
// With the keyboard at 500 and no margin, the view measures 700 high, and 100 + 700 - 500 gives a
// margin of 300. It then measures 400, so a keyboard at 450 gives 100 + 400 + 300 - 450 = 350.
measureInWindow.mockImplementation(function (this: unknown, answer) {
  answer(0, TOP, 400, BOTTOM - TOP - belowPage - Number(margins.get(this) ?? 0));
});

const show = (screenY: number) =>
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY } }));
const hide = () => act(() => DeviceEventEmitter.emit('keyboardDidHide'));

function Form() {
  const scrollRef = useRef<ComponentRef<typeof ScrollView>>(null);
  useKeyboardRoom(scrollRef);
  return <ScrollView ref={scrollRef} />;
}

// The keyboard's module only follows the system's events once it has been used.
beforeAll(() => void Keyboard.isVisible());
// Views of an earlier test would otherwise still stand in the list of values.
beforeEach(() => margins.clear());

test.each([
  ['a page', KeyboardRoom, View],
  ['a form', Fragment, Form],
  ['a form on such a page', KeyboardRoom, Form],
])('%s gives way to the keyboard once, also to one that was there before it', async (_, Page, Content) => {
  // Shown before the render, so the first margin must come from the keyboard's remembered position
  // and not from an event.
  await show(500);
  await render(
    <Page>
      <Content />
    </Page>,
  );
  expect([...margins.values()]).toEqual([300]);
  await show(450);
  expect([...margins.values()]).toEqual([350]);
  await hide();
  expect([...margins.values()]).toEqual([0]);
});

test('a page that grows while the keyboard is open, since a sign below it has gone, still ends above it', async () => {
  // The page now ends at 776, so 276 are enough. Once the sign has gone, only the layout event
  // tells the page to measure again.
  belowPage = 24;
  const { container } = await render(<KeyboardRoom />);
  await show(500);
  expect([...margins.values()]).toEqual([276]);
  belowPage = 0;
  await fireEvent(container.queryAll(({ props }) => props.onLayout)[0], 'layout');
  expect([...margins.values()]).toEqual([300]);
  // The keyboard's state outlives the test, so it has to be closed for the next one.
  await hide();
});

test('while another keyboard replaces one, the page does not go back to the room of the first', async () => {
  const { container } = await render(<KeyboardRoom />);
  await show(500);
  // No `keyboardDidShow` follows, so the layout must already use 450; the old position would give
  // 300 again.
  await act(() => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 450 } }));
  await fireEvent(container.queryAll(({ props }) => props.onLayout)[0], 'layout');
  expect([...margins.values()]).toEqual([350]);
  await hide();
});
