import type { Talvez } from '../../core/types';
import {
  type Codigo,
  EnumTipoPesquisa,
  type Especialidade,
  type ParametrosRede,
  type Plano,
  type Regiao,
  type Subespecialidade,
} from '../types';

export const hasSelectedPlano = (plano: Talvez<Plano>) => Boolean(plano?.idPlano);

export const hasSelectedRegiao = (regiao: Talvez<Regiao>) =>
  Boolean((regiao?.lat && regiao.lon) || regiao?.idEstado || regiao?.idCidade || regiao?.bairro);

const hasSelectEspecialidade = (especialidade: Talvez<Especialidade>) => Boolean(especialidade?.descricao);

const isGiven = (codigo: Talvez<Codigo>) => (codigo ?? '') !== '';

export const formatValueEspecialidade = (especialidade: Talvez<Especialidade>, sub: Talvez<Subespecialidade>) =>
  [
    hasSelectEspecialidade(especialidade) && especialidade?.descricao,
    isGiven(sub?.idSubespecialidade) && sub?.descricao,
  ]
    .filter(Boolean)
    .join(' - ');

interface Campos {
  idPlano?: string;
  nome?: string;
  idEspecialidade?: Codigo;
  idTipoPrestador?: Codigo;
}

type Obrigatorios = Partial<Pick<ParametrosRede, 'especialidadeObrigatorio' | 'tipoPrestadorObrigatorio'>>;

/** The entry for all, such as "TODOS", has an empty id. It is a choice like any other. */
const isChosen = (codigo: Talvez<Codigo>) => codigo !== undefined && codigo !== null;

/** The region isn't checked, because without one no type or specialty can be chosen. */
export function validaPayloadPesquisa(tipoPesquisa: number, campos: Campos, obrigatorios: Obrigatorios = {}) {
  if (!campos.idPlano) return false;
  if (tipoPesquisa === EnumTipoPesquisa.nome) return Boolean(campos.nome);
  if (tipoPesquisa !== EnumTipoPesquisa.especialidade) return false;
  const { especialidadeObrigatorio, tipoPrestadorObrigatorio } = obrigatorios;
  if (especialidadeObrigatorio && !isChosen(campos.idEspecialidade)) return false;
  if (tipoPrestadorObrigatorio && !isChosen(campos.idTipoPrestador)) return false;
  return isChosen(campos.idEspecialidade) || isChosen(campos.idTipoPrestador);
}
