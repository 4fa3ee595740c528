import {
  type ComponentRef,
  createContext,
  type PropsWithChildren,
  type RefObject,
  use,
  useEffect,
  useRef,
} from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

type Container = Pick<ComponentRef<typeof View>, 'measureInWindow' | 'setNativeProps'>;
type ContainerRef = RefObject<Container | null>;

/** Makes the container end above the keyboard until `stop`. `follow` is for a change of the layout meanwhile. */
function keepAboveKeyboard(container: ContainerRef) {
  let margin = 0;
  const setMargin = (marginBottom: number) => {
    if (marginBottom === margin) return;
    margin = marginBottom;
    container.current?.setNativeProps({ style: { marginBottom } });
  };
  // The keyboard may still be open from the previous screen.
  let keyboardTop = Keyboard.isVisible() ? Keyboard.metrics()?.screenY : undefined;
  const follow = () => {
    // The system gives no position for a keyboard that floats or fades in.
    if (!keyboardTop) return;
    const bottom = keyboardTop;
    container.current?.measureInWindow((_x, y, _width, height) => setMargin(Math.max(0, y + height + margin - bottom)));
  };
  follow();
  // iOS tells it before the keyboard moves, which is in time for the field to be scrolled into view.
  const shown = (['keyboardWillShow', 'keyboardDidShow'] as const).map((event) =>
    Keyboard.addListener(event, ({ endCoordinates }) => {
      keyboardTop = endCoordinates.screenY;
      follow();
    }),
  );
  const hidden = Keyboard.addListener('keyboardDidHide', () => {
    keyboardTop = undefined;
    setMargin(0);
  });
  const stop = () => {
    for (const listener of [...shown, hidden]) listener.remove();
    setMargin(0);
  };
  return { follow, stop };
}

const HasRoom = createContext(false);

/** Fills its parent, but ends above the keyboard. For the scrolling part of each screen or modal that has an input. */
export function KeyboardRoom({ children }: PropsWithChildren) {
  const view = useRef<ComponentRef<typeof View>>(null);
  const keeper = useRef<ReturnType<typeof keepAboveKeyboard>>(null);
  useEffect(() => {
    keeper.current = keepAboveKeyboard(view);
    return keeper.current.stop;
  }, []);
  return (
    <View ref={view} onLayout={() => keeper.current?.follow()} style={styles.room}>
      <HasRoom value>{children}</HasRoom>
    </View>
  );
}

/** Makes a container that another component draws end above the keyboard. Inside a `KeyboardRoom` it does nothing. */
export function useKeyboardRoom(container?: ContainerRef | null) {
  const hasRoom = use(HasRoom);
  useEffect(() => (container && !hasRoom ? keepAboveKeyboard(container).stop : undefined), [container, hasRoom]);
}

const styles = StyleSheet.create({ room: { flex: 1 } });
