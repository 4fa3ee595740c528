import type { Code, CodeType } from './types';

type Watcher = (type: CodeType, codes: Code[]) => void;

/** A simulated camera for tests, which have no page. A test can remove it or make its photos fail. */
export const playedCamera = { present: true, takesPhotos: true, watchers: new Set<Watcher>() };

/** Holds codes in front of the simulated camera. It reads them if it runs and looks for their kind. */
export function showCodes(type: CodeType, ...values: string[]) {
  const codes = values.map((value) => ({ value }));
  for (const watcher of [...playedCamera.watchers]) watcher(type, codes);
}
