import type { Talvez } from '../../core/types';
import { optionRoutes } from '../config';
import { emptyTexts } from '../emptyTexts';
import { formatFiltroPlanos, formatPlanoOperadora } from '../plans';
import { formatRegiaoParams } from '../region';
import { setEspecialidade, setPlano, setRegiao, setSubespecialidade, setTipoPrestador } from '../state';
import type { Codigo, PlanoOperadora, Regiao } from '../types';
import { PlanList } from './lists';
import { PlansSkeleton, StatesSkeleton } from './skeletons';
import type { PickerContext, PickerDefinition } from './types';

const todos = 'Todos';

const validateEstadoUnico = (regiao: Talvez<Regiao>) => regiao?.estadoUnico === true;

const within = (regiao: Talvez<Regiao>, name?: string) => [regiao?.descricao, name].filter(Boolean).join(' - ');

const planAndRegion = ({ plano, regiao, parametros }: PickerContext) => ({
  idPlano: plano?.idPlano,
  ...formatRegiaoParams(regiao, parametros.raioBuscaKm),
});

const planRegionAndType = (context: PickerContext) => ({
  ...planAndRegion(context),
  tpprest: context.tipoPrestador?.idTipoPrestador,
});

export const planos: PickerDefinition<PlanoOperadora> = {
  title: ({ textos }) => textos.labelBotaoSelecaoPlano,
  route: optionRoutes.SelecaoPlano,
  payload: ({ beneficiarios, parametros }) => formatFiltroPlanos(beneficiarios, parametros),
  label: ({ descricao }) => descricao,
  choose: (plano) => setPlano(formatPlanoOperadora(plano)),
  empty: emptyTexts('Nenhum plano disponível', 'planos disponíveis'),
  List: PlanList,
  Skeleton: PlansSkeleton,
};

export const estados: PickerDefinition<{ uf: string; nome?: string }> = {
  title: () => 'Localização',
  route: optionRoutes.SelecaoRegiao,
  payload: ({ plano }) => ({ idPlano: plano?.idPlano }),
  label: ({ nome }) => nome,
  choose: ({ uf }) => setRegiao({ descricao: uf, idEstado: uf }),
  next: () => 'SelecaoCidade',
  chooseSole: ({ uf }) => setRegiao({ estadoUnico: true, descricao: uf, idEstado: uf }),
  besideLocation: () => 'Indicar Estado, cidade e bairro',
  isHeld: ({ uf }, regiao) => regiao?.idEstado === uf,
  empty: emptyTexts('Nenhum estado disponível', 'estados disponíveis'),
  Skeleton: StatesSkeleton,
};

export const cidades: PickerDefinition<{ codigo_IBGE?: Codigo; nome?: string }> = {
  title: () => 'Localização - cidade',
  route: optionRoutes.SelecaoCidade,
  payload: ({ plano, regiao }) => ({ idEstado: regiao?.idEstado, idPlano: plano?.idPlano }),
  label: ({ nome }) => nome,
  all: () => ({ codigo_IBGE: '', nome: todos }),
  choose: ({ codigo_IBGE, nome }, { regiao }) =>
    setRegiao({ ...regiao, descricao: within(regiao, nome), idCidade: codigo_IBGE }),
  next: ({ codigo_IBGE }) => (codigo_IBGE ? 'SelecaoBairro' : undefined),
  besideLocation: ({ regiao }) => (validateEstadoUnico(regiao) ? 'Indicar cidade e bairro' : undefined),
  empty: emptyTexts('Nenhuma cidade disponível', 'cidades disponíveis'),
};

export const bairros: PickerDefinition<{ bairro?: string }> = {
  title: () => 'Localização - bairro',
  route: optionRoutes.SelecaoBairro,
  payload: ({ plano, regiao }) => ({ idEstado: regiao?.idEstado, idCidade: regiao?.idCidade, idPlano: plano?.idPlano }),
  label: ({ bairro }) => bairro,
  all: () => ({ bairro: todos }),
  choose: ({ bairro }, { regiao }) =>
    setRegiao({ ...regiao, descricao: within(regiao, bairro), ...(bairro !== todos && { bairro }) }),
  empty: emptyTexts('Nenhum bairro disponível', 'bairros disponíveis'),
};

export const tiposPrestador: PickerDefinition<{ classe?: Codigo; descricao?: string }> = {
  title: ({ textos }) => textos.labelBotaoSelecaoTipoPrestador,
  route: optionRoutes.SelecaoTipoPrestador,
  payload: planAndRegion,
  label: ({ descricao }) => descricao,
  all: ({ parametros, textos }) =>
    parametros.exibeOpcaoTodosCampoSelecaoTipoPrestador
      ? { classe: '', descricao: textos.labelOpcaoTodosCampoSelecaoTipoPrestador || 'TODOS' }
      : undefined,
  choose: ({ classe, descricao }) => setTipoPrestador({ idTipoPrestador: classe, descricao }),
  empty: emptyTexts('Nenhum tipo de prestador disponível', 'tipos de prestadores disponíveis'),
};

interface OpcaoEspecialidade {
  codigo_CBO?: Codigo;
  codigo_legado?: Codigo;
  descricao?: string;
  /** The number of its subspecialties. */
  subespec?: number;
}

export const especialidades: PickerDefinition<OpcaoEspecialidade> = {
  title: ({ textos }) => textos.labelBotaoSelecaoEspecialidade,
  route: optionRoutes.SelecaoEspecialidade,
  payload: planRegionAndType,
  label: ({ descricao }) => descricao,
  all: ({ parametros, textos }) =>
    parametros.exibeOpcaoTodosCampoSelecaoEspecialidade
      ? { codigo_CBO: '', codigo_legado: '', descricao: textos.labelOpcaoTodosCampoSelecaoEspecialidade || 'TODAS' }
      : undefined,
  choose: ({ descricao, codigo_CBO, codigo_legado }) =>
    setEspecialidade({ descricao, idEspecialidade: codigo_CBO, codigoLegado: codigo_legado }),
  next: ({ subespec = 0 }) => (subespec > 0 ? 'SelecaoSubespecialidade' : undefined),
  empty: emptyTexts('Nenhuma especialidade disponível', 'especialidades disponíveis'),
  rendering: { updateCellsBatchingPeriod: 200, removeClippedSubviews: true },
};

export const subespecialidades: PickerDefinition<{ cod_legado?: Codigo; descricao?: string }> = {
  title: () => 'Subespecialidade',
  route: optionRoutes.SelecaoSubespecialidade,
  payload: (context) => ({ ...planRegionAndType(context), espec: context.especialidade?.idEspecialidade }),
  label: ({ descricao }) => descricao,
  all: () => ({ descricao: todos, cod_legado: '' }),
  choose: ({ descricao, cod_legado }) => setSubespecialidade({ descricao, idSubespecialidade: cod_legado }),
  empty: emptyTexts('Nenhuma subespecialidade disponível', 'subespecialidades disponíveis'),
};
