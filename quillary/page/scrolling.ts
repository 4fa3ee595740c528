import type { ComponentRef } from 'react';
import { Keyboard, type View } from 'react-native';
import type { FormBuilderParams } from '../types';

type ScrollRef = FormBuilderParams['scrollRef'];
type Drawing = ComponentRef<typeof View>;

/** Scrolls so that this drawing is the first thing in view, which is above any keyboard. */
export function scrollTo(drawing: Drawing | null | undefined, scrollRef: ScrollRef) {
  const container = scrollRef?.current;
  const content = container?.getInnerViewRef();
  if (!drawing || !container || !content) return;
  drawing.measureLayout(content, (_left, top) => container.scrollTo({ y: top, animated: true }));
}

/** While the keyboard shows, the container ends where the keyboard begins. Gives the function that stops this. */
export function keepAboveKeyboard(scrollRef: ScrollRef) {
  let margin = 0;
  const setMargin = (marginBottom: number) => {
    margin = marginBottom;
    scrollRef?.current?.setNativeProps({ style: { marginBottom } });
  };
  const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates: { screenY } }) => {
    // A keyboard that floats or fades in tells no position.
    if (!screenY) return;
    scrollRef?.current?.measureInWindow((_x, y, _width, height) =>
      setMargin(Math.max(0, y + height + margin - screenY)),
    );
  });
  const hidden = Keyboard.addListener('keyboardDidHide', () => setMargin(0));
  return () => {
    shown.remove();
    hidden.remove();
    if (margin > 0) setMargin(0);
  };
}
