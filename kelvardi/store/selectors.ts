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

/** Leaves out files that are being deleted, because the host must not keep them. */
export const sentFiles = () =>
  getData().docs.filter(({ status, removing }) => status === statusDoc.success && !removing);
