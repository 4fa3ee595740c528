/*
 * Builds a record of one failed upload and posts it to the log address of the current environment.
 * The opt-out and the identifying values come from the store's configuration at the moment of the
 * call; without a configuration nothing is sent.
 */
import { build } from '../../src/platform/build';
import type { StatusDoc } from '../status';
import { getData } from '../store';
import type { UploadFileInfo } from '../types';
import { getEnviroment } from './environments';
import { post } from './request';

interface ErrorDescriptor {
  errorCode: StatusDoc;
  type?: string;
  errorData: unknown;
}

/** Reports a failed upload to the log service. A failure of the report itself is ignored. */
export async function sendLog(file: UploadFileInfo & { key: string }, error: ErrorDescriptor): Promise<void> {
  const { auth, enviroment } = getData();
  // Only an explicit `false` switches the log off; a configuration that leaves the setting out
  // still sends.
  if (!auth || auth.utilizaLogsErrorUpload === false) return;
  const { idOperadora, chaveUnica } = auth;
  const record = {
    idOperadora,
    headers: [
      { key: 'App', value: 'Upload de Arquivo' },
      { key: 'Operação', value: 'Erro no upload de arquivo' },
      { key: 'Chave única', value: chaveUnica },
    ],
    timestamp: new Date().toISOString(),
    origem: 'appMobile',
    categoria: 'Upload de arquivo',
    subcategoria: 'Erro no upload de arquivo',
    payload: { ...file, ...error, chaveUnica, plataforma: build.platformName, versaoPlataforma: build.platformVersion },
  };
  await post(getEnviroment(enviroment).log, auth, record).catch(() => undefined);
}
