import { getConfigMeusProtocolos } from '../config/access';
import { getDashboard, getTabBar } from '../config/selectors';
import { getUser, hasValidUser } from '../member/slice';
import { store } from '../store';
import type { Funcionalidade } from '../types';
import { filterFunctionalities } from './access';
import { EnumFuncionalidade } from './ids';
import { findFunctionalityById } from './lookups';

/**
 * The operator's name for a functionality. Undefined for a visitor, and if this member doesn't see the functionality.
 */
export function findShownName(id: string): string | undefined {
  const state = store.getState();
  if (!hasValidUser(state)) return undefined;
  const onlyShown = (entries: Funcionalidade[]) => filterFunctionalities(entries, getUser(state));
  const entry = findFunctionalityById(onlyShown([...getDashboard(state), ...getTabBar(state)]), id);
  // The functionalities in a group have permissions of their own.
  if (entry && onlyShown([entry]).length > 0) return entry.nome;
  const isInProfile = id === EnumFuncionalidade.MeusProtocolos && getConfigMeusProtocolos(state)?.ativo;
  return isInProfile ? 'Meus protocolos' : undefined;
}
