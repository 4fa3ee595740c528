import { getFileNameFromContentDisposition, getMimeTypeFromFileName } from './extensions';

test.each([
  ['file:///a.b/logo.JPG', 'image/jpeg'],
  ['webp', 'image/webp'],
  ['logo.bmp', 'image/png'],
  [undefined, 'image/png'],
])('the type of the picture %s', (name, type) => expect(getMimeTypeFromFileName(name)).toBe(type));

test.each([
  ["attachment; filename*=UTF-8''relat%C3%B3rio.pdf", 'relatório'],
  ['attachment; FILENAME="relatorio.final.pdf"; size=1', 'relatorio.final'],
  ['attachment; filename= guia ', 'guia'],
  ['inline', undefined],
])('the name in the header %s', (header, name) => expect(getFileNameFromContentDisposition(header)).toBe(name));
