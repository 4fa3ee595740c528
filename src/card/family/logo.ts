import type { Beneficiario } from '../../core/member/types';
import { files } from '../../platform/files';
import { storage } from '../../platform/storage';
import { getMimeTypeFromFileName } from '../../ui/files/extensions';
import { isAndroid } from '../../ui/theme';

/** The logo that the login stored. Only Android's pages can read a file; the others get its content. */
async function getImageOffline(address: string): Promise<string | undefined> {
  try {
    const file = (await storage.getItem(address)) ?? undefined;
    if (!file || isAndroid()) return file;
    return `data:${getMimeTypeFromFileName(file)};base64,${await files.readBase64(file)}`;
  } catch {
    return undefined;
  }
}

export async function findLogoParceiro({ cartao }: Beneficiario, isConnected: boolean) {
  const address = cartao?.cartaoRavinel?.urlLogoParceiroVerso;
  if (address && !isConnected) return getImageOffline(address);
  return cartao?.cartaoRavinel?.base64LogoParceiroVerso || address;
}
