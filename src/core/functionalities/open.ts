import { show } from '../alert';
import { getConfigAcesso, getDashboard, getTabBar, getTabServicos } from '../config';
import { markStale } from '../hooks/stale';
import { getPermissoes, getUser, hasValidUser } from '../member/slice';
import { navigateToTemplatePesquisa } from '../navigation/service';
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
import { findFunctionalityById, findNavigationData, getConfigNavegacao, isGroup } from './lookups';
import { hasRoute, openRoute } from './openStack';
import { nameOfGroupTab, telasGenericas } from './telasGenericas';
import type { TelaNavegacao } from './types';

/** A group opens among the services if it has a card there, otherwise in its tab. */
function findScreen(entry: Funcionalidade, id: string | number) {
  if (!isGroup(entry)) return getConfigNavegacao(id);
  const page = findNavigationData(telasGenericas, EnumTelasGenericas.grupoDeFuncionalidades);
  const hasCard = getDashboard(store.getState()).includes(entry);
  return hasCard ? page : { ...page, name: nameOfGroupTab(entry.id) };
}

/**
 * A functionality opens in its own tab or in that of the services. A visitor who has neither gets the login, as on the
 * welcome screen, where no tab is open yet.
 */
function findTarget(entry: Funcionalidade, id: string | number): Partial<TelaNavegacao> {
  const state = store.getState();
  const target = findScreen(entry, id);
  const isOutside = !hasValidUser(state) && target.name && !hasRoute(target.name);
  if (!isOutside && !loginRedirect(entry, getUser(state))) return target;
  // Without any tab for it, the login would be in vain.
  const hasTab = findFunctionalityById(getTabBar(state), id) ?? getTabServicos(state);
  return hasTab || !target.name ? findNavigationData(acessoScreens, EnumAcessoScreens.login) : {};
}

/**
 * The screens that show one record, by the functionality's id. Functionalities without such a screen open on their
 * first.
 */
const detailRoutes: Record<string, string | undefined> = {
  [EnumFuncionalidade.Noticias]: 'Detalhe_0',
  [EnumFuncionalidade.Reembolso]: 'Detalhe_10',
  [EnumFuncionalidade.Boleto]: 'Detalhe_14',
  [EnumFuncionalidade.AtualizacaoCadastral]: 'Detalhe_16',
  [EnumFuncionalidade.ManuaisRevistas]: 'Detalhe_18',
  [EnumFuncionalidade.ExtratoAutorizacao]: 'Detalhe_31',
  [EnumFuncionalidade.MeusProtocolos]: 'Detalhe_49',
  [EnumFuncionalidade.SolicitacaoCartao]: 'Detalhe_50',
  [EnumFuncionalidade.CancelamentoPlano]: 'Detalhe_51',
  [EnumFuncionalidade.MinhasConsultas]: 'Detalhe_53',
  [EnumFuncionalidade.Beneficios]: 'DetailChildPage',
  [EnumFuncionalidade.Informacoes]: 'DetailChildPage',
  [EnumFuncionalidade.Eventos]: 'DetalheEvento',
  [EnumFuncionalidade.FuncionalidadeEspecifica]: 'Detalhe_9000',
};

/** The screen on which a functionality opens for a record. Undefined if it then opens on its first. */
export const findDetailRoute = (id: unknown, idRegistro: unknown) =>
  idRegistro ? detailRoutes[String(id)] : undefined;

function refuse(message: string) {
  show({ title: 'Atenção', message });
  return { navigated: false };
}

/** What the operator offers: the dashboard, the tab bar and the access screens that are switched on. */
function getOferecidas(): Funcionalidade[] {
  const state = store.getState();
  const acesso = trataFuncionalidadesConfiguracaoAcesso(getConfigAcesso(state));
  return [...getDashboard(state), ...getTabBar(state), ...verificaFuncionalidadesConfigAcessoAtivas(acesso)];
}

/** The operator's entry for a functionality. Undefined if the operator doesn't offer it. */
export const findOferecida = (id: string | number) => findFunctionalityById(getOferecidas(), id);

/** Whether a functionality is offered, and has a screen that can open. */
export function canOpen(id: string | number): boolean {
  const entry = findOferecida(id);
  const { name } = entry ? findTarget(entry, id) : {};
  return Boolean(entry) && (!name || hasRoute(name));
}

/** Whether the member's permissions allow a functionality at this moment. */
export const checkAcesso = (id: string | number) =>
  permiteAcessoFuncionalidade({
    idFuncionalidade: String(id),
    permissoes: getPermissoes(store.getState()),
    funcionalidades: getOferecidas(),
  });

interface Registro {
  id_registro?: unknown;
  idr?: unknown;
}

/**
 * Opens a functionality by its id from anywhere, if the member may use it. With a record's id in the parameters, it
 * opens on that record.
 */
export function renderizadorFuncionalidade(id: string | number, parametros: object = {}): { navigated: boolean } {
  const entry = findOferecida(id);
  // A banner or a message may write the id otherwise, such as "014". Permissions are for the entry that it finds.
  const { permiteAcesso, mensagemBloqueio } = checkAcesso(entry?.id ?? id);
  if (!permiteAcesso) return refuse(mensagemBloqueio || 'Funcionalidade indisponível para o usuário.');
  if (!entry) return refuse('Funcionalidade indisponível');

  const { id_registro, idr }: Registro = parametros;
  const idRegistro = id_registro || idr;
  const target = findTarget(entry, id);
  if (String(id) === EnumFuncionalidade.TemplatePesquisa && !target.name) {
    navigateToTemplatePesquisa(idRegistro);
    return { navigated: true };
  }
  const screen = findDetailRoute(target.id, idRegistro);
  const opening = screen
    ? { screen, params: { idRegistro, idFuncionalidade: id } }
    : { ...parametros, idFuncionalidade: id };
  // Without this message, nothing would happen after the tap.
  return openRoute(target.name, opening) ? { navigated: true } : refuse('Funcionalidade indisponível');
}

/** Opens what a message is about. What is already shown of it is from before that news. */
export function openNews(id: string | number, message: object) {
  markStale(String(id));
  renderizadorFuncionalidade(id, message);
}

/** Opens a card of the services. The operator may have left out its id. */
export const openCard = ({ id }: Funcionalidade) =>
  id ? renderizadorFuncionalidade(id) : refuse('Funcionalidade indisponível.');
