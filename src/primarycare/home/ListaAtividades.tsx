import { useState } from 'react';
import { Tab } from '../../components';
import { useSelector } from '../../core/store';
import { ActivitiesPanel } from '../activities/ActivitiesPanel';
import { useAtividades } from '../activities/useAtividades';
import { ListaAnexos } from '../attachments/ListaAnexos';
import { getTextos } from '../config';
import type { TextoAPS } from '../configKeys';
import { Cursos } from '../courses/Cursos';
import { Graficos } from '../evolution/Graficos';
import { ColouredScreen } from '../HeaderBlock';
import type { Programa } from '../types';
import type { Loader } from '../useLoader';
import { usePrograma } from '../usePrograma';
import { LinhasCuidado } from './LinhasCuidado';
import { PanelList } from './PanelList';
import { enumAbaListaAtividades as aba, type Panel, type PanelProps } from './panel';
import { HOME_TITLE, Summary } from './Summary';

const tabs: { id: number; texto: TextoAPS; Panel: Panel }[] = [
  { id: aba.ATIVIDADES, texto: 'tituloTabAtividades', Panel: ActivitiesPanel },
  { id: aba.EVOLUCAO, texto: 'tituloTabEvolucao', Panel: Graficos },
  { id: aba.CURSOS, texto: 'tituloTabCursos', Panel: Cursos },
  { id: aba.LINHAS_CUIDADO, texto: 'tituloTabLinhaCuidado', Panel: LinhasCuidado },
  { id: aba.ANEXOS, texto: 'tituloTabAnexos', Panel: ListaAnexos },
];

/** The programme's home. */
export function ListaAtividades() {
  const programas = usePrograma();
  const atividades = useAtividades();
  const { error, fetchData } = programas.error ? programas : atividades;
  const loading = programas.loading || atividades.loading;
  const isRenewing = programas.isRenewing || atividades.isRenewing;
  return (
    <ColouredScreen title={HOME_TITLE} request={{ loading, error, isRenewing, fetchData }}>
      <Page programas={programas} atividades={atividades} />
    </ColouredScreen>
  );
}

function Page({ programas, atividades }: { programas: Loader<Programa[]> } & Pick<PanelProps, 'atividades'>) {
  const textos = useSelector(getTextos);
  const [active, setActive] = useState<number>(aba.ATIVIDADES);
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
    <PanelList header={header} onPull={programas.refresh}>
      {Panel && <Panel programas={programas.data} atividades={atividades} />}
    </PanelList>
  );
}
