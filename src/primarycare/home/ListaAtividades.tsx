import { useState } from 'react';
import { Tab } from '../../components';
import { useSelector } from '../../core/store';
import { useAtividades } from '../activities/useAtividades';
import { getTextos } from '../config';
import { ColouredScreen } from '../HeaderBlock';
import type { Programa } from '../types';
import type { Loader } from '../useLoader';
import { usePrograma } from '../usePrograma';
import { PanelList } from './PanelList';
import { enumAbaListaAtividades, type PanelProps } from './panel';
import { tabs } from './panels';
import { HOME_TITLE, Summary } from './Summary';

/** The programme's home. */
export function ListaAtividades() {
  const programas = usePrograma();
  const atividades = useAtividades();
  const { error, fetchData } = programas.error ? programas : atividades;
  return (
    <ColouredScreen title={HOME_TITLE} request={{ loading: programas.loading || atividades.loading, error, fetchData }}>
      <Page programas={programas} atividades={atividades} />
    </ColouredScreen>
  );
}

function Page({ programas, atividades }: { programas: Loader<Programa[]> } & Pick<PanelProps, 'atividades'>) {
  const textos = useSelector(getTextos);
  const [active, setActive] = useState<number>(enumAbaListaAtividades.ATIVIDADES);
  const Panel = tabs.find(({ id }) => id === active)?.Panel;
  const header = (
    <>
      <Summary programas={programas.data} />
      <Tab
        tabs={tabs.map(({ id, texto }) => ({ id, name: textos[texto] ?? '' }))}
        active={active}
        onTabChange={setActive}
      />
    </>
  );
  return (
    <PanelList
      header={header}
      onPull={() => programas.refetch(false)}
      refreshing={programas.loadingRefresh || atividades.loadingRefresh}
    >
      {Panel && <Panel programas={programas.data} atividades={atividades} />}
    </PanelList>
  );
}
