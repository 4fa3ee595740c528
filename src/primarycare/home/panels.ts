import { ActivitiesPanel } from '../activities/ActivitiesPanel';
import { ListaAnexos } from '../attachments/ListaAnexos';
import { LinhasCuidado } from '../careLines/LinhasCuidado';
import type { TextoAPS } from '../configKeys';
import { Cursos } from '../courses/Cursos';
import { Graficos } from '../evolution/Graficos';
import { enumAbaListaAtividades as aba, type Panel } from './panel';

export const tabs: { id: number; texto: TextoAPS; Panel: Panel }[] = [
  { id: aba.ATIVIDADES, texto: 'tituloTabAtividades', Panel: ActivitiesPanel },
  { id: aba.EVOLUCAO, texto: 'tituloTabEvolucao', Panel: Graficos },
  { id: aba.CURSOS, texto: 'tituloTabCursos', Panel: Cursos },
  { id: aba.LINHAS_CUIDADO, texto: 'tituloTabLinhaCuidado', Panel: LinhasCuidado },
  { id: aba.ANEXOS, texto: 'tituloTabAnexos', Panel: ListaAnexos },
];
