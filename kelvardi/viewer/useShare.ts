import { useEffect, useRef, useState } from 'react';
import { files, toFileName } from '../../src/platform/files';
import { useIsInFront } from '../../src/platform/modal';
import { random } from '../../src/platform/random';
import { share as shareSheet } from '../../src/platform/share';
import { systemAlertWhenFree } from '../../src/platform/systemAlert/whenFree';
import { isSuccess, messageOf } from '../client/request';
import { getExtensionFromName, getItemType } from '../helpers';
import type { UploadedDoc } from '../types';

/** Adds a missing extension, by which the receiver recognises the type of file. */
function fileNameOf(doc: UploadedDoc): string {
  const name = toFileName(String(doc.name ?? ''));
  const { extensao } = getItemType(doc);
  return getExtensionFromName(name) || !extensao ? name : `${name}.${extensao}`;
}

/** `data` is the document's local address. */
async function downloadDoc(
  url: string | undefined,
  to: string,
): Promise<{ data?: string; mimeType?: string; error?: unknown }> {
  if (!url) return { error: 'The document has no address.' };
  try {
    const { status, headers } = await files.download({ url, to });
    if (isSuccess(status)) return { data: `file://${to}`, mimeType: headers['content-type']?.split(';')[0] };
    return { error: `The download ended with status ${status}.` };
  } catch (failure) {
    return { error: messageOf(failure) };
  }
}

const ShareDoc = ({ url, mimeType, name }: { url: string; mimeType?: string; name: string }) =>
  shareSheet.file({ address: url, mimeType: mimeType || 'application/octet-stream', name });

const tellFailure = () => systemAlertWhenFree('Erro', 'Erro ao compartilhar o arquivo, tente novamente!');

/** If a document can't be downloaded, `renew` may give another address for a second attempt. */
export function useShare(renew: (index: number) => Promise<string | undefined>) {
  const [sharing, setSharing] = useState(false);
  const running = useRef<string>(undefined);
  const isInFront = useIsInFront();
  // If another screen, such as a call, covers the viewer during the download, no share sheet opens over it.
  useEffect(() => {
    if (!isInFront) return;
    return () => {
      running.current = undefined;
      setSharing(false);
    };
  }, [isInFront]);

  const download = async (doc: UploadedDoc, index: number, to: string) => {
    const file = await downloadDoc(doc.url, to);
    const address = file.data ? undefined : await renew(index);
    return address ? downloadDoc(address, to) : file;
  };

  const share = async (doc: UploadedDoc, index: number) => {
    if (running.current) return;
    // A name of its own, because an interrupted sharing may end during the next one.
    const path = `${files.cacheDirectory}/${random.uuid()}`;
    running.current = path;
    setSharing(true);
    const { data, mimeType } = await download(doc, index, path);
    if (running.current === path) {
      setSharing(false);
      if (data)
        await ShareDoc({ url: data, mimeType: doc.mimeType || mimeType, name: fileNameOf(doc) }).catch(tellFailure);
      else tellFailure();
      // Only now, because the sheet takes a moment to cover the button.
      if (running.current === path) running.current = undefined;
    }
    await files.remove(path).catch(() => undefined);
  };

  return { sharing, share };
}
