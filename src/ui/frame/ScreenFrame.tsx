import type { ReactNode } from 'react';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';
import { Frame, type FrameProps } from './Frame';

interface ScreenFrameProps<Data> extends FrameProps<Data> {
  /** Shown in every state. By default it is the `DinamicHeader`, which follows `scrolled`. */
  header?: ReactNode;
}

/** A whole screen: its header with the way back, and under it the `Frame`. */
export function ScreenFrame<Data>({ header, ...frame }: ScreenFrameProps<Data>) {
  return (
    <Screen>
      {header ?? <DinamicHeader {...frame.scrolled?.header} />}
      <Frame {...frame} />
    </Screen>
  );
}
