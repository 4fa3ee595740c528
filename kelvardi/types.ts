import type { StatusDoc } from './status';

/** The operator's prominent disclosure. */
interface ConfigAplicacao {
  exibeDeclaracaoDestaque?: boolean;
  tituloDeclaracaoDestaque?: string;
  TituloDeclaracaoImagem?: string;
  textoDeclaracaoImagem?: string;
  tituloDeclaracaoArquivos?: string;
  textoDeclaracaoArquivos?: string;
  tituloDeclaracaoFotos?: string;
  textoDeclaracaoFotos?: string;
  textoObservacaoDeclaracaoDestaque?: string;
}

export interface AwsS3Config {
  s3Bucket?: string;
  s3Regiao?: string;
  /** Put directly before every key, so a folder must end in "/". */
  s3BucketPath?: string;
  /** Added to the parameters of every upload, such as `ContentDisposition`, and replaces ours. */
  s3UploadParams?: Record<string, unknown>;
}

export interface AuthConfig {
  bundle?: string | null;
  /** The member's token; a visitor has none. */
  authorization?: string | null;
  instancia_aplicacao?: number;
  idOperadora?: number | string | null;
  chaveUnica?: string | null;
  /** Failed uploads are logged unless this is false. */
  utilizaLogsErrorUpload?: boolean;
  configAplicacao?: ConfigAplicacao | null;
  aws?: AwsS3Config | null;
}

/** What a call to the upload service needs. */
export interface ServiceConfig {
  auth?: AuthConfig | null;
  awsS3Config?: AwsS3Config | null;
  enviroment?: string;
}

export interface FilesValidation {
  maxFiles?: number;
  /** Shown to the member, but not enforced. */
  minFiles?: number;
  /** Megabytes. */
  fileMaxSize?: number;
  /** Extensions, each with its dot. */
  filePattern?: readonly string[];
}

/** A stored document, as hosts get it and give it back. Documents from other sources may lack most fields. */
export interface UploadedDoc {
  name: string;
  nameKey?: string;
  /** The bucket path followed by the key. */
  awsFileKey?: string;
  url?: string;
  mimeType?: string;
  size?: number;
  bucket?: string;
}

export interface SignedDoc extends UploadedDoc {
  signedURL?: string;
}

/** A file from a picker or the camera. */
export interface IntakeFile {
  uri?: string;
  /** The MIME type. */
  type?: string;
  ext?: string;
  fileName?: string;
  fileSize?: number;
  /** What the panel accepts. */
  limits?: FilesValidation | null;
}

export interface RunningUpload {
  key: string;
  upload: { abort(): void };
}

/** One file of the current upload. */
export interface DocRecord extends IntakeFile {
  key: string;
  status: StatusDoc;
  /** From 0 to 1. */
  progress?: number;
  /** Bytes sent at the last report, and its time. */
  charged?: number;
  chargedAt?: number;
  /** Bytes a second. */
  speed?: number;
  /** Seconds left. */
  time?: number;
  /** Only while a transfer runs. */
  upload?: RunningUpload['upload'];
  /** Waits for the next attempt. */
  retrying?: boolean;
  /** The storage has been asked to delete it, and has not answered yet. */
  removing?: boolean;
  awsFileKey?: string;
  location?: string;
  signedURL?: string;
  tag?: string;
  bucket?: string;
}

export type DocPart = Partial<DocRecord> & Pick<DocRecord, 'key'>;

export interface UploadFileInfo {
  fileName?: string;
  fileKey: string;
  uri?: string;
  mimeType?: string;
  size?: number;
  ext?: string;
}

export interface DeletedFile extends Omit<UploadFileInfo, 'uri'> {
  awsFileKey?: string;
  url?: string;
}

export interface HostCallbacks {
  onStartUploadFile?: (file: UploadFileInfo & { awsFileKey: string }) => void;
  onEndUploadFile?: (file: UploadFileInfo & { awsFileKey: string; location: string }) => void;
  onDeleteUploadedFile?: (files: DeletedFile[]) => void;
}
