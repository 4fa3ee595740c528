import { acceptedFormats, defaultLimits, listFormat } from '../helpers';
import type { FilesValidation } from '../types';

/** How many files the panel holds, and the text that tells the limits. */
export function limitsOf(given?: FilesValidation | null) {
  const maxFiles = given?.maxFiles ?? defaultLimits.maxFiles;
  const minFiles = given?.minFiles ?? defaultLimits.minFiles;
  const size = given?.fileMaxSize ?? defaultLimits.fileMaxSize;
  const formats = listFormat(acceptedFormats(given ?? {}).map((format) => format.toUpperCase()));
  const textInform = `Envie ${minFiles} de ${maxFiles} arquivos com até ${size}MB cada.Formatos aceitos:${formats}`;
  return { maxFiles, textInform };
}
