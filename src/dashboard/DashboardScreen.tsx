import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { type ComponentRef, useCallback, useRef } from 'react';
import { ScrollView } from 'react-native';
import { DinamicHeader } from '../components';
import { getTabServicos, updateConfig } from '../core/config';
import { useDispatch, useSelector } from '../core/store';
import { Screen } from '../ui/layout';
import { Banners } from './Banners';
import { ListaFuncionalidades } from './ListaFuncionalidades';
import { TermsOfUse } from './TermsOfUse';

/** The services tab: the operator's banners and everything that it offers. */
export function DashboardScreen() {
  const dispatch = useDispatch();
  const title = useSelector(getTabServicos)?.nome;
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  useScrollToTop(scroll);

  useFocusEffect(useCallback(() => void dispatch(updateConfig()), [dispatch]));

  return (
    <Screen>
      <DinamicHeader title={title} back={false} />
      <ScrollView ref={scroll}>
        <Banners />
        <ListaFuncionalidades />
      </ScrollView>
      <TermsOfUse />
    </Screen>
  );
}
