import { type ComponentType, createContext, type ReactElement, useContext, useLayoutEffect } from 'react';
import type { AtividadeResumo, Programa } from '../types';
import type { Loader } from '../useLoader';

export const enumAbaListaAtividades = { ATIVIDADES: 1, EVOLUCAO: 2, CURSOS: 3, LINHAS_CUIDADO: 4, ANEXOS: 5 } as const;

/** The data that the home loads for its panels. */
export interface PanelProps {
  programas: Programa[];
  atividades: Loader<AtividadeResumo[]>;
}

/**
 * The content of a tab, mounted only while that tab is selected. The home is a single list, so a panel renders nothing
 * itself: it passes its rows to that list with `usePanel`.
 */
export type Panel = ComponentType<PanelProps>;

export interface PanelContent {
  /** Each with a `key` and its own margins. A skeleton, an empty view or an error view is one row. */
  rows: ReactElement[];
  /** Called when the member pulls the list down, beside the reload of the programmes. The indicator waits for it. */
  refresh?: () => unknown;
}

export const ShowPanel = createContext<(content: PanelContent) => void>(() => {});

export function usePanel(content: PanelContent) {
  const show = useContext(ShowPanel);
  useLayoutEffect(() => show(content));
}
