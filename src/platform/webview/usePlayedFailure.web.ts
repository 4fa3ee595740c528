import { useEffect, useState } from 'react';

const MARK = '<!-- played failure';
const played = new Set<string>();

/**
 * Simulates a failure for a page given as text, which never fails in a browser. If the local services have marked the
 * page, its first load fails.
 */
export function usePlayedFailure(html = '') {
  const [fails] = useState(() => html.includes(MARK) && !played.has(html));
  useEffect(() => {
    if (fails) played.add(html);
  }, [fails, html]);
  return fails;
}
