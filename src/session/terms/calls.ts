import { useCallback, useEffect, useState } from 'react';
import { BaseApi, judgeSending, responseError } from '../../core/http';
import { hasValidUser } from '../../core/member/slice';
import { mensagensPadrao } from '../../core/messages';
import { type Outcome, toFailure } from '../../core/navigation/outcome';
import { store } from '../../core/store';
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
  /** Each acceptance is a new declaration, so an earlier one doesn't count. */
  sempreExibir?: boolean;
  idFuncionalidade?: string;
}

const ask = <Data>(urlBase: string, idTermo: string | undefined, idFuncionalidade: string) => {
  const asked = { id_termo_uso_plat: idTermo };
  return new BaseApi(idFuncionalidade).load<{ data?: Data }>({ urlBase, path: '' }, {}, asked, asked);
};

const isSameVersion = (one: Termo, other: Termo | null) =>
  one.id_termo_uso === other?.id_termo_uso && one.versao === other.versao;

/** The latest version of the terms. */
export function useFetchTermo(idTermo: string | undefined, idFuncionalidade: string) {
  const [termo, setTermo] = useState<Termo | null>(null);
  const [failed, setFailed] = useState<ResponseApi | null>(null);

  const load = useCallback(async () => {
    const response = await ask<Termo>('termosUsoUltimoValido', idTermo, idFuncionalidade);
    const latest = response.status ? response.data.data : undefined;
    if (latest) setTermo(latest);
    return { latest, response };
  }, [idTermo, idFuncionalidade]);

  const fetchTermo = useCallback(async () => {
    setFailed(null);
    const { latest, response } = await load();
    if (!latest) setFailed(response.status ? responseError() : response);
  }, [load]);
  useEffect(() => void fetchTermo(), [fetchTermo]);

  /** Loads the terms again while they are read. Gives whether there is a new version. */
  async function renewTermo() {
    const { latest } = await load();
    return latest !== undefined && !isSameVersion(latest, termo);
  }

  return { termo, failed, loading: !termo && !failed, fetchTermo, renewTermo };
}

async function isAccepted(idTermo: string | undefined, idFuncionalidade: string) {
  const response = await ask<{ aceito?: unknown }>('termosUsoVerificarAceite', idTermo, idFuncionalidade);
  return response.status && response.data.data?.aceito === true;
}

/** Asks whether the member accepted the latest version. */
export function useVerificarAceite() {
  const [loading, setLoading] = useState(false);
  const verificarAceite = useCallback(async (...asked: Parameters<typeof isAccepted>) => {
    setLoading(true);
    const accepted = await isAccepted(...asked);
    setLoading(false);
    return accepted;
  }, []);
  return { loading, verificarAceite };
}

interface AceitarTermoOptions {
  /** Not called if the choice was for an old version, because then the member reads the new one. */
  onAnswer(response: ResponseApi, aceito: boolean): void;
  renewTermo: ReturnType<typeof useFetchTermo>['renewTermo'];
  /** What the member reads if no answer came. */
  whenLost?: string;
}

/** Records that the member accepts or refuses a version. */
export function useAceitarTermo({ onAnswer, renewTermo, whenLost }: AceitarTermoOptions) {
  const { sending: loading, send } = useSending(
    async (escolha: Escolha, keep: (response: ResponseApi) => void): Promise<Outcome> => {
      const { idTermoUsoPlataforma: idTermo, idFuncionalidade = '', aceito, versao, sempreExibir } = escolha;
      const rota = { urlBase: 'termosUsoConfirmarAceite', path: '' };
      const payload = { id_termo_uso: escolha.idTermoUso, id_termo_uso_plat: idTermo, aceito, versao };
      const isVisitor = !hasValidUser(store.getState());
      const response = judgeSending(await new BaseApi(idFuncionalidade).doRequest(rota, {}, payload));
      const isRefused = !response.status && response.delivery === 'answered';
      // Some servers refuse what they have recorded before.
      const mayBeRecorded = isRefused && aceito && !sempreExibir;
      if (response.status || (mayBeRecorded && (await isAccepted(idTermo, idFuncionalidade)))) {
        keep({ ...response, status: true });
        return {};
      }
      if (isRefused && (await renewTermo()))
        return toFailure(response, 'Estes termos mudaram enquanto você lia. Leia a nova versão.');
      // Many servers record terms only for members.
      if (isRefused && isVisitor) {
        keep({ ...response, status: true });
        return {};
      }
      keep(response);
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
