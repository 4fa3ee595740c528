import { toSwitch } from '../config/settings';
import { asList } from '../helpers/values';
import { validateLoggedUser } from '../member/lookups';
import type { DadosLogin, Permissao } from '../member/types';
import type { ConfiguracaoAcesso, Funcionalidade, Talvez } from '../types';
import { EnumSlotFuncionalidades, funcionaliadesFixasTabbar } from './ids';

// Which functionalities a list shows, and which may be opened. Ids must match exactly, as texts.

type Lista<T> = Talvez<T[]>;

interface Pedido {
  idFuncionalidade: string;
  permissoes: Lista<Permissao>;
}

interface PedidoComLista extends Pedido {
  funcionalidades: Lista<Funcionalidade>;
}

/** Permissions for the fixed tabs are ignored. */
const isFree = ({ funcionalidade }: Permissao) => !funcionaliadesFixasTabbar.includes(String(funcionalidade));

const filterFuncionalidadesSemAcesso = (permissoes: Lista<Permissao>) =>
  asList(permissoes).filter((permissao) => toSwitch(permissao.acesso) === false && isFree(permissao));

const filterFuncionalidadesOculta = (permissoes: Lista<Permissao>) =>
  asList(permissoes).filter((permissao) => toSwitch(permissao.ocultar) === true && isFree(permissao));

const buscaFuncionalidadeSemAcesso = ({ idFuncionalidade, permissoes }: Pedido) =>
  filterFuncionalidadesSemAcesso(permissoes).find(({ funcionalidade }) => String(funcionalidade) === idFuncionalidade);

const buscaFuncionalidadeOculta = ({ idFuncionalidade, permissoes }: Pedido) =>
  filterFuncionalidadesOculta(permissoes).find(({ funcionalidade }) => String(funcionalidade) === idFuncionalidade);

/** The first group that contains a functionality, and the functionality's entry in that group. */
function verificaFuncionalidadePertenceGrupo({
  funcionalidades,
  idFuncionalidade,
}: Pick<PedidoComLista, 'funcionalidades' | 'idFuncionalidade'>) {
  for (const grupo of asList(funcionalidades)) {
    const funcionalidade = asList(grupo.funcionalidades).find(({ id }) => String(id) === idFuncionalidade);
    if (funcionalidade) return { grupo, funcionalidade };
  }
  return undefined;
}

const findBlock = (pedido: Pedido) => buscaFuncionalidadeOculta(pedido) ?? buscaFuncionalidadeSemAcesso(pedido);

/** Whether the member's permissions allow a functionality. If its group is blocked, so is the functionality. */
export function permiteAcessoFuncionalidade({ idFuncionalidade, permissoes, funcionalidades }: PedidoComLista): {
  permiteAcesso: boolean;
  mensagemBloqueio?: string;
} {
  if (funcionaliadesFixasTabbar.includes(idFuncionalidade)) return { permiteAcesso: true };
  const pertence = verificaFuncionalidadePertenceGrupo({ funcionalidades, idFuncionalidade });
  const bloqueio =
    findBlock({ idFuncionalidade, permissoes }) ??
    (pertence && findBlock({ idFuncionalidade: String(pertence.grupo.id), permissoes }));
  return bloqueio ? { permiteAcesso: false, mensagemBloqueio: bloqueio.mensagemBloqueio } : { permiteAcesso: true };
}

/** Whether a box of the home feed may be shown: only if neither the box nor its functionality is blocked. */
export function verificaAcessoSlot({
  idSlot,
  ...dados
}: { idSlot: string } & Omit<PedidoComLista, 'idFuncionalidade'>): boolean {
  return [idSlot, EnumSlotFuncionalidades[idSlot]].every(
    (id) => id === undefined || permiteAcessoFuncionalidade({ idFuncionalidade: id, ...dados }).permiteAcesso,
  );
}

const functionalityVisibleToVisitor = ({ escondeParaVisitante }: Funcionalidade) => !escondeParaVisitante;

const filterVisitorFuncionalities = (funcionalidades: Lista<Funcionalidade>) =>
  asList(funcionalidades).filter(functionalityVisibleToVisitor);

function filterUserFunctionalities(funcionalidades: Lista<Funcionalidade>, user: Talvez<DadosLogin>) {
  const ocultas = filterFuncionalidadesOculta(user?.usuarioLogado?.permissoes).map(({ funcionalidade }) =>
    String(funcionalidade),
  );
  return asList(funcionalidades).filter(({ id }) => !ocultas.includes(String(id)));
}

/** The entries of a list that this member, or a visitor, may see. */
export function filterFunctionalities(funcionalidades: Lista<Funcionalidade>, user?: Talvez<DadosLogin>) {
  const publicas = asList(funcionalidades).filter(({ funcionalidade_interna }) => !funcionalidade_interna);
  return validateLoggedUser(user) ? filterUserFunctionalities(publicas, user) : filterVisitorFuncionalities(publicas);
}

const loginRequired = ({ loginObrigatorio }: Funcionalidade) => loginObrigatorio;

/** Whether opening this entry sends a visitor to the login first. */
export const loginRedirect = (funcionalidade: Funcionalidade, user: Talvez<DadosLogin>) =>
  Boolean(loginRequired(funcionalidade)) && !validateLoggedUser(user);

/** The operator's access screens, converted to a list of functionalities. */
export const trataFuncionalidadesConfiguracaoAcesso = (configuracaoAcesso: Talvez<ConfiguracaoAcesso>) =>
  Object.entries(configuracaoAcesso ?? {}).map(([nome, entrada]) => ({
    nome,
    id: entrada?.id ?? '',
    ativo: entrada?.ativo,
  }));

export const verificaFuncionalidadesConfigAcessoAtivas = <T extends { ativo?: boolean }>(lista: readonly T[]) =>
  lista.filter(({ ativo }) => ativo === true);
