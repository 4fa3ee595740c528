import { show } from '../alert';
import { getConfigAcesso, getDashboard, getTabBar } from '../config';
import { getPermissoes, getUser } from '../member/slice';
import { navigateByName, navigateToTemplatePesquisa } from '../navigation/service';
import { store } from '../store';
import type { Funcionalidade } from '../types';
import {
  loginRedirect,
  permiteAcessoFuncionalidade,
  trataFuncionalidadesConfiguracaoAcesso,
  verificaFuncionalidadesConfigAcessoAtivas,
} from './access';
import { acessoScreens, EnumAcessoScreens } from './accessScreens';
import { EnumFuncionalidade, EnumTelasGenericas } from './ids';
import { findFunctionalityById, findNavigationData, getConfigNavegacao, isFuncionalidadeEspecifica } from './lookups';
import { telasGenericas } from './telasGenericas';
import type { TelaNavegacao } from './types';

function findTarget(entry: Funcionalidade, id: string | number): Partial<TelaNavegacao> {
  if (loginRedirect(entry, getUser(store.getState())))
    return findNavigationData(acessoScreens, EnumAcessoScreens.login);
  if (entry.tipo === 'grupo') return findNavigationData(telasGenericas, EnumTelasGenericas.grupoDeFuncionalidades);
  return getConfigNavegacao(id);
}

const isKnownName = (name: string): name is keyof typeof EnumFuncionalidade => name in EnumFuncionalidade;

/** Stacks whose record screen has a name of its own. */
const ownDetailRoutes: Record<string, string | undefined> = {
  Beneficios: 'DetailChildPage',
  Informações: 'DetailChildPage',
};

/** The screen of a stack that shows one record; nothing where the stack has none. */
function findDetailRoute({ id, name = '' }: Partial<TelaNavegacao>): string | undefined {
  const key = isFuncionalidadeEspecifica(id) ? 'FuncionalidadeEspecifica' : name;
  return ownDetailRoutes[key] ?? (isKnownName(key) ? `Detalhe_${EnumFuncionalidade[key]}` : undefined);
}

function refuse(message: string) {
  show({ title: 'Atenção', message });
  return { navigated: false };
}

/** What the operator offers: the dashboard, the tab bar and the access screens that are switched on. */
function getOferecidas(): Funcionalidade[] {
  const state = store.getState();
  const acesso = trataFuncionalidadesConfiguracaoAcesso(getConfigAcesso(state));
  return [
    ...(getDashboard(state) ?? []),
    ...(getTabBar(state) ?? []),
    ...verificaFuncionalidadesConfigAcessoAtivas(acesso),
  ];
}

interface Registro {
  id_registro?: unknown;
  idr?: unknown;
}

/**
 * Opens a functionality by its id, under the access rules, from anywhere. With the id of a record in the parameters
 * it opens that record.
 */
export function renderizadorFuncionalidade(id: string | number, parametros: object = {}): { navigated: boolean } {
  const funcionalidades = getOferecidas();
  const { permiteAcesso, mensagemBloqueio } = permiteAcessoFuncionalidade({
    idFuncionalidade: String(id),
    permissoes: getPermissoes(store.getState()),
    funcionalidades,
  });
  if (!permiteAcesso) return refuse(mensagemBloqueio || 'Funcionalidade indisponível para o usuário.');

  const entry = findFunctionalityById(funcionalidades, id);
  if (!entry) return refuse('Funcionalidade indisponível');

  const { id_registro, idr }: Registro = parametros;
  const idRegistro = id_registro || idr;
  const target = findTarget(entry, id);
  if (String(id) === EnumFuncionalidade.TemplatePesquisa && !target.name) {
    navigateToTemplatePesquisa(idRegistro);
    return { navigated: true };
  }
  // Without a screen a tap would have no answer.
  if (!target.name) return refuse('Funcionalidade indisponível');

  const screen = idRegistro ? findDetailRoute(target) : undefined;
  if (screen) navigateByName(target.name, { screen, params: { idRegistro, idFuncionalidade: id } });
  else navigateByName(target.name, { ...parametros, idFuncionalidade: id });
  return { navigated: true };
}
