import { useLayoutEffect, useState } from 'react';
import { systemAlert } from '../../src/platform/systemAlert';
import { signDocs } from '../client';
import { getStatusConnection, loadConfig, store } from '../store';
import type { UploadedDoc } from '../types';
import type { UploadPageProps } from './types';

const isDocument = (entry: unknown): entry is UploadedDoc => typeof entry === 'object' && entry !== null;

/** Makes the package's state this panel's, once. While "opening", it still holds the files of an earlier one. */
export function useOpening(props: UploadPageProps) {
  const { initialData, ...config } = props;
  const [phase, setPhase] = useState<'opening' | 'signing' | 'ready'>('opening');

  // biome-ignore lint/correctness/useExhaustiveDependencies: a panel keeps the inputs that it was opened with
  useLayoutEffect(() => {
    const given = Array.isArray(initialData) ? initialData.filter(isDocument) : [];
    getStatusConnection();
    store.dispatch(loadConfig(config));
    setPhase(given.length > 0 ? 'signing' : 'ready');
    if (given.length === 0) return;

    let isOpen = true;
    signDocs(given).then(({ error, docs }) => {
      if (!isOpen) return;
      if (error) systemAlert('Atenção', 'Não foi possível exibir os arquivos', [{ text: 'OK' }]);
      store.dispatch(loadConfig({ ...config, initialData: docs }));
      setPhase('ready');
    });
    return () => {
      isOpen = false;
    };
  }, []);

  return phase;
}
