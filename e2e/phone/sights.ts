import type { Modules } from './device.ts';
import type { Screen } from './screen.ts';
import type { View } from './views.ts';

/** Tells the fakes of each change of the native views that do something by themselves. */
export function followSights(screen: Screen, sights: NonNullable<Modules['sights']>) {
  let current = new Map<number, View>();
  screen.watch(() => {
    const around = screen.inSight();
    const before = current;
    current = new Map(around.filter(({ name }) => sights[name]).map((view) => [view.tag, view]));
    for (const [tag, view] of new Map([...before, ...current])) {
      const [now, earlier] = [current.get(tag), before.get(tag)];
      if (now !== earlier) sights[view.name](now, earlier, around);
    }
  });
}
