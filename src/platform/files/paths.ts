/** The path of a path or of its "file://" address. */
export const toPath = (path: string): string => path.replace(/^file:\/\//, '').replace(/(.)\/+$/, '$1');

/** The address that the phones' libraries take, in which blanks, accents and signs are written as escapes. */
export const toAddress = (path: string): string =>
  `file://${toPath(path).split('/').map(encodeURIComponent).join('/')}`;

export const folderOf = (path: string): string => path.slice(0, path.lastIndexOf('/'));

/** A name from outside as the name of a file: it can't lead to another folder, and every file system takes it. */
export const toFileName = (name: string): string =>
  name
    .replace(/[\\/:*?"<>|#%\p{Cc}]/gu, '-')
    .replace(/^[.\s]+/, '')
    .trim() || 'arquivo';

export const isDataAddress = (address: string): boolean => address.startsWith('data:');

/** The content of a Base64 data address. */
export const base64Of = (address: string): string => address.slice(address.indexOf(',') + 1);
