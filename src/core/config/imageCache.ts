import { files } from '../../platform/files';
import { images } from '../../platform/images';
import { storage } from '../../platform/storage';

export const EnumCacheImagePrioridade = { alta: 'high', media: 'normal', baixa: 'low' } as const;

type Prioridade = (typeof EnumCacheImagePrioridade)[keyof typeof EnumCacheImagePrioridade];

const extensions: Record<string, string | undefined> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/gif': 'gif',
  'image/webp': 'webp',
  'image/bmp': 'bmp',
};

/** Loads pictures into the image cache before a screen needs them. */
export function cacheImages(imagens: readonly { uri: string }[], prioridade: Prioridade): void {
  images.preload(
    imagens.map(({ uri }) => uri),
    prioridade,
  );
}

const randomName = () => Math.random().toString(36).slice(2, 15);

async function download(address: string): Promise<string> {
  const name = randomName();
  const temporary = `${files.cacheDirectory}/img_${name}`;
  try {
    const { status, headers } = await files.download({ url: address, to: temporary });
    if (status < 200 || status > 299) throw new Error(`Picture answered with ${status}`);
    const type = headers['content-type']?.split(';')[0]?.trim() ?? '';
    const path = `${files.documentsDirectory}/img_${name}.${extensions[type] ?? 'jpg'}`;
    await files.move(temporary, path);
    return path;
  } catch (error) {
    await files.remove(temporary);
    throw error;
  }
}

/** Removes all pictures that `cacheImgStorage` has stored. */
export async function clearImgStorage(): Promise<void> {
  const addresses = (await storage.getAllKeys()).filter((key) => /^https?:/i.test(key));
  for (const address of addresses) {
    const path = await storage.getItem(address);
    if (path) await files.remove(path);
    await storage.removeItem(address);
  }
}

/**
 * Stores a picture as a file that stays when the image cache is emptied, and the file's path under the picture's
 * address. Gives the path, or undefined after a failure.
 */
export async function cacheImgStorage(address: string): Promise<string | undefined> {
  try {
    const earlier = await storage.getItem(address);
    const path = await download(address);
    await storage.setItem(address, `file://${path}`);
    if (earlier) await files.remove(earlier);
    return path;
  } catch {
    return undefined;
  }
}
