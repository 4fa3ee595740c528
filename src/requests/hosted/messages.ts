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
 * Before the last one it also handles those that waited and that this one must not drop, by `isKept`.
 */
export function useDebouncedMessages<Message extends object>(
  wait: number,
  handle: (message: Partial<Message>) => void,
  isKept: (waiting: Partial<Message>, next: Partial<Message>) => boolean = () => false,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const waiting = useRef<Partial<Message>[]>([]);
  const latest = useRef(handle);
  useLayoutEffect(() => {
    latest.current = handle;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return ({ nativeEvent: { data } }: { nativeEvent: { data: string } }) => {
    clearTimeout(timer.current);
    const next = readMessage<Message>(data) ?? {};
    waiting.current = [...waiting.current.filter((message) => isKept(message, next)), next];
    timer.current = setTimeout(() => {
      for (const message of waiting.current.splice(0)) latest.current(message);
    }, wait);
  };
}
