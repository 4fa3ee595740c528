import type { ReactNode } from 'react';

/** A layer over everything else, modals included, which fades in and out. The system's back action does not close it. */
export interface OverlayProps {
  visible: boolean;
  /** What a screen reader calls it in the browser. */
  label?: string;
  children: ReactNode;
}
