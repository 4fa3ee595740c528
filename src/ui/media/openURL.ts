import { isLink } from '../../core/helpers/values';
import { links } from '../../platform/links';

/** Opens a web address in the browser; anything else is ignored. Fails when the system fails to open it. */
export async function openURL(address?: string | null): Promise<void> {
  if (isLink(address) && (await links.canOpen(address))) await links.open(address);
}
