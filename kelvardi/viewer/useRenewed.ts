import { useRef, useState } from 'react';
import { signDocs } from '../client';
import type { ServiceConfig, UploadedDoc } from '../types';

/**
 * An address that fails so soon after it was signed has not expired: its file is gone, or the storage doesn't answer,
 * which phones report only after a minute or more.
 */
const FRESH_MS = 600_000;

const keyOf = ({ url, nameKey = '' }: UploadedDoc) => url ?? nameKey;

/**
 * The documents, and `renew` for one whose address has failed, since signed addresses expire. Only that document changes:
 * the member may be reading another one.
 */
export function useRenewed(given: readonly UploadedDoc[], config?: ServiceConfig) {
  const [addresses, setAddresses] = useState<Record<string, string>>({});
  const last = useRef<{ at: number; signed: ReturnType<typeof signDocs> }>(undefined);

  /** All together, because the others have probably expired too. */
  function sign() {
    const now = Date.now();
    if (!last.current || now - last.current.at > FRESH_MS) last.current = { at: now, signed: signDocs(given, config) };
    return last.current.signed;
  }

  /** The new address, which the document then has; nothing if it can't be signed. */
  async function renew(index: number): Promise<string | undefined> {
    const key = keyOf(given[index]);
    const { error, docs } = await sign();
    if (error) {
      last.current = undefined;
      return undefined;
    }
    const address = docs.find((doc) => keyOf(doc) === key)?.signedURL;
    if (address) setAddresses((others) => ({ ...others, [key]: address }));
    return address;
  }

  return { docs: given.map((doc) => ({ ...doc, url: addresses[keyOf(doc)] ?? doc.url })), renew };
}
