import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { useEffect, useState } from 'react';
import { isDataAddress } from '../files/paths';
import type { Files } from '../files/types';
import { gatewayErrors } from '../http/gatewayErrors';
import type { PdfPagesProps } from './types';

const PREFIX = 'documento_';
/**
 * How many copies of closed documents stay. A server may sign a document's address anew each time, and then each opening
 * leaves a copy.
 */
const KEPT = 5;
/** The copies of the open viewers, one entry for each. They stay too, since a member may still share them. */
const open = new Set<{ path: string }>();

/** The file's name follows from record and address, so that the next opening finds the copy. */
const nameOf = (uri: string, record = '') => `${PREFIX}${bytesToHex(sha256(utf8ToBytes(record + uri)))}.pdf`;
const passingName = () => `${PREFIX}${Math.random().toString(36).slice(2)}.pdf`;

async function removeOldCopies(files: Files) {
  // A copy that is still being downloaded has a longer name.
  const isClosed = (path: string) => ![...open].some((copy) => path.startsWith(copy.path));
  const closed = (await files.listCache(PREFIX)).filter(isClosed);
  await Promise.all(closed.slice(KEPT).map(files.remove));
}

/** The earlier copy stays if no answer comes. If the server answers with an error, the copy is deleted. */
async function download(files: Files, url: string, path: string) {
  const fresh = `${path}.new`;
  const { status } = await files.download({ url, to: fresh });
  if (status >= 200 && status < 300) {
    await files.move(fresh, path);
    return removeOldCopies(files).catch(() => undefined);
  }
  await files.remove(fresh);
  if (!gatewayErrors.includes(status)) await files.remove(path);
  throw new Error(`The document's server answered with status ${status}.`);
}

/** Gives whether an earlier copy has to do, because no new one came. */
async function bring(files: Files, uri: string, path: string, isRenewed: boolean): Promise<boolean> {
  if (!uri) throw new Error('There is no document.');
  if (isDataAddress(uri)) await files.writeBase64(path, uri);
  else if (isRenewed || !(await files.exists(path))) {
    try {
      await download(files, uri, path);
    } catch (error) {
      if (await files.exists(path)) return true;
      throw error;
    }
  }
  return false;
}

interface LocalCopy extends Pick<PdfPagesProps, 'uri' | 'record'> {
  path?: string;
  isOld?: boolean;
  hasFailed?: boolean;
}

/**
 * Makes a local file of a document; the viewer opens it once `path` is set. The viewer calls `fail` if it can't show
 * it.
 */
export function useLocalCopy(files: Files, { uri, record, copy, onError }: PdfPagesProps) {
  const [latest, setLatest] = useState<LocalCopy>({ uri, record });
  const { path, isOld = false, hasFailed = false } = latest.uri === uri && latest.record === record ? latest : {};

  const fail = (error: Error) => {
    // Without this, a damaged copy would be opened again and again.
    if (path) void files.remove(path).catch(() => undefined);
    setLatest({ uri, record, hasFailed: true });
    onError(error);
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: new handlers are no reason to bring the document again
  useEffect(() => {
    const isPassing = copy === 'passing' || isDataAddress(uri);
    const to = `${files.cacheDirectory}/${isPassing ? passingName() : nameOf(uri, record)}`;
    const viewed = { path: to };
    open.add(viewed);
    let isAwaited = true;
    const bringing = bring(files, uri, to, copy === 'renewed');
    bringing.then(
      (old) => isAwaited && setLatest({ uri, record, path: to, isOld: old }),
      (error) => isAwaited && fail(error),
    );
    return () => {
      isAwaited = false;
      open.delete(viewed);
      if (isPassing) bringing.then(() => files.remove(to)).catch(() => undefined);
    };
  }, [files, uri, record, copy]);

  return { path, isOld, hasFailed, fail };
}
