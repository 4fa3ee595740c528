import type { Code, CodeType } from './types';

type Watcher = (type: CodeType, codes: Code[]) => void;

/** The camera of the tests, which have no page. A test may take it away, or make its shots fail. */
export const playedCamera = { present: true, takesPhotos: true, watchers: new Set<Watcher>() };

/** Holds codes in front of the played camera; it reads them if it runs and looks for their kind. */
export function showCodes(type: CodeType, ...values: string[]) {
  const codes = values.map((value) => ({ value }));
  for (const watcher of [...playedCamera.watchers]) watcher(type, codes);
}
