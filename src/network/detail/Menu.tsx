import { useStackNavigation } from '../../core/navigation/routes';
import { MenuVertical } from '../../ui/lists';
import { useConfigRede } from '../config';
import type { PrestadorDetalhe } from '../provider/types';
import type { RedeRoutes } from '../routes';

const entries = [
  ['visualizarHorarioAtendimento', 'labelBotaoHorarioAtendimento', 'DetalhePrestadorHorariosAtendimento'],
  ['visualizarEquipeMedica', 'labelBotaoEquipeMedica', 'DetalhePrestadorCorpoClinico'],
  ['visualizarPlanosAtendidos', 'labelBotaoPlanosAtendidos', 'DetalhePrestadorPlanos'],
  ['visualizarEspecialidades', 'labelBotaoEspecialidades', 'DetalhePrestadorEspecialidades'],
  ['visualizarMaisDetalhes', 'labelBotaoMaisDetalhes', 'DetalhePrestadorMaisInformacoes'],
] as const;

export function Menu({ detalhe }: { detalhe: PrestadorDetalhe }) {
  const navigation = useStackNavigation<RedeRoutes>();
  const { parametrosFuncionalidade, textosFuncionalidade } = useConfigRede();
  const items = entries
    .filter(([parameter]) => parametrosFuncionalidade?.[parameter])
    .map(([, text, screen]) => ({
      label: textosFuncionalidade?.[text],
      action: () => navigation.navigate(screen, detalhe),
    }));
  return items.length > 0 ? <MenuVertical items={items} /> : null;
}
