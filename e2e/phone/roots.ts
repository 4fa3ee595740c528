import type { Context } from 'node:vm';
import type { Native, Root } from './device.ts';
import type { Screen } from './screen.ts';

const tags: Record<Root, number> = { main: 1, incomingCall: 11 };

type Roots = Pick<Native, 'isRootOpen' | 'isRootInFront' | 'showRoot' | 'closeRoot'>;

/** Android's two activities, of which an iPhone has only the main one. */
export function createRoots(engine: Context, screen: Screen, emit: Native['emit']): Roots {
  /** Whether the phone's lock or another application shows again when the call has closed. */
  let isCallAlone = false;

  /** A change from one activity to the other looks to the script like a short absence. */
  function bringToFront(name: Root) {
    const changes = screen.front !== undefined && screen.front !== tags[name];
    screen.front = tags[name];
    if (changes) for (const app_state of ['background', 'active']) emit('appStateDidChange', { app_state });
  }

  const isRootOpen = (name: Root) => screen.has(tags[name]);
  const isRootInFront = (name: Root) => screen.front === tags[name];
  return {
    isRootOpen,
    isRootInFront,
    showRoot: (name = 'main') => {
      isCallAlone = name === 'incomingCall' && (screen.isAway || isCallAlone);
      bringToFront(name);
      if (!isRootOpen(name))
        engine.RN$AppRegistry.runApplication(name, { rootTag: tags[name], initialProps: {}, fabric: true }, 1);
    },
    closeRoot: (name) => {
      if (isRootOpen(name)) engine.RN$stopSurface(tags[name]);
      screen.close(tags[name]);
      if (!isRootInFront(name)) return;
      if (!isCallAlone) return bringToFront('main');
      isCallAlone = false;
      screen.front = tags.main;
      emit('appStateDidChange', { app_state: 'background' });
    },
  };
}
