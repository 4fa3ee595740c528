import { statusDoc } from '../status';
import type { DocRecord } from '../types';
import { type DocumentsState, store } from './container';

export const getDeclaracaoUploadArquivos = (state: DocumentsState) => state.declaracaoUploadArquivos.aceito;

export const getParametrosDeclaracaoDestaque = (state: DocumentsState) => state.data.auth?.configAplicacao;

export const getData = () => store.getState().data;

export const findDoc = (key: string) => getData().docs.find((doc) => doc.key === key);

/** Whether a file is being prepared or sent, or waits for a retry. */
export const isRunning = ({ status, retrying }: DocRecord) =>
  status === statusDoc.inProgress || status === statusDoc.processFile || Boolean(retrying);

/** Without the files that are being deleted. */
export const keptFiles = ({ docs }: DocumentsState['data']) => docs.filter(({ removing }) => !removing);

export const sentFiles = () => keptFiles(getData()).filter(({ status }) => status === statusDoc.success);
