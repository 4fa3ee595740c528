import { findFunctionalityById } from '../../core/functionalities/lookups';
import type { Funcionalidade, Talvez } from '../../core/types';

/** Whether a screen is the first one of a functionality in the tab bar; then there is nothing to go back to. */
export function isinTabbar(
  params: { idFuncionalidade?: string | number | null } | null | undefined,
  tabBar: Talvez<Funcionalidade[]>,
  index: number,
): boolean {
  const id = params?.idFuncionalidade;
  return Boolean(id && findFunctionalityById(tabBar, id)) && index === 0;
}
