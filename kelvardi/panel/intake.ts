import { cameraPermission, EnumCameraStatus, isCameraBlocked } from '../../src/platform/camera';
import { links } from '../../src/platform/links';
import { type PickedFile, pickers } from '../../src/platform/pickers';
import { random } from '../../src/platform/random';
import { systemAlert } from '../../src/platform/systemAlert';
import { getExtensionFromName, validate } from '../helpers';
import { chargeFile } from '../operations';
import type { FilesValidation } from '../types';

export type Source = 'camera' | 'gallery' | 'document';

function leadToSettings(what: 'camera' | 'galeria') {
  systemAlert(
    'Permissão negada',
    `Permissão de acesso a ${what} negada, acesse as configurações do aplicativo e ativa a permissão necessária`,
    [{ text: 'Abrir configurações', onPress: links.openSettings }, { text: 'OK' }],
  );
}

async function mayUseCamera(): Promise<boolean> {
  const before = await cameraPermission.status();
  if ((await cameraPermission.request()) === EnumCameraStatus.granted) return true;
  // On iOS the first refusal is already for good, and whoever has just refused needs no way to the settings.
  if (before !== EnumCameraStatus.notDetermined && (await isCameraBlocked())) leadToSettings('camera');
  return false;
}

async function mayReadStorage(): Promise<boolean> {
  const answer = await pickers.requestStoragePermission();
  if (answer === 'blocked') leadToSettings('galeria');
  return answer === 'granted';
}

/** Asks for the permission that a source needs. If the member has refused it for good, leads to the settings. */
export const mayOpen = (source: Source) => (source === 'camera' ? mayUseCamera() : mayReadStorage());

/** Starts the upload of a chosen file, or shows why it is refused. */
export function takeFile(picked: PickedFile, filesValidation?: FilesValidation | null) {
  const fileName = picked.fileName || random.timeUuid();
  const file = { ...picked, fileName, ext: getExtensionFromName(fileName), limits: filesValidation };
  const refusal = validate(file, filesValidation);
  if (refusal) systemAlert('Atenção', refusal, [{ text: 'OK' }]);
  else void chargeFile(file);
}
