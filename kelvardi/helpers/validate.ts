import type { FilesValidation, IntakeFile } from '../types';
import { formatsOf } from './classify';
import { listFormat } from './texts';

const defaultLimits = {
  maxFiles: 10,
  minFiles: 0,
  fileMaxSize: 100,
  filePattern: '.doc .docx .xlsx .xls .jpeg .jpg .png .heic .ppt .pdf .pptx .rar .zip'.split(' '),
} satisfies FilesValidation;

/** The accepted extensions, in lower case and without their dots. */
function acceptedFormats({ filePattern }: FilesValidation): string[] {
  const pattern = Array.isArray(filePattern) && filePattern.length > 0 ? filePattern : defaultLimits.filePattern;
  return pattern.map((extension) => String(extension).replace(/^\./, '').toLowerCase());
}

export const convertByteToMb = (bytes: number) => bytes / 1_000_000;

const validateSize = (bytes = 0, limit?: number) => !limit || !(convertByteToMb(bytes) > limit);

const validateType = ({ fileName, type }: IntakeFile, limits: FilesValidation) =>
  formatsOf(fileName, type).some((format) => acceptedFormats(limits).includes(format));

/** Why the file is refused, or null. Limits without a `fileMaxSize` allow any size. */
export function validate(file: IntakeFile, filesValidation?: FilesValidation | null): string | null {
  const limits = filesValidation ?? defaultLimits;
  if (!validateType(file, limits)) return 'O arquivo possui um formato inválido.';
  if (!validateSize(file.fileSize, limits.fileMaxSize))
    return `O arquivo deve conter no máximo ${limits.fileMaxSize}MB`;
  return null;
}

/** How many files the panel may hold, and the text that explains the limits to the member. */
export function limitsOf(given?: FilesValidation | null) {
  // Forms also write a missing limit as an empty text.
  const limit = (name: 'maxFiles' | 'minFiles' | 'fileMaxSize') =>
    given?.[name] || given?.[name] === 0 ? given[name] : defaultLimits[name];
  const [maxFiles, minFiles, size] = [limit('maxFiles'), limit('minFiles'), limit('fileMaxSize')];
  const formats = listFormat(acceptedFormats(given ?? {}).map((format) => format.toUpperCase()));
  const textInform = `Envie ${minFiles} de ${maxFiles} arquivos com até ${size}MB cada.Formatos aceitos:${formats}`;
  return { maxFiles, textInform };
}
