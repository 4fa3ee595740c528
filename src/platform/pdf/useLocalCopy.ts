import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { useEffect, useState } from 'react';
import { isDataAddress } from '../files/paths';
import type { Files } from '../files/types';
import { gatewayErrors } from '../http/gatewayErrors';
import type { PdfPagesProps } from './types';

const PREFIX = 'documento_';
/** How many copies of closed documents stay. */
const KEPT = 5;
/** The copies of the open viewers, one entry for each. They stay too, since a member may still share them. */
const open = new Set<{ path: string }>();

/** The file's name follows from the document, so that the next opening finds the copy. */
const nameOf = (document: string) => `${PREFIX}${bytesToHex(sha256(utf8ToBytes(document)))}.pdf`;
const passingName = () => `${PREFIX}${Math.random().toString(36).slice(2)}.pdf`;

async function removeOldCopies(files: Files) {
  // A copy that is still being downloaded has a longer name.
  const isClosed = (path: string) => ![...open].some((copy) => path.startsWith(copy.path));
  const closed = (await files.listCache(PREFIX)).filter(isClosed);
  await Promise.all(closed.slice(KEPT).map(files.remove));
}

/** Gives whether the server has sent the document. Rejects if no answer comes. */
async function fetchFile(files: Files, url: string, to: string) {
  const { status } = await files.download({ url, to });
  if (gatewayErrors.includes(status)) throw new Error(`The document's server answered with status ${status}.`);
  return status >= 200 && status < 300;
}

/** Gives whether there is a new copy. The earlier one stays until then. */
async function download(files: Files, { uri, renewAddress }: PdfPagesProps, path: string) {
  const fresh = `${path}.new`;
  try {
    if (!(await fetchFile(files, uri, fresh))) {
      const address = await renewAddress?.();
      if (!address || !(await fetchFile(files, address, fresh))) return false;
    }
    await files.move(fresh, path);
  } finally {
    await files.remove(fresh);
  }
  await removeOldCopies(files).catch(() => undefined);
  return true;
}

/** Gives whether an earlier copy has to do, because no answer came. */
async function bring(files: Files, props: PdfPagesProps, path: string): Promise<boolean> {
  const { uri, copy } = props;
  if (isDataAddress(uri)) {
    await files.writeBase64(path, uri);
    return false;
  }
  const hasCopy = await files.exists(path);
  if (hasCopy && copy !== 'renewed') return false;
  try {
    if (!uri) throw new Error('There is no address.');
    if (await download(files, props, path)) return false;
  } catch (error) {
    if (hasCopy) return true;
    throw error;
  }
  throw new Error('The server refuses the document.');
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
export function useLocalCopy(files: Files, props: PdfPagesProps) {
  const { uri, record, copy, onError } = props;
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
    const to = `${files.cacheDirectory}/${isPassing ? passingName() : nameOf(record ?? uri)}`;
    const viewed = { path: to };
    open.add(viewed);
    let isAwaited = true;
    const bringing = bring(files, props, to);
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
