import { useCallback, useEffect, useState } from 'react';
import { BaseApi, judgeSending, responseError } from '../../core/http';
import { mensagensPadrao } from '../../core/messages';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import type { ResponseApi } from '../../core/types';
import { useSending } from '../../ui/hooks';

/** One version of a terms document. */
export interface Termo {
  id_termo_uso: string;
  id_termo_uso_plat: string;
  versao: string;
  /** ISO date and time. */
  data_publicacao?: string;
  conteudo_termo_uso?: string;
  /** Always shown, even if the member has already accepted it. */
  sempre_exibir?: boolean;
}

interface Escolha {
  idTermoUso: string;
  idTermoUsoPlataforma: string;
  versao: string;
  aceito: boolean;
  idFuncionalidade?: string;
}

/** The latest version of the terms. */
export function useFetchTermo(idTermo: string | undefined, idFuncionalidade: string) {
  const [termo, setTermo] = useState<Termo | null>(null);
  const [failed, setFailed] = useState<ResponseApi | null>(null);

  const fetchTermo = useCallback(() => {
    setFailed(null);
    const asked = { id_termo_uso_plat: idTermo };
    new BaseApi(idFuncionalidade)
      .doRequest<{ data?: Termo }>({ urlBase: 'termosUsoUltimoValido', path: '' }, {}, asked, asked)
      .then((response) => {
        if (response.status && response.data.data) setTermo(response.data.data);
        else setFailed(response.status ? responseError() : response);
      });
  }, [idTermo, idFuncionalidade]);
  useEffect(fetchTermo, [fetchTermo]);

  return { termo, failed, loading: !termo && !failed, fetchTermo };
}

/** Asks whether the member accepted the latest version. */
export function useVerificarAceite() {
  const [loading, setLoading] = useState(false);
  const verificarAceite = useCallback(async (idTermo: string | undefined, idFuncionalidade: string) => {
    setLoading(true);
    const asked = { id_termo_uso_plat: idTermo };
    const response = await new BaseApi(idFuncionalidade).doRequest<{ data?: { aceito?: unknown } }>(
      { urlBase: 'termosUsoVerificarAceite', path: '' },
      {},
      asked,
      asked,
    );
    setLoading(false);
    return response.status && response.data.data?.aceito === true;
  }, []);
  return { loading, verificarAceite };
}

/** Records that the member accepts or refuses a version. `whenLost` is what they read if no answer came. */
export function useAceitarTermo(onAnswer: (response: ResponseApi, aceito: boolean) => void, whenLost?: string) {
  const { sending: loading, send } = useSending(
    async (escolha: Escolha, keep: (response: ResponseApi) => void): Promise<Outcome> => {
      const rota = { urlBase: 'termosUsoConfirmarAceite', path: '' };
      const payload = {
        id_termo_uso: escolha.idTermoUso,
        id_termo_uso_plat: escolha.idTermoUsoPlataforma,
        aceito: escolha.aceito,
        versao: escolha.versao,
      };
      const response = judgeSending(await new BaseApi(escolha.idFuncionalidade).doRequest(rota, {}, payload));
      keep(response);
      if (response.status) return {};
      return { ...toFailure(response, mensagensPadrao.mensagemErroApi), whenLost };
    },
  );

  /** Calls `onAnswer` only after the sending has ended, because until then the member can't leave the screen. */
  async function aceitarTermo(escolha: Escolha) {
    let answer: ResponseApi | undefined;
    await send(escolha, (response) => {
      answer = response;
    });
    if (answer) onAnswer(answer, escolha.aceito);
  }
  return { loading, aceitarTermo };
}
