import {
  getExtensionFromContentDisposition,
  getFileNameFromContentDisposition,
  getMimeTypeFromFileName,
  withExtension,
} from './extensions';

test.each([
  ['file:///a.b/logo.JPG', 'image/jpeg'],
  ['webp', 'image/webp'],
  ['logo.bmp', 'image/png'],
  [undefined, 'image/png'],
])('the type of the picture %s', (name, type) => expect(getMimeTypeFromFileName(name)).toBe(type));

test.each([
  ["attachment; filename*=UTF-8''relat%C3%B3rio.pdf", 'relatório', 'pdf'],
  ['attachment; FILENAME="relatorio.final.pdf"; size=1', 'relatorio.final', 'pdf'],
  ['attachment; filename= guia ', 'guia', undefined],
  ['attachment; filename="Guia 10.12.2026"', 'Guia 10.12', undefined],
  ['inline', undefined, undefined],
])('the name and the extension in the header %s', (header, name, extension) => {
  expect(getFileNameFromContentDisposition(header)).toBe(name);
  expect(getExtensionFromContentDisposition(header)).toBe(extension);
});

test.each([
  ['Laudo 2a. via', 'Laudo 2a. via.pdf'],
  ['Boleto 10.12.2026', 'Boleto 10.12.2026.pdf'],
  ['Guia.PDF', 'Guia.PDF'],
])('the PDF %s is saved as %s', (name, saved) => expect(withExtension(name, 'pdf')).toBe(saved));
