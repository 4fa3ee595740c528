import type { PropsWithChildren } from 'react';
import { KeyboardRoom } from '../../components';
import { isAndroid } from '../../ui/theme';

/** Keeps the input of a page above the keyboard. On iOS the page does so itself. */
export const PageRoom = ({ children }: PropsWithChildren) =>
  isAndroid() ? <KeyboardRoom>{children}</KeyboardRoom> : children;
