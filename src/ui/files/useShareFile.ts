import { useState } from 'react';
import { getStatusInternetConnection } from '../../core/network/slice';
import { store } from '../../core/store';
import { type ArquivoCompartilhado, type ResultadoCompartilhamento, shareAddress, shareBase64 } from './shareFile';

const indisponivel = {
  status: false,
  title: 'Arquivo indisponível',
  message: 'Não foi possível localizar o arquivo desejado.',
} as const;

const semConexao = {
  status: false,
  title: 'Sem conexão de rede',
  message:
    'Não foi possível carregar o arquivo de compartilhamento. Verifique sua conexão com a internet e tente novamente.',
} as const;

/**
 * Opens the share sheet with a PDF, unless the screen shows another record by then. `share` never throws: after a
 * failure its result has the texts for the alert.
 */
export function useShareFile() {
  const [loadingFile, setLoadingFile] = useState(false);

  const whileLoading = (sharing: () => Promise<ResultadoCompartilhamento>) => {
    setLoadingFile(true);
    return sharing().finally(() => setLoadingFile(false));
  };

  const share = async (file: ArquivoCompartilhado, isStillShown: () => boolean): Promise<ResultadoCompartilhamento> => {
    const { url, base64 } = file;
    if (base64) return whileLoading(() => shareBase64(file, base64, isStillShown));
    if (!url) return indisponivel;
    if (getStatusInternetConnection(store.getState()) === false) return semConexao;
    return whileLoading(() => shareAddress(file, url, isStillShown));
  };

  return { share, loadingFile };
}
