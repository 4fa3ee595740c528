import { getBundleId, getIdOperadora } from '../../../core/config';
import { BaseApi, judgeSending, responseError } from '../../../core/http';
import { getChaveUnica, getDadosPessoaisUsuarioLogado, hasValidUser } from '../../../core/member/slice';
import { store } from '../../../core/store';
import type { ResponseApi } from '../../../core/types';
import type { ConfigEspecifica } from '../types';

type KeyResult = { chavePasse: string; error?: undefined } | { chavePasse?: undefined; error: ResponseApi };

const failure = (response: ResponseApi): KeyResult => ({ error: response.status ? responseError() : response });

async function askKey({ idFuncionalidade, parametros }: ConfigEspecifica, urlBase: string, who: object) {
  const answer = await new BaseApi(idFuncionalidade).doRequest<{ data?: string | number }>(
    { urlBase, path: '/criar', metodo: 'POST' },
    {},
    { idFuncionalidade, idTipoOcorrencia: parametros?.idTipoOcorrencia, origem: 'mobile', ...who },
  );
  const response = judgeSending(answer);
  const chave = response.status && response.data.data;
  const isKey = typeof chave === 'number' || (typeof chave === 'string' && chave !== '');
  return isKey ? { chavePasse: String(chave) } : failure(response);
}

function gerarOcorrencia({ idFuncionalidade, rotas, parametros }: ConfigEspecifica) {
  const state = store.getState();
  return new BaseApi(idFuncionalidade).doRequest<{ data?: { id_ocorrencia?: number | string; protocolo?: string } }>(
    rotas?.gerarOcorrencia,
    { bundle: getBundleId(), id_funcionalidade: idFuncionalidade },
    {
      modo: 1,
      estado: 1,
      id_tipo_ocorrencia: parametros?.idTipoOcorrencia,
      id_cliente: getIdOperadora(state),
      identificador_solicitante: getChaveUnica(state),
      solicitante: getDadosPessoaisUsuarioLogado(state)?.nome,
    },
  );
}

/** Gets the key that opens an operator's page. For members, a request is created first, each time. */
export async function obterChavePasse(config: ConfigEspecifica): Promise<KeyResult> {
  if (!hasValidUser(store.getState())) return askKey(config, 'chavePasseVisitante', { visitante: true });
  const response = judgeSending(await gerarOcorrencia(config));
  const { id_ocorrencia, protocolo } = (response.status && response.data.data) || {};
  if (!id_ocorrencia) return failure(response);
  return askKey(config, 'chavePasse', { dadosOcorrencia: { id_ocorrencia, protocolo } });
}
