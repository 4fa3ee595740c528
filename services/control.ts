import { type Mode, modes } from './modes.ts';
import type { Route } from './route.ts';
import type { Received } from './server.ts';

interface Control {
  names: string[];
  calls: Received[];
  set: (route: string, mode: Mode) => void;
  modeOf: (route: string) => Mode;
}

export function controlRoutes(_control: Control): Route[] {
  void modes;
  return [];
}
