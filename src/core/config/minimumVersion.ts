import { build } from '../../platform/build';
import { links } from '../../platform/links';
import { systemAlert } from '../../platform/systemAlert';
import { appInfo } from '../http/appInfo';
import type { ConfiguracaoGeral } from '../types';
import { readVersaoMinima } from './selectors';

const storeAddresses = {
  android: 'market://details?id={STORE_ID}',
  ios: 'itms-apps://apps.apple.com/br/app/apple-store/{STORE_ID}?mt=8',
};

/** The numbers at the beginning of a version: [16, 9, 2] for "16.9.2-beta". Empty if it doesn't begin with a number. */
const versionParts = (version: string | undefined) =>
  (/^\s*(\d+(\.\d+)*)/.exec(version ?? '')?.[1] ?? '').split('.').filter(Boolean).map(Number);

/** Whether the installed version is older than the minimum. False if the operator sets no minimum. */
export function isConfigLessThanMinimum(minimum: string | undefined): boolean {
  const installed = versionParts(appInfo.version);
  const wanted = versionParts(minimum);
  if (installed.length === 0) return false;
  const different = wanted.findIndex((part, index) => part !== (installed[index] ?? 0));
  return different >= 0 && (wanted[different] ?? 0) > (installed[different] ?? 0);
}

/** Opens the application's page in the platform's store, if there is one. */
async function irParaLoja(idLoja: string | undefined): Promise<void> {
  if (!idLoja) return;
  const address = storeAddresses[build.platformName].replace('{STORE_ID}', () => idLoja);
  if (await links.canOpen(address)) await links.open(address).catch(() => undefined);
}

/** Offers the store when the operator asks for a newer version. The application stays usable. */
export function verificaVersaoMinima({ aplicacao }: ConfiguracaoGeral): void {
  if (!isConfigLessThanMinimum(readVersaoMinima(aplicacao))) return;
  const idLoja = build.platformName === 'ios' ? aplicacao?.idAppLojaIos : aplicacao?.idAppLojaAndroid;
  systemAlert(
    'Atualização de versão',
    'Identificamos que a sua versão do aplicativo está desatualizada. Por favor, atualize o seu aplicativo para continuar utilizando a plataforma.',
    [{ text: 'Ir para loja', onPress: () => void irParaLoja(idLoja) }],
  );
}
