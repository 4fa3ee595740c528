import { useSelector } from '../../core/store';
import { getTextos } from '../config';
import { ColouredScreen, HeaderBlock } from '../HeaderBlock';
import { PanelList } from '../home/PanelList';
import type { APSScreenProps } from '../routes';
import { ActivitiesPanel } from './ActivitiesPanel';
import { useAtividades } from './useAtividades';

/** The activities of one group of a programme. */
export function ListaAtividadesPrograma({ route }: APSScreenProps<'ListaAtividadesProgramas'>) {
  const { idPrograma, idGrupo, nomePrograma } = route.params;
  const textos = useSelector(getTextos);
  const atividades = useAtividades(idPrograma, idGrupo);
  return (
    <ColouredScreen request={atividades}>
      <HeaderBlock caption={textos.tituloTelaListaAtividadesPrograma} heading={nomePrograma} />
      <PanelList>
        <ActivitiesPanel atividades={atividades} />
      </PanelList>
    </ColouredScreen>
  );
}
