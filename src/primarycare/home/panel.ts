import { type ComponentType, createContext, type ReactElement, useContext, useLayoutEffect } from 'react';
import type { SecaoAtividades } from '../activities/sections';
import type { Programa } from '../types';
import type { Loader } from '../useLoader';

export const enumAbaListaAtividades = { ATIVIDADES: 1, EVOLUCAO: 2, CURSOS: 3, LINHAS_CUIDADO: 4, ANEXOS: 5 } as const;

/** What the home has loaded itself. */
export interface PanelProps {
  programas: Programa[];
  atividades: Loader<SecaoAtividades[]>;
}

/**
 * The content of a tab; it exists while its tab is the current one. The home is one list, so a panel draws nothing but
 * its modals, and hands its rows over with `usePanel`.
 */
export type Panel = ComponentType<PanelProps>;

export interface PanelContent {
  /** Each with a `key` and its own margins. A skeleton, an empty view or an error view is one row. */
  rows: ReactElement[];
  /** What a pull reloads beside the programmes. The indicator waits for it. */
  refresh?: () => unknown;
}

export const ShowPanel = createContext<(content: PanelContent) => void>(() => {});

export function usePanel(content: PanelContent) {
  const show = useContext(ShowPanel);
  useLayoutEffect(() => show(content));
}
