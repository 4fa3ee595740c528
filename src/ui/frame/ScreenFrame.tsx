import type { ReactNode } from 'react';
import type { Edges } from 'react-native-safe-area-context';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';
import { Frame, type FrameProps } from './Frame';

interface ScreenFrameProps<Data> extends FrameProps<Data> {
  /** Stays in every state. Without one it is the `DinamicHeader`, which follows `scrolled`. */
  header?: ReactNode;
  /** The sides that keep clear of the phone's own bars. The tab bar sees to the bottom. */
  edges?: Edges;
}

/** A whole screen: its header with the way back, and under it the `Frame`. */
export function ScreenFrame<Data>({ header, edges = ['top', 'left', 'right'], ...frame }: ScreenFrameProps<Data>) {
  return (
    <Screen edges={edges}>
      {header ?? <DinamicHeader {...frame.scrolled?.header} />}
      <Frame {...frame} />
    </Screen>
  );
}
