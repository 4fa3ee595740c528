import { useState } from 'react';
import { DocumentsManager, type UploadedDoc } from '../../../kelvardi';
import type { Field, FormAuth } from '../../types';

interface PanelOptions {
  auth?: FormAuth | null;
  enviroment?: string;
  primaryColor?: string;
  validate?: Field['validate'];
  /** The documents sent so far; "" before the first time. */
  currentValue: unknown;
  /** Called whenever the member closes the panel, even without a document. */
  onChange(docs: UploadedDoc[]): void;
}

function describe(docs: unknown): string | undefined {
  if (!Array.isArray(docs) || docs.length === 0) return undefined;
  return docs.length === 1 ? '1 arquivo enviado' : `${docs.length} arquivos enviados`;
}

/**
 * The upload panel of a field, which calls `open`, shows `countText` if there is one, and draws `panel` beside its box.
 */
export function usePanel({ auth, enviroment, primaryColor, validate, currentValue, onChange }: PanelOptions) {
  const [isOpen, setIsOpen] = useState(false);
  const { fileMax: maxFiles, fileMin: minFiles, fileMaxSize, filePattern } = validate ?? {};

  const finish = (docs: UploadedDoc[]) => {
    onChange(docs);
    setIsOpen(false);
  };

  const panel = isOpen && (
    <DocumentsManager
      primaryColor={primaryColor}
      authConfig={auth}
      awsS3Config={auth?.aws}
      initialData={currentValue}
      filesValidation={{ maxFiles, minFiles, fileMaxSize, filePattern }}
      enviroment={enviroment}
      onFinish={finish}
    />
  );
  return { open: () => setIsOpen(true), countText: describe(currentValue), panel };
}
