import { type DownloadResult, files, toDataAddress, toFileName } from '../../platform/files';
import { random } from '../../platform/random';
import { share } from '../../platform/share';
import { logShareFailure } from './shareLog';

/** A PDF as servers give it: its address, or its content. */
export interface ArquivoCompartilhado {
  url?: string | null;
  /** Used instead of the address. */
  base64?: string | null;
  /** The first part of the file's name, which the receiver sees. */
  fileName?: string | number | null;
  /** Extension with its point. */
  format: string;
}

/** Success, or the texts of the alert for the member. */
export type ResultadoCompartilhamento = { status: true } | { status: false; title: string; message: string };

const mimeType = 'application/pdf';
const success = { status: true } as const;

export const falha = {
  status: false,
  title: 'Erro',
  message: 'Não foi possível carregar o arquivo para fazer o compartilhamento.',
} as const;

/** A name that no other shared file has, not even one with the same title. */
function nameOf({ fileName, format }: ArquivoCompartilhado): string {
  const now = new Date();
  const stamp = Math.trunc(now.getTime() + now.getSeconds() / 2);
  const name = String(fileName ?? '') ? `${fileName}_${stamp}` : `Anexo-${random.uuid()}-${stamp}`;
  return toFileName(name + format);
}

export async function shareBase64(
  file: ArquivoCompartilhado,
  base64: string,
  isStillShown: () => boolean,
): Promise<ResultadoCompartilhamento> {
  try {
    await share.file({ address: toDataAddress(mimeType, base64), mimeType, name: nameOf(file) }, isStillShown);
    return success;
  } catch {
    return falha;
  }
}

/**
 * Downloads the file and opens the share sheet; afterwards removes the file. If the screen shows another record by
 * then, nothing is shared, but this is no failure.
 */
export async function shareAddress(
  file: ArquivoCompartilhado,
  url: string,
  isStillShown: () => boolean,
): Promise<ResultadoCompartilhamento> {
  const path = `${files.cacheDirectory}/${nameOf(file)}`;
  let answer: DownloadResult | null = null;
  try {
    answer = await files.download({ url, to: path });
    if (answer.status !== 200) throw new Error(`Falha ao baixar o arquivo de compartilhamento: ${answer.status}`);
    await share.file({ address: `file://${path}`, mimeType }, isStillShown);
    return success;
  } catch (error) {
    await logShareFailure(file, answer, error);
    return falha;
  } finally {
    await files.remove(path).catch(() => undefined);
  }
}
