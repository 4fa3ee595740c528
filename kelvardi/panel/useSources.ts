import { useState } from 'react';
import { Platform } from 'react-native';
import { actionSheet } from '../../src/platform/actionSheet';
import { type PickedFile, pickers } from '../../src/platform/pickers';
import { getDeclaracaoUploadArquivos, setAceiteDeclaracaoUploadArquivos, store, useDocuments } from '../store';
import { mayOpen, type Source, takeFile } from './intake';
import type { UploadPageProps } from './types';

const iosSheet = { options: ['Cancel', 'Camera', 'Galeria', 'Arquivo'], cancelIndex: 0 };
const iosSources: (Source | undefined)[] = [undefined, 'camera', 'gallery', 'document'];

/**
 * The steps from "Selecionar arquivos…" to a file in the list. Only one of the disclosure, the sources and the camera
 * is open at a time.
 */
export function useSources({ authConfig, filesValidation }: UploadPageProps, isOpen: () => boolean) {
  const [layer, setLayer] = useState<'disclosure' | 'sources' | 'camera'>();
  const aceito = useDocuments(getDeclaracaoUploadArquivos);
  const isIOS = Platform.OS === 'ios';
  const close = () => setLayer(undefined);
  /** Ignores a picker's answer if its panel has closed or another one has opened. */
  const take = (file: PickedFile | null) => file && isOpen() && takeFile(file, filesValidation);

  async function openSource(source: Source) {
    if (!(await mayOpen(source))) return;
    if (source === 'camera' && !isIOS) setLayer('camera');
    else take(await pickers[source]());
  }

  function choose(source?: Source) {
    close();
    // A picker that fails is treated as cancelled.
    if (source) openSource(source).catch(() => undefined);
  }

  async function offerSources() {
    if (isIOS) choose(iosSources[await actionSheet.choose(iosSheet)]);
    else setLayer('sources');
  }

  function selectPickerByPlatform() {
    if (authConfig?.configAplicacao?.exibeDeclaracaoDestaque && !aceito) setLayer('disclosure');
    else void offerSources();
  }

  async function continueProeminentView() {
    // Ignores a second tap while the disclosure slides out.
    if (getDeclaracaoUploadArquivos(store.getState())) return;
    store.dispatch(setAceiteDeclaracaoUploadArquivos());
    close();
    await offerSources();
  }

  return { layer, close, choose, take, selectPickerByPlatform, continueProeminentView };
}
