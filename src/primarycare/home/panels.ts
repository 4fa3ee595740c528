import { ActivitiesPanel } from '../activities/ActivitiesPanel';
import type { TextoAPS } from '../configKeys';
import { enumAbaListaAtividades as aba, type Panel } from './panel';

export const tabs: { id: number; texto: TextoAPS; Panel?: Panel }[] = [
  { id: aba.ATIVIDADES, texto: 'tituloTabAtividades', Panel: ActivitiesPanel },
  { id: aba.EVOLUCAO, texto: 'tituloTabEvolucao' },
  { id: aba.CURSOS, texto: 'tituloTabCursos' },
  { id: aba.LINHAS_CUIDADO, texto: 'tituloTabLinhaCuidado' },
  { id: aba.ANEXOS, texto: 'tituloTabAnexos' },
];
