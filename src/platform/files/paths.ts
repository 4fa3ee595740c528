/** Takes a path or its "file://" address, and gives the path. */
export const toPath = (path: string): string => path.replace(/^file:\/\//, '').replace(/(.)\/+$/, '$1');

/** The address for the phones' libraries, with blanks, accents and signs escaped. */
export const toAddress = (path: string): string =>
  `file://${toPath(path).split('/').map(encodeURIComponent).join('/')}`;

export const folderOf = (path: string): string => path.slice(0, path.lastIndexOf('/'));

/** Turns a name from outside into a file name that can't lead to another folder and that every file system accepts. */
export const toFileName = (name: string): string =>
  name
    .replace(/[\\/:*?"<>|#%\p{Cc}]/gu, '-')
    .replace(/^[.\s]+/, '')
    .trim() || 'arquivo';

export const isDataAddress = (address: string): boolean => address.startsWith('data:');

/** The content of a Base64 data address. Servers and pages also give one where only the content is expected. */
export const base64Of = (text: string): string => text.slice(text.lastIndexOf(',') + 1);

/** Some servers break the content into lines, which a data address must not have. */
export const toDataAddress = (mimeType: string, base64: string): string =>
  `data:${mimeType};base64,${base64Of(base64).replace(/\s+/g, '')}`;
