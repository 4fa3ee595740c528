export interface PickedFile {
  /** A copy in the cache: "file://" and its path, without escapes, as `files` takes it. */
  uri: string;
  /** Empty when the source gives none, as the system's camera. */
  fileName: string;
  /** The MIME type; not every source on Android knows it. */
  type?: string;
  /** Bytes of the copy. */
  fileSize: number;
}

/** "denied" may be asked again, "blocked" only changes in the system's settings. */
export type StoragePermission = 'granted' | 'denied' | 'blocked';

/** The system's pickers, each for one file. They give nothing when the person cancels, and reject when they fail. */
export interface Pickers {
  /** Asks where the gallery and the file manager need it: on Android below API level 33. */
  requestStoragePermission(): Promise<StoragePermission>;
  /** A file of any type. */
  document(): Promise<PickedFile | null>;
  gallery(): Promise<PickedFile | null>;
  /** The system's own camera. It asks for its permission, and a refusal is a cancel. */
  camera(): Promise<PickedFile | null>;
  /** Removes what the pickers, the camera view and the file fields of web pages have left on the phone. */
  clear(): Promise<void>;
}
