import { useEffect, useRef, useState } from 'react';
import { useIsInFront } from '../../src/platform/modal';
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import type { UploadedDoc } from '../types';
import { downloadDoc, fileNameOf, ShareDoc } from './share';

const tellFailure = () => systemAlertWhenFree('Erro', 'Erro ao compartilhar o arquivo, tente novamente!');

export function useShare() {
  const [sharing, setSharing] = useState(false);
  const isAwaited = useRef(false);
  const isInFront = useIsInFront();
  // Whoever has left the viewer during the download, as for a call, gets no share sheet over another screen.
  useEffect(() => {
    if (!isInFront) return;
    return () => {
      isAwaited.current = false;
      setSharing(false);
    };
  }, [isInFront]);

  const share = async (doc: UploadedDoc) => {
    if (isAwaited.current) return;
    isAwaited.current = true;
    setSharing(true);
    const { data, mimeType } = await downloadDoc(doc.url, fileNameOf(doc));
    if (!isAwaited.current) return;
    isAwaited.current = false;
    setSharing(false);
    if (!data) return tellFailure();
    await ShareDoc({ url: data, mimeType: doc.mimeType || mimeType }).catch(tellFailure);
  };

  return { sharing, share };
}
