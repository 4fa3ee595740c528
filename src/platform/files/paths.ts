/** The path of a path or of its "file://" address. */
export const toPath = (path: string): string => path.replace(/^file:\/\//, '').replace(/(.)\/+$/, '$1');

export const folderOf = (path: string): string => path.slice(0, path.lastIndexOf('/'));
