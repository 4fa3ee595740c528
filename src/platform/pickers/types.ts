export interface PickedFile {
  /**
   * A copy in the cache: "file://" and its path, without escapes, as `files` takes it. A document on Android is still at
   * its source, and only `copyOf` takes its address.
   */
  uri: string;
  /** Of a picture without a name, that of its copy. Empty if the source of a document has no name for it. */
  fileName: string;
  /** The MIME type. Some sources on Android don't give it. */
  type?: string;
  /** In bytes. For a document on Android, what its source says: 0 if it doesn't know. */
  fileSize: number;
}

/** After "denied" the system can ask again; "blocked" only changes in its settings. */
export type StoragePermission = 'granted' | 'denied' | 'blocked';

/** The system's pickers, each for one file. They give null if the person cancels, and reject if they fail. */
export interface Pickers {
  /** The gallery and the file manager only need this permission on Android below API level 33. */
  requestStoragePermission(): Promise<StoragePermission>;
  /** A file of any type. */
  document(): Promise<PickedFile | null>;
  gallery(): Promise<PickedFile | null>;
  /** Opens the system's camera. Its permission must be granted already. */
  camera(): Promise<PickedFile | null>;
  /**
   * The address of a file's copy in the cache. Copies it if there is none yet, which may take minutes for an online
   * file. Rejects if it can't be read.
   */
  copyOf(uri: string): Promise<string>;
  /** Removes what the pickers, the camera view and the file fields of web pages have left on the phone. */
  clear(): Promise<void>;
}
