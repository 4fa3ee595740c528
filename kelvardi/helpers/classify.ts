import type { IntakeFile, UploadedDoc } from '../types';

const office = 'application/vnd.openxmlformats-officedocument';

/** The extensions of types whose subtype doesn't name them. */
const extensionsOfType = new Map([
  ['image/jpeg', ['jpg', 'jpeg']],
  ['text/plain', ['txt']],
  ['application/msword', ['doc']],
  ['application/vnd.ms-excel', ['xls']],
  ['application/vnd.ms-powerpoint', ['ppt']],
  [`${office}.wordprocessingml.document`, ['docx']],
  [`${office}.spreadsheetml.sheet`, ['xlsx']],
  [`${office}.presentationml.presentation`, ['pptx']],
  ['application/vnd.rar', ['rar']],
  ['application/x-rar-compressed', ['rar']],
  ['application/x-zip-compressed', ['zip']],
]);

const images = ['jpg', 'jpeg', 'png', 'heic', 'heif', 'gif', 'webp', 'bmp'];

/** The extension as written in the name. "Recibo Dr. Silva" and "Laudo 10.03.2026" have none. */
export const getExtensionFromName = (name?: string | null) => name?.match(/\.(?!\d+$)([a-z\d]{1,5})$/i)?.[1];

/** The extensions that a file may have, in lower case: the one in its name, or else those of its MIME type. */
export function formatsOf(name?: string | null, mimeType?: string | null): string[] {
  const type = mimeType?.split(';')[0]?.trim().toLowerCase() ?? '';
  const own = getExtensionFromName(name)?.toLowerCase();
  if (own) return [own];
  const subtype = type.match(/\/([a-z\d]{1,5})$/)?.[1];
  return extensionsOfType.get(type) ?? (subtype ? [subtype] : []);
}

/**
 * `extensao` is empty when it is unknown. Some documents that weren't sent through this package have it only in their
 * key.
 */
export function getItemType({ name, mimeType, nameKey }: Partial<UploadedDoc>) {
  const extensao = formatsOf(name, mimeType)[0] ?? formatsOf(nameKey)[0] ?? '';
  return { type: images.includes(extensao) ? 'image' : 'file', extensao } as const;
}

export const getTypeDoc = ({ fileName, type }: IntakeFile) => getItemType({ name: fileName, mimeType: type }).type;
