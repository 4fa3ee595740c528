import { useEffect, useLayoutEffect, useRef } from 'react';

/** The object in a page's JSON message; undefined for any other text. Each field may be missing. */
export function readMessage<Message extends object>(text: string): Partial<Message> | undefined {
  try {
    const value = JSON.parse(text);
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}

/**
 * A web view's `onMessage` that handles only the last of several quick messages, and none after the screen has closed.
 */
export function useDebouncedMessages<Message extends object>(
  wait: number,
  handle: (message: Partial<Message>) => void,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(handle);
  useLayoutEffect(() => {
    latest.current = handle;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent: { data } }: { nativeEvent: { data: string } }) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const message = readMessage<Message>(data);
      if (message) latest.current(message);
    }, wait);
  };
}
