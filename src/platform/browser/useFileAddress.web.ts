import { useAnswer } from '../answer/useAnswer';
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
  // If it can't be read, the view gets the address anyway: it fails to load it, and reports that.
  const address = useAnswer(isFile(uri) ? uri : undefined, () => toDataAddress(uri).catch(() => uri));
  return isFile(uri) ? address : uri;
}
