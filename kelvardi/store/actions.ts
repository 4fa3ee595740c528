/*
 * Builds the plain actions from which the reducers make the next state; nothing here dispatches
 * them. Most changes to a single file carry its `key`, by which the reducer finds the record. The
 * literal `type` of each action lets the reducer's switch tell which payload it has.
 */
import type { NetworkState } from '../../src/platform/network';
import { statusDoc } from '../status';
import type {
  AuthConfig,
  AwsS3Config,
  DocPart,
  DocRecord,
  HostCallbacks,
  RunningUpload,
  ServiceConfig,
  SignedDoc,
} from '../types';

/** The configuration and files of the front panel. */
export interface Data extends ServiceConfig, HostCallbacks {
  /**
   * Has no fields until the first network report, which comes only after `getStatusConnection` was
   * called.
   */
  connection: Partial<NetworkState>;
  docs: DocRecord[];
  error: string;
}

interface Config extends HostCallbacks {
  awsS3Config?: AwsS3Config | null;
  enviroment?: string;
  authConfig?: AuthConfig | null;
  initialData?: readonly SignedDoc[];
}

/**
 * Takes its type arguments in two calls, because TypeScript can't infer `Type` while `Payload` is
 * given explicitly.
 */
const creator =
  <Payload>() =>
  <Type extends string>(type: Type) =>
  (payload: Payload) => ({ type, payload });

/**
 * The first identifier present becomes the key, so a document with only the name `a.pdf` gets the
 * key `a.pdf`. These files are stored already and start as successful.
 */
const toRecord = (doc: SignedDoc): DocRecord => ({
  key: doc.nameKey ?? doc.awsFileKey ?? doc.url ?? doc.name,
  location: doc.url,
  signedURL: doc.signedURL,
  awsFileKey: doc.awsFileKey,
  fileSize: doc.size,
  fileName: doc.name,
  type: doc.mimeType,
  status: statusDoc.success,
});

/** Replaces the configuration and files of the previous panel. */
export const loadConfig = (config: Config) =>
  ({ type: 'LOAD_CONFIG', payload: { ...config, componentValues: config.initialData?.map(toRecord) ?? [] } }) as const;

/** Restores the saved data of a panel that was covered. */
export const restoreData = creator<Data>()('RESTORE_DATA');
export const chargeFileSuccess = creator<DocRecord>()('CHARGE_FILE_SUCCESS');
export const chargeFileError = creator<string>()('CHARGE_FILE_ERROR');
/**
 * Hands the record the means to abort its running transfer; it doesn't mark the file as sent.
 */
export const uploadFileSuccess = creator<RunningUpload>()('UPLOAD_FILE_SUCCESS');
export const uploadFileError = creator<DocPart>()('UPLOAD_FILE_ERROR');
export const updateDoc = creator<DocPart>()('UPDATE_DOC');
/**
 * Dispatch it through `sentDoc`, which keeps the error status of a stopped file.
 */
export const sentDocSucces = creator<DocPart>()('SENT_FILE_SUCCESS');
export const removeFileSuccess = creator<string>()('REMOVE_FILE');
export const updateNetInfo = creator<NetworkState>()('UPDATE_NET_INFO');
export const deleteAllFilesSuccess = () => ({ type: 'DELETE_ALL_FILES', payload: [] }) as const;
export const setAceiteDeclaracaoUploadArquivos = () =>
  ({ type: 'SET_DECLARACAO_UPLOAD_ARQUIVOS_SUCCESS', payload: {} }) as const;

/**
 * A new action must be added here, or the reducers can't handle its type.
 */
export type DocumentsAction = ReturnType<
  | typeof loadConfig
  | typeof restoreData
  | typeof chargeFileSuccess
  | typeof chargeFileError
  | typeof uploadFileSuccess
  | typeof uploadFileError
  | typeof updateDoc
  | typeof sentDocSucces
  | typeof removeFileSuccess
  | typeof updateNetInfo
  | typeof deleteAllFilesSuccess
  | typeof setAceiteDeclaracaoUploadArquivos
>;
