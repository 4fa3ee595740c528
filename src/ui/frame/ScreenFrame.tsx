import type { ReactNode } from 'react';
import { DinamicHeader } from '../header/DinamicHeader';
import { Screen } from '../layout/Screen';
import { Frame, type FrameProps } from './Frame';

interface ScreenFrameProps<Data> extends FrameProps<Data> {
  /** Always visible. By default a `DinamicHeader` that follows `scrolled`. */
  header?: ReactNode;
}

/** A whole screen: a header with a back button, and the `Frame` below it. */
export function ScreenFrame<Data>({ header, ...frame }: ScreenFrameProps<Data>) {
  return (
    <Screen>
      {header ?? <DinamicHeader {...frame.scrolled?.header} />}
      <Frame {...frame} />
    </Screen>
  );
}
