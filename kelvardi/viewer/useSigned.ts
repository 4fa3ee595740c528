import { useEffect, useEffectEvent, useState } from 'react';
import { signDocs } from '../client';
import type { ServiceConfig, UploadedDoc } from '../types';

/** The documents with their pre-signed addresses; nothing while those are asked for. */
export function useSigned(docs: readonly UploadedDoc[], allowSign: boolean, config?: ServiceConfig) {
  const [signed, setSigned] = useState<{ of: string; docs: readonly UploadedDoc[] }>();
  // A host may build the same list anew at each drawing.
  const content = allowSign ? JSON.stringify(docs) : undefined;
  const sign = useEffectEvent(() => signDocs(docs, config));

  useEffect(() => {
    if (!content) return;
    let isAwaited = true;
    sign().then((result) => {
      if (isAwaited)
        setSigned({ of: content, docs: result.docs.map((doc) => ({ ...doc, url: doc.signedURL ?? doc.url })) });
    });
    return () => {
      isAwaited = false;
    };
  }, [content]);

  if (!content) return docs;
  return signed?.of === content ? signed.docs : undefined;
}
