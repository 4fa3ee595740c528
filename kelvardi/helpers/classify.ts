import type { IntakeFile, UploadedDoc } from '../types';

const office = 'application/vnd.openxmlformats-officedocument';

/** The usual extension of types whose subtype isn't it. */
const extensionOfType = new Map([
  ['image/jpeg', 'jpg'],
  ['text/plain', 'txt'],
  ['application/msword', 'doc'],
  ['application/vnd.ms-excel', 'xls'],
  ['application/vnd.ms-powerpoint', 'ppt'],
  [`${office}.wordprocessingml.document`, 'docx'],
  [`${office}.spreadsheetml.sheet`, 'xlsx'],
  [`${office}.presentationml.presentation`, 'pptx'],
  ['application/vnd.rar', 'rar'],
  ['application/x-rar-compressed', 'rar'],
  ['application/x-zip-compressed', 'zip'],
]);

/** Two extensions of one format. */
const jpeg = ['jpg', 'jpeg'];

const images = ['jpg', 'jpeg', 'png', 'heic', 'heif', 'gif', 'webp', 'bmp'];

/** The extension as written in the name. "Recibo Dr. Silva" and "Laudo 10.03.2026" have none. */
export const getExtensionFromName = (name?: string | null) => /\.(?!\d+$)([a-z\d]{1,5})$/i.exec(name ?? '')?.[1];

/**
 * The extensions by which a file may be accepted, in lower case. The first is the one in its name, or else that of its
 * MIME type.
 */
export function formatsOf(name?: string | null, mimeType?: string | null): string[] {
  const type = mimeType?.split(';')[0]?.trim().toLowerCase() ?? '';
  const ofType = extensionOfType.get(type) ?? type.match(/\/([a-z\d]{1,5})$/)?.[1];
  const extension = getExtensionFromName(name)?.toLowerCase() ?? ofType;
  if (!extension) return [];
  return jpeg.includes(extension) ? [...new Set([extension, ...jpeg])] : [extension];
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
