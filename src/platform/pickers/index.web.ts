/*
 * Takes files from the browser's file chooser and writes each one into a single cache folder under
 * a random name, so that `clear` only has to remove that folder.
 */
import { type ChosenFile, chooseFile } from '../browser/fileChooser';
import { files, writeFile } from '../files/index.web';
import { random } from '../random/index.web';
import type { PickedFile, Pickers } from './types';

export type { PickedFile, StoragePermission } from './types';

const folder = `${files.cacheDirectory}/Picker`;

async function keep(chosen: ChosenFile | null): Promise<PickedFile | null> {
  if (!chosen) return null;
  const { name, content } = chosen;
  const path = `${folder}/${random.uuid()}`;
  await files.makeDirectory(folder);
  await writeFile(path, content);
  // The browser leaves the type empty if it doesn't know it.
  const type = content.type || 'application/octet-stream';
  return { uri: `file://${path}`, fileName: name, type, fileSize: content.size };
}

export const pickers: Pickers = {
  requestStoragePermission: async () => 'granted',
  document: async () => keep(await chooseFile({})),
  gallery: async () => keep(await chooseFile({ accept: 'image/*' })),
  camera: async () => keep(await chooseFile({ accept: 'image/*', capture: 'environment' })),
  // `keep` has already put the file in the cache, so its address is that of the copy.
  copyOf: async (uri) => uri,
  clear: () => files.remove(folder),
};
