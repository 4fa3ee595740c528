import { getExtensionFromName } from '../../../kelvardi/helpers';

const extensions = new Map([
  ['image/jpeg', 'jpg'],
  ['image/png', 'png'],
  ['image/gif', 'gif'],
  ['image/webp', 'webp'],
  ['image/svg+xml', 'svg'],
  ['application/pdf', 'pdf'],
  ['application/json', 'json'],
  ['text/csv', 'csv'],
  ['text/plain', 'txt'],
  ['text/html', 'html'],
  ['application/xml', 'xml'],
  ['application/vnd.ms-excel', 'xls'],
  ['application/vnd.openxmlformats-officedocument.spreadsheetml.sheet', 'xlsx'],
  ['application/msword', 'doc'],
  ['application/vnd.openxmlformats-officedocument.wordprocessingml.document', 'docx'],
  ['application/vnd.ms-powerpoint', 'ppt'],
  ['application/vnd.openxmlformats-officedocument.presentationml.presentation', 'pptx'],
  ['application/zip', 'zip'],
  ['audio/mpeg', 'mp3'],
  ['audio/wav', 'wav'],
  ['video/mp4', 'mp4'],
  ['video/x-msvideo', 'avi'],
]);

/** The extension without its dot; the empty text for a name without one. */
export const getExtensionFromFileName = (name: string): string =>
  name.includes('.') ? name.slice(name.lastIndexOf('.') + 1) : '';

/** Adds the extension to a name that doesn't end in it. A point alone proves none: "Laudo 2a. via". */
export const withExtension = (name: string, extension: string): string =>
  name.toLowerCase().endsWith(`.${extension}`.toLowerCase()) ? name : `${name}.${extension}`;

/** The extension for a MIME type; "bin" if the type isn't in the table. */
export const getExtensionFromMimeType = (mimeType?: string | null): string => extensions.get(mimeType ?? '') ?? 'bin';

const pictureTypes = new Map([
  ['jpg', 'image/jpeg'],
  ['jpeg', 'image/jpeg'],
  ['gif', 'image/gif'],
  ['webp', 'image/webp'],
]);

/** The MIME type of a picture by its extension; PNG for an unknown one. */
export const getMimeTypeFromFileName = (name?: string | null): string =>
  pictureTypes.get(name?.split('.').at(-1)?.toLowerCase() ?? '') ?? 'image/png';

const nameInHeader = (header?: string | null) => {
  const written = header?.match(/filename\*?=['"]?(?:UTF-8'')?([^;"]*)/i)?.[1];
  return written ? decodeURIComponent(written.trim()) : undefined;
};

/** The file's name in a download's header, without the extension. Throws if the name is wrongly encoded. */
export const getFileNameFromContentDisposition = (header?: string | null): string | undefined =>
  nameInHeader(header)?.replace(/\.[^.]*$/, '');

/** The extension of that name; undefined if there is none. */
export const getExtensionFromContentDisposition = (header?: string | null) =>
  getExtensionFromName(nameInHeader(header));
