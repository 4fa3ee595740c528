import type { Talvez } from '../../core/types';
import type { Ocorrencia } from '../../requests/types';
import { getOptionsFromLista } from '../../ui/filters/options';
import { orderFiltros, orderFiltrosDesc } from '../../ui/filters/ordering';
import { EnumOrdenacaoFiltroComponent, type FiltroComponent, type OpcaoFiltro } from '../../ui/filters/records';
import { filterBeneficiario, filterCheckbox } from '../../ui/filters/selection';
import { isOcorrencia, timeOf } from './model';
import type { Extratos, RegistroExtrato, TipoExtrato } from './types';

/** A record of either kind, with what the filters compare under the same names. */
interface Linha<Registro> {
  registro: Registro | Ocorrencia;
  status_cor?: string;
  status_label?: Talvez<string>;
  data_registro: number;
  assunto?: Talvez<string>;
  chave_unica?: Talvez<string>;
  numero_contrato: string | null;
}

const ofOcorrencia = (ocorrencia: Ocorrencia, contrato: string | null) => ({
  status_cor: ocorrencia.status_cor,
  status_label: ocorrencia.status_label,
  assunto: ocorrencia.assunto,
  chave_unica: ocorrencia.identificador_beneficiario,
  numero_contrato: ocorrencia.numero_contrato_solicitacao || contrato,
});

const ofExtrato = ({ situacao, chaveUnica }: RegistroExtrato, assunto: Talvez<string>, contrato: string | null) => ({
  status_cor: situacao?.cor,
  status_label: situacao?.descricao,
  assunto,
  chave_unica: chaveUnica,
  numero_contrato: contrato,
});

export const toLinhas = <Registro extends RegistroExtrato>(
  extratos: Extratos<Registro>,
  { dateOf, subjectOf }: Pick<TipoExtrato<Registro>, 'dateOf' | 'subjectOf'>,
): Linha<Registro>[] =>
  extratos.flatMap(({ contrato, data }) =>
    data.map((registro) => ({
      registro,
      data_registro: timeOf(registro, dateOf),
      ...(isOcorrencia(registro)
        ? ofOcorrencia(registro, contrato)
        : ofExtrato(registro, subjectOf(registro), contrato)),
    })),
  );

const { maisNovos, assunto, maisAntigas } = EnumOrdenacaoFiltroComponent;

const ordens = [
  { opcao: maisNovos, sort: orderFiltros, campo: 'data_registro', tipo: 'Data' },
  { opcao: assunto, sort: orderFiltros, campo: 'assunto', tipo: 'String' },
  { opcao: maisAntigas, sort: orderFiltrosDesc, campo: 'data_registro', tipo: 'Data' },
];

/** What each list of choices compares, by its id. */
const campos: Record<string, string> = { 3: 'status_label', 4: 'assunto' };

const checkbox = (id: string, titulo: string, opcoes: OpcaoFiltro[]): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  // A record without the field would give a choice without a name.
  opcoes: opcoes.filter(({ valor }) => valor),
  selecionado: [],
});

const periodo: FiltroComponent = { id: '2', titulo: 'Período', tipo: 'periodo' };

export const createFiltros = (
  linhas: readonly Linha<unknown>[],
  { exibeFiltroPeriodo, contrato }: { exibeFiltroPeriodo?: boolean; contrato?: Talvez<string> },
): FiltroComponent[] => [
  { id: '1', titulo: 'Ordenar por', tipo: 'radio', acessoRapido: true, opcoes: ordens.map(({ opcao }) => opcao) },
  ...(exibeFiltroPeriodo ? [periodo] : []),
  checkbox('3', 'Situação', getOptionsFromLista(linhas, 'status_label', 'status_label', 'status_cor')),
  checkbox('4', 'Assunto', getOptionsFromLista(linhas, 'assunto', 'assunto')),
  {
    id: '6',
    titulo: 'Grupo familiar',
    tipo: 'beneficiario',
    acessoRapido: false,
    selecionado: contrato ? [{ contrato }] : [],
  },
];

function applyFiltro<Item extends object>(linhas: Item[], filtro: FiltroComponent): Item[] {
  if (filtro.tipo === 'radio') {
    const ordem = ordens.find(({ opcao }) => opcao.valor === filtro.selecionado?.valor);
    return ordem ? ordem.sort(linhas, ordem.campo, ordem.tipo) : linhas;
  }
  if (filtro.tipo === 'periodo' || !filtro.selecionado?.length) return linhas;
  return filtro.tipo === 'beneficiario'
    ? filterBeneficiario(linhas, filtro.selecionado, 'chave_unica', 'numero_contrato')
    : filterCheckbox(linhas, filtro.selecionado, campos[filtro.id]);
}

export const applyFiltros = <Registro>(linhas: Linha<Registro>[], filtros: readonly FiltroComponent[]) =>
  filtros.reduce(applyFiltro, linhas);
