import { useEffect, useState } from 'react';
import { persistor } from '../store';
import { DEFAULT_PRIMARY } from '../ui';
import type { DocumentsManagerProps } from './types';
import { UploadPage } from './UploadPage';

/** The upload panel. It is open while it is mounted; the host unmounts it after `onFinish`. */
export function DocumentsManager({
  allowDeleteUploadFile = true,
  primaryColor = DEFAULT_PRIMARY,
  enviroment = 'testing',
  ...props
}: DocumentsManagerProps) {
  const [isRestored, setIsRestored] = useState(false);
  useEffect(() => void persistor.restored.then(() => setIsRestored(true)), []);
  if (!isRestored) return null;
  return <UploadPage {...props} {...{ allowDeleteUploadFile, primaryColor, enviroment }} />;
}
