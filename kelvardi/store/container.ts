import { useSyncExternalStore } from 'react';
import { combineReducers, legacy_createStore } from 'redux';
import { storage } from '../../src/platform/storage';
import { setAceiteDeclaracaoUploadArquivos } from './actions';
import { declaracaoUploadArquivosReducer, formReducer } from './reducer';

const KEY = 'vexo-documents-manager';

/** The package's state container, apart from the application's. Every panel of the process uses this one. */
export const store = legacy_createStore(
  combineReducers({ data: formReducer, declaracaoUploadArquivos: declaracaoUploadArquivosReducer }),
);

export type DocumentsState = ReturnType<typeof store.getState>;

/** Draws again when the selected part changes; the selector must not build a new object. */
export function useDocuments<Part>(select: (state: DocumentsState) => Part): Part {
  const read = () => select(store.getState());
  return useSyncExternalStore(store.subscribe, read, read);
}

async function restore() {
  const stored = JSON.parse((await storage.getItem(KEY)) ?? '{}');
  if (stored.declaracaoUploadArquivos?.aceito === true) store.dispatch(setAceiteDeclaracaoUploadArquivos());
}

/** Only the accepted disclosure is stored. If it can't be read or written, the member is asked again. */
function persist() {
  let written = store.getState().declaracaoUploadArquivos;
  store.subscribe(() => {
    const { declaracaoUploadArquivos } = store.getState();
    if (declaracaoUploadArquivos === written) return;
    written = declaracaoUploadArquivos;
    storage.setItem(KEY, JSON.stringify({ declaracaoUploadArquivos })).catch(() => undefined);
  });
  return { restored: restore().catch(() => undefined) };
}

export const persistor = persist();
