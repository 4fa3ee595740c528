import type { Services } from '../../services/index.ts';

/**
 * Moves functionalities or groups of the first sample operator into its tab bar. For the start of a step; a running
 * application learns of it at its next return.
 */
export function moveToTabBar({ operators: [operator] }: Services, ...ids: string[]) {
  const all = operator.dashBoard.flatMap((entry) => [entry, ...(entry.funcionalidades ?? [])]);
  const isLeft = ({ id }: { id: string }) => !ids.includes(id);
  operator.tabBar = [...operator.tabBar, ...all.filter((entry) => !isLeft(entry))];
  operator.dashBoard = operator.dashBoard
    .filter(isLeft)
    .map((entry) => ({ ...entry, funcionalidades: entry.funcionalidades?.filter(isLeft) }));
}

/** Changes parameters of one of the operator's functionalities. */
export function changeSettings({ operators: [operator] }: Services, id: string, changed: object) {
  const { rotas, parametros } = operator.funcionalidades[id];
  operator.funcionalidades[id] = { rotas, parametros: { ...parametros, ...changed } };
}
