/*
 * Computes the next state for the store in `container.ts`: one reducer for the panel's
 * configuration and files, one for the accepted disclosure. Both return the same object when
 * nothing changes, because `useDocuments` and `persist` detect changes by identity.
 */
import type { DocPart } from '../types';
import type { Data, DocumentsAction } from './actions';

const initialData: Data = { enviroment: 'production', connection: {}, docs: [], error: '' };

/** Every other record stays the same object, so that its card is not drawn again. */
function merge(state: Data, part: DocPart): Data {
  // A late report about a removed file ends here and doesn't bring it back.
  if (!state.docs.some(({ key }) => key === part.key)) return state;
  return { ...state, docs: state.docs.map((doc) => (doc.key === part.key ? { ...doc, ...part } : doc)) };
}

export function formReducer(state = initialData, { type, payload }: DocumentsAction): Data {
  switch (type) {
    case 'LOAD_CONFIG':
      // Callbacks missing from the new configuration become undefined, so those of the previous
      // panel are no longer called.
      return {
        ...state,
        auth: payload.authConfig,
        awsS3Config: payload.awsS3Config,
        enviroment: payload.enviroment,
        docs: payload.componentValues,
        onStartUploadFile: payload.onStartUploadFile,
        onEndUploadFile: payload.onEndUploadFile,
        onDeleteUploadedFile: payload.onDeleteUploadedFile,
      };
    case 'RESTORE_DATA':
      // The saved connection may be outdated by now, so the current one stays.
      return { ...payload, connection: state.connection };
    case 'CHARGE_FILE_SUCCESS':
      return { ...state, docs: [...state.docs, payload] };
    case 'CHARGE_FILE_ERROR':
      return { ...state, error: payload };
    case 'REMOVE_FILE':
      return { ...state, docs: state.docs.filter(({ key }) => key !== payload) };
    case 'UPLOAD_FILE_SUCCESS':
    case 'UPLOAD_FILE_ERROR':
    case 'UPDATE_DOC':
      return merge(state, payload);
    case 'SENT_FILE_SUCCESS':
      // Comes after the payload, so the abort handle goes even if the payload carries one.
      return merge(state, { ...payload, upload: undefined });
    case 'UPDATE_NET_INFO':
      return { ...state, connection: { ...payload } };
    case 'DELETE_ALL_FILES':
      return { ...state, docs: [] };
    default:
      return state;
  }
}

/**
 * No action takes the acceptance back.
 */
export const declaracaoUploadArquivosReducer = (state = { aceito: false }, { type }: DocumentsAction) =>
  type === 'SET_DECLARACAO_UPLOAD_ARQUIVOS_SUCCESS' ? { aceito: true } : state;
