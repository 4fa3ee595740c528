import { useEffect, useState } from 'react';
import { readFile } from '../files/index.web';

const isFile = (uri: string) => /^(file:\/\/|\/)/.test(uri);

/**
 * An address that the browser can show: of one of our files its content, of anything else the address itself.
 * Nothing until it is known.
 */
export const useFileAddress = (uri: string): string | undefined => {
  const [shown, setShown] = useState<{ uri: string; address: string }>();

  useEffect(() => {
    if (!isFile(uri)) return;
    let current = true;
    let address: string | undefined;
    readFile(uri).then(
      (file) => {
        if (!current) return;
        address = URL.createObjectURL(file);
        setShown({ uri, address });
      },
      // No browser loads this address, so whoever shows it reports the failure.
      () => current && setShown({ uri, address: uri }),
    );
    return () => {
      current = false;
      if (address) URL.revokeObjectURL(address);
    };
  }, [uri]);

  if (!isFile(uri)) return uri;
  return shown?.uri === uri ? shown.address : undefined;
};
