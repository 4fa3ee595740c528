import { decodeBase64Json } from '../../core/helpers/base64';
import { build } from '../../platform/build';

const { storagePrefix } = build.settings;

/**
 * An address is compared with these in this order. `s3` is left out without a prefix, as it would match every https
 * address.
 */
export const URL_COMANDO = {
  abrirTeclado: 'abrirteclado://',
  fecharApp: 'fecharapp://',
  ...(storagePrefix && { s3: `https://${storagePrefix}` }),
  capturarArquivo: 'capturararquivo://',
};

export const COMANDO = { downloadArquivo: 'downloadArquivo' } as const;

export interface MensagemChat {
  command: string;
  data: { name?: string | number; ext?: string; url?: string } | null;
}

/** Where the files of a conversation are stored, and the address to which each upload is reported. */
export interface ZornaData {
  bucket: string;
  bucket_path: string;
  upload_url: string;
  call_id: string | number;
}

export const getUrlComando = (url: string) => Object.values(URL_COMANDO).find((comando) => url.includes(comando));

export const isUrlComando = (url: string) => getUrlComando(url) !== undefined;

/** Undefined if the address is damaged or lacks a field. */
export function getZornaData(url: string): ZornaData | undefined {
  const { bucket, bucket_path, upload_url, call_id } =
    decodeBase64Json<ZornaData>(url.replace(URL_COMANDO.capturarArquivo, '')) ?? {};
  if (typeof bucket !== 'string' || typeof bucket_path !== 'string' || typeof upload_url !== 'string') return undefined;
  return call_id === undefined ? undefined : { bucket, bucket_path, upload_url, call_id };
}
