/** The states of a file's upload. The log names a failure by its key here. */
export const statusDoc = {
  inProgress: 1,
  /** The member stopped the upload, or it failed unexpectedly. */
  error: 2,
  success: 3,
  /** The storage refused the file, or didn't confirm that it is complete. */
  uploadError: 4,
  fileNotFoundError: 5,
  credentialError: 6,
  checksumError: 7,
  bufferError: 8,
  fileSizeLocalError: 9,
  fileSizeRemoteError: 10,
  processFile: 11,
  /** No usable answer came. */
  networkError: 12,
} as const;

export type StatusDoc = (typeof statusDoc)[keyof typeof statusDoc];

const corrupted = 'Não foi possível processar o arquivo. O arquivo pode estar corrompido.';

export const statusMessages: Record<StatusDoc, string> = {
  [statusDoc.inProgress]: 'Processando...',
  [statusDoc.error]: 'Não foi possível processar o arquivo. Anexe o arquivo novamente',
  [statusDoc.success]: 'Sucesso!',
  [statusDoc.uploadError]: 'Não foi possível enviar o arquivo. Verifique sua conexão.',
  [statusDoc.fileNotFoundError]: 'Não foi possível localizar o arquivo. Anexe o arquivo novamente',
  [statusDoc.credentialError]: 'Não foi possível obter a credencial de envio.',
  [statusDoc.checksumError]: `${corrupted} [01]`,
  [statusDoc.bufferError]: 'Não foi possível enviar o arquivo. Houve um problema durante o envio.',
  [statusDoc.fileSizeLocalError]: `${corrupted} [02]`,
  [statusDoc.fileSizeRemoteError]: `${corrupted} [03]`,
  [statusDoc.processFile]: 'Processando arquivo...',
  [statusDoc.networkError]: 'Erro de conexão no envio. Não foi possível enviar o arquivo, verifique sua conexão',
};

export const statusName = (status: StatusDoc) => Object.entries(statusDoc).find(([, code]) => code === status)?.[0];
