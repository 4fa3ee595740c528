import { share } from '../../platform/share';

/** Opens the share sheet with a text. A failure is ignored. */
export async function shareDefault({ message = '', title = '' }: { message?: string; title?: string }): Promise<void> {
  await share.text({ message, title }).catch(() => undefined);
}
