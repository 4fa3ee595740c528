import { getVisualizaContratosVaziosAplicacao } from '../../core/config/selectors';
import { reportCrash } from '../../core/crash';
import { parseDate } from '../../core/helpers/dates';
import { BaseApi, judgeLoad, responseError } from '../../core/http';
import { getContratos } from '../../core/member/slice';
import { store } from '../../core/store';
import type { ResponseApi, Rota, Talvez } from '../../core/types';
import type { ListaOcorrencias, Ocorrencia } from '../../requests/types';
import type { Periodo } from '../../ui/calendar/slice';
import { mapSectionListByContrato } from '../../ui/lists/sectionsByContrato';
import { isOcorrencia, mergeByContrato, ordenaPorData } from './model';
import type { Extratos, TipoExtrato } from './types';

interface ListaExtrato<Registro> {
  contratos?: Talvez<{ numeroContrato?: Talvez<string>; extrato?: Talvez<Registro[]> }[]>;
}

type Listas<Registro> = { data: Extratos<Registro>; error: null } | { data?: undefined; error: ResponseApi };

interface Pedido<Registro> {
  idFuncionalidade: string;
  periodo: Periodo;
  /** The records that are renewed. */
  shown: readonly (Registro | Ocorrencia)[];
}

async function fetchExtrato<Registro extends object>(rota: Rota | undefined, pedido: Pedido<Registro>) {
  const { idFuncionalidade, periodo, shown } = pedido;
  const { dataInicial, dataFinal } = periodo;
  const api = new BaseApi(idFuncionalidade);
  const answer = await api.doRequest<{ data?: Talvez<ListaExtrato<Registro>> }>(rota, {}, { dataInicial, dataFinal });
  const { response } = judgeLoad(answer, !shown.every(isOcorrencia));
  return response.status ? { data: response.data.data } : { error: response };
}

const midnightOf = (dia: string) => String(parseDate(dia).getTime());

async function fetchSolicitacoes({ idFuncionalidade, periodo, shown }: Pedido<object>) {
  const { dataInicial, dataFinal } = periodo;
  const answer = await new BaseApi(idFuncionalidade).doRequest<{ data?: Talvez<ListaOcorrencias> }>(
    { urlBase: 'solicitacao', path: '', metodo: 'GET' },
    { id_funcionalidade: idFuncionalidade, data_inicial: midnightOf(dataInicial), data_final: midnightOf(dataFinal) },
  );
  const { response } = judgeLoad(answer, shown.some(isOcorrencia));
  return response.status ? { data: response.data.data } : { error: response };
}

function toSections<Registro extends object>(
  extrato: Talvez<ListaExtrato<Registro>>,
  solicitacoes: Talvez<ListaOcorrencias>,
  dateOf: TipoExtrato<Registro>['dateOf'],
): Extratos<Registro> {
  const contratos = getContratos(store.getState());
  const vazios = getVisualizaContratosVaziosAplicacao(store.getState());
  const merged = mergeByContrato<Registro | Ocorrencia>(
    extrato?.contratos
      ? mapSectionListByContrato<'extrato', Registro>(contratos, extrato.contratos, 'extrato', vazios)
      : [],
    solicitacoes
      ? mapSectionListByContrato<'ocorrencias', Ocorrencia>(contratos, solicitacoes.contratos, 'ocorrencias', vazios)
      : [],
  );
  return merged.map((section) => ({ ...section, data: ordenaPorData(section.data, dateOf) }));
}

/** The operator's statement of a period, merged with the member's requests of that period. */
export async function fetchListas<Registro extends object>(
  { idFuncionalidade, dateOf }: TipoExtrato<Registro>,
  rota: Rota | undefined,
  periodo: Periodo,
  shown: readonly (Registro | Ocorrencia)[],
): Promise<Listas<Registro>> {
  const pedido = { idFuncionalidade, periodo, shown };
  const extrato = await fetchExtrato<Registro>(rota, pedido);
  if (extrato.error) return { error: extrato.error };
  const solicitacoes = await fetchSolicitacoes(pedido);
  if (solicitacoes.error) return { error: solicitacoes.error };
  try {
    return { data: toSections(extrato.data, solicitacoes.data, dateOf), error: null };
  } catch (error) {
    reportCrash(error);
    return { error: responseError() };
  }
}
