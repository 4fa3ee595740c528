import { statusDoc } from '../status';
import type { DocRecord } from '../types';
import { type DocumentsState, store } from './container';

export const getDeclaracaoUploadArquivos = (state: DocumentsState) => state.declaracaoUploadArquivos.aceito;

export const getParametrosDeclaracaoDestaque = (state: DocumentsState) => state.data.auth?.configAplicacao;

export const getData = () => store.getState().data;

export const findDoc = (key: string) => getData().docs.find((doc) => doc.key === key);

/** Being prepared, being sent, or about to be sent again. */
export const isRunning = ({ status, retrying }: DocRecord) =>
  status === statusDoc.inProgress || status === statusDoc.processFile || Boolean(retrying);

/** Without those that are being deleted, which a host must not keep. */
export const sentFiles = () =>
  getData().docs.filter(({ status, removing }) => status === statusDoc.success && !removing);
