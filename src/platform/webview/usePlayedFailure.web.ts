import { useEffect, useState } from 'react';

const MARK = '<!-- played failure';
const played = new Set<string>();

/** A page given as text never fails in a browser. One that the local services have marked does, the first time. */
export function usePlayedFailure(html = '') {
  const [fails] = useState(() => html.includes(MARK) && !played.has(html));
  useEffect(() => {
    if (fails) played.add(html);
  }, [fails, html]);
  return fails;
}
