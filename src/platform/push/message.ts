import type { PushMessage } from './types';

const DATA_KEY = 'br.com.quorival.Data';

/** A message as the messaging service delivers it. */
export interface Delivered {
  messageId?: string;
  data?: Record<string, unknown>;
  notification?: { title?: string; body?: string };
}

function parse(text: unknown): object | undefined {
  try {
    const value = JSON.parse(String(text));
    return value && typeof value === 'object' ? value : undefined;
  } catch {
    return undefined;
  }
}

/** On Android a message's data can only be texts, so the whole record is in one of them. */
export const fromAndroid = ({ messageId, data, notification }: Delivered): PushMessage => ({
  messageId,
  content: parse(data?.[DATA_KEY]),
  hasNotification: Boolean(notification),
});

/**
 * On iOS the library puts a message's own fields into `data`, and an alert that is only a text into the title. A message
 * that came without the messaging service has only the operator's id.
 */
export const fromIos = ({ messageId, data, notification }: Delivered): PushMessage => ({
  messageId: messageId ?? (data?.id ? String(data.id) : undefined),
  content: { alert: notification?.body ?? notification?.title, ...data },
  // A message with only a badge or a sound has a notification part too, but shows nothing.
  hasNotification: Boolean(notification?.body ?? notification?.title),
});
