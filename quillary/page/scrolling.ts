import type { ComponentRef } from 'react';
import type { View } from 'react-native';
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
