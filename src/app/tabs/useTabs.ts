import { useState } from 'react';
import { getNewTabBar } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { isEqual } from '../../core/helpers/keepEqual';
import { getUser } from '../../core/member/slice';
import { store, useSelector } from '../../core/store';
import type { Funcionalidade } from '../../core/types';
import { getTabRecords, type TabRecord } from './tabRecords';

const findIn = (entries: Funcionalidade[], id: string) => entries.find((entry) => entry.id === id);

/**
 * The tabs, and the operator's entries for them. They are chosen when they are first drawn, and again only after a login or
 * a logout. Until then a new tab has a card among the services. Only if there are no services, it is added at once.
 */
export function useTabs() {
  const latest = useSelector(getNewTabBar);
  const choose = (entries: Funcionalidade[]) => getTabRecords(entries, getUser(store.getState()));
  const [shown, setShown] = useState(() => ({ tabBar: latest, tabs: choose(latest) }));
  const { tabBar, tabs } = shown;

  const added = findIn(tabBar, EnumFuncionalidade.Servicos) ? [] : latest.filter(({ id }) => !findIn(tabBar, id));
  // What is in a group follows the latest configuration, as the cards of the services do.
  const renewed = [...tabBar.map((entry) => findIn(latest, entry.id) ?? entry), ...added];
  if (isEqual(renewed, tabBar)) return shown;
  // To a visitor all tabs of one name are the same login.
  const isNew = ({ name }: TabRecord) => !tabs.some((tab) => tab.name === name);
  const next = { tabBar: renewed, tabs: [...tabs, ...choose(added).filter(isNew)] };
  setShown(next);
  return next;
}
