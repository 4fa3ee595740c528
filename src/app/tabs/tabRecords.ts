import { filterFunctionalities, loginRedirect } from '../../core/functionalities/access';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { findNavigationData, isGroup } from '../../core/functionalities/lookups';
import { funcionalidadesNavegacao } from '../../core/functionalities/table';
import { nameOfGroupTab } from '../../core/functionalities/telasGenericas';
import type { DadosLogin } from '../../core/member/types';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import type { Funcionalidade } from '../../core/types';
import { LoginTab } from './LoginTab';

const tabTable = [
  ...funcionalidadesNavegacao,
  {
    id: EnumFuncionalidade.Servicos,
    name: 'Servicos',
    component: lazyScreen('ServicoStackScreen'),
    headerShow: false,
  },
];

/** Without any name, the navigation library would show the route's. */
const readName = ({ nome, label }: Funcionalidade) =>
  [nome, label].find((name) => name && typeof name === 'string') ?? '';

/** The screen of a tab: the login if a visitor needs one, otherwise the stack of the functionality or of the group. */
function getConfigNavigationTabbar({
  funcionalidade,
  usuario,
}: {
  funcionalidade: Funcionalidade;
  usuario: DadosLogin;
}) {
  const { id } = funcionalidade;
  if (loginRedirect(funcionalidade, usuario))
    return { name: `${readName(funcionalidade) || id}LoginObrigatorio`, component: LoginTab };
  if (isGroup(funcionalidade)) return { name: nameOfGroupTab(id), component: lazyScreen('GrupoStackScreen') };
  return findNavigationData(tabTable, id);
}

export interface TabRecord {
  key: string;
  id: string;
  name: string;
  component: ReturnType<typeof lazyScreen>;
  tabName: string;
  initialParams: { idFuncionalidade: string; icone?: string };
  /** The services or a group, whose stack contains the routes of other functionalities. */
  hasCards: boolean;
}

/** The tabs that this member or visitor may see. Leaves out functionalities without a screen, and repeated ones. */
export function getTabRecords(tabBar: Funcionalidade[] | undefined, usuario: DadosLogin): TabRecord[] {
  const records = new Map<string, TabRecord>();
  for (const entry of filterFunctionalities(tabBar, usuario)) {
    const { name, component } = getConfigNavigationTabbar({ funcionalidade: entry, usuario });
    if (!name || !component || records.has(name)) continue;
    records.set(name, {
      key: entry.key ?? entry.id,
      id: entry.id,
      name,
      component,
      tabName: readName(entry),
      initialParams: { idFuncionalidade: entry.id, icone: entry.icone },
      hasCards: entry.id === EnumFuncionalidade.Servicos || isGroup(entry),
    });
  }
  return [...records.values()];
}
