import type { AuthConfig, AwsS3Config, FilesValidation, HostCallbacks, UploadedDoc } from '../types';

export interface DocumentsManagerProps extends HostCallbacks {
  /** False: the member can't delete sent files. */
  allowDeleteUploadFile?: boolean;
  /** Six hexadecimal digits with their "#". */
  primaryColor?: string;
  filesValidation?: FilesValidation | null;
  authConfig?: AuthConfig | null;
  awsS3Config?: AwsS3Config | null;
  /** Documents sent before. Anything but a list is ignored. */
  initialData?: unknown;
  enviroment?: string;
  /** Called when the member has closed the panel, which stays hidden from now on. */
  onFinish?: (docs: UploadedDoc[]) => void;
}

export type UploadPageProps = DocumentsManagerProps &
  Required<Pick<DocumentsManagerProps, 'allowDeleteUploadFile' | 'primaryColor' | 'enviroment'>>;
