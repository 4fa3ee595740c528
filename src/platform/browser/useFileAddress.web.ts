import { useEffect, useState } from 'react';
import { readFile } from '../files/index.web';
import { toBase64 } from './base64';

const isFile = (uri: string) => /^(file:\/\/|\/)/.test(uri);

async function toDataAddress(uri: string) {
  const file = await readFile(uri);
  return `data:${file.type};base64,${toBase64(await file.arrayBuffer())}`;
}

/**
 * An address that the browser can show: for one of our files a data address with its content, otherwise the given one.
 * Undefined until the file is read.
 */
export function useFileAddress(uri: string): string | undefined {
  const [shown, setShown] = useState<{ uri: string; address: string }>();

  useEffect(() => {
    if (!isFile(uri)) return;
    let current = true;
    toDataAddress(uri)
      // The view gets the address anyway: it fails to load it, and reports that.
      .catch(() => uri)
      .then((address) => current && setShown({ uri, address }));
    return () => {
      current = false;
    };
  }, [uri]);

  if (!isFile(uri)) return uri;
  return shown?.uri === uri ? shown.address : undefined;
}
