import assert from 'node:assert/strict';
import { type Member, members } from '../../services/data/members.ts';
import type { Operator } from '../../services/data/operator.ts';
import { startServices } from '../../services/index.ts';
import { type Manner, withoutTexts } from '../../services/server/manners.ts';
import type { Funcionalidade } from '../../src/core/types.ts';

/** Something that the tour presses: a tab, a card or a line of a menu. */
export interface Stop {
  /** The functionality's id. A page that only leads to other stops has none. */
  id?: string;
  name: string;
  /** The stops on the page that it opens. */
  stops: Stop[];
  /** A page of the operator's with its own header. The tour leaves it by the tab bar. */
  isBare?: boolean;
  /** Opens in the phone's browser, while the application itself goes back. */
  isOutside?: boolean;
}

const CHAT = '46';
const SERVICES = '47777';
const PROFILE = '47888';

const stop = (name: string, id?: string, stops: Stop[] = []): Stop => ({ id, name, stops });

function cardsOf(operator: Operator, entries: Funcionalidade[] = []): Stop[] {
  return entries
    .filter(({ funcionalidade_interna }) => !funcionalidade_interna)
    .map(({ id, nome = id, funcionalidades }) => {
      const { exibeHeader, exibeBotaoVoltar, fluxo, AberturaWebviewMobile } =
        operator.funcionalidades[id]?.parametros ?? {};
      const isBare = id === CHAT || Boolean(fluxo) || exibeHeader === false || exibeBotaoVoltar === false;
      return { ...stop(nome, id, cardsOf(operator, funcionalidades)), isBare, isOutside: AberturaWebviewMobile === 2 };
    });
}

function profileOf({ configuracaoAcesso, funcionalidades }: Operator): Stop[] {
  const { meusProtocolos, PINSS, trocarSenha } = configuracaoAcesso;
  const plan = PINSS?.parametros?.textos?.nome || 'Informações do plano (PIN-SS)';
  const textos = funcionalidades[PROFILE]?.parametros?.textos;
  const security = textos?.tituloTelaCentralSeguranca || 'Central de segurança';
  return [
    ...(meusProtocolos?.ativo ? [stop('Meus Protocolos', meusProtocolos.id)] : []),
    ...(PINSS?.ativo ? [stop(plan, PINSS.id)] : []),
    ...(trocarSenha?.ativo ? [stop(security, undefined, [stop('Alterar senha', trocarSenha.id)])] : []),
    stop('Sobre o app'),
    stop('Termos de uso'),
  ];
}

/** Everything that an operator offers, from its tabs down. */
function tabsOf(operator: Operator): Stop[] {
  const contents: Record<string, Stop[] | undefined> = {
    [SERVICES]: cardsOf(operator, operator.dashBoard),
    [PROFILE]: profileOf(operator),
  };
  return cardsOf(operator, operator.tabBar).map((tab) => stop(tab.name, tab.id, contents[tab.id ?? ''] ?? tab.stops));
}

const canStay = ({ senha, situacao, callsServed }: Member) => senha && !situacao && !callsServed;

const mayOpen = ({ payload }: Member, id?: string) =>
  !payload.usuarioLogado.permissoes?.some(
    ({ funcionalidade, acesso, ocultar }) => funcionalidade === id && (ocultar || acesso === false),
  );

/**
 * Keeps the last stops for which `isWanted` is true, and the stops that lead to them. `isWanted` gets the whole way.
 */
function only(stops: Stop[], isWanted: (way: Stop[]) => boolean, before: Stop[] = []): Stop[] {
  return stops.flatMap((stop) => {
    const way = [...before, stop];
    const inner = only(stop.stops, isWanted, way);
    return (stop.stops.length > 0 ? inner.length > 0 : isWanted(way)) ? [{ ...stop, stops: inner }] : [];
  });
}

/** Shares the stops out: the operator's first member opens all that they may, each further one what is left. */
function toursOf(operator: Operator) {
  let left = tabsOf(operator);
  const tours = members
    .filter((member) => member.operator === operator.key && canStay(member))
    .map((member) => {
      const isOpen = (way: Stop[]) => way.every(({ id }) => mayOpen(member, id));
      const tabs = only(left, isOpen);
      left = only(left, (way) => !isOpen(way));
      return { login: member.payload.usuarioLogado.login, tabs };
    });
  assert.deepEqual(left, [], `No sample member of ${operator.key} may open these.`);
  return tours.filter(({ tabs }) => tabs.length > 0);
}

// The features add to the operators' data only when the services start.
const { operators, close } = await startServices();
await close();

/** The tours, also where operators have left out their texts. */
export const toursWith = (gaps: Manner['gaps']) =>
  operators.flatMap((operator) => toursOf(withoutTexts(operator, gaps)));

export const tours = toursWith('filled');
