import { useStackNavigation } from '../../../core/navigation/routes';
import { MenuVertical } from '../../../ui/lists';
import type { BoletoRoutes } from '../routes';
import { visualizarBoletoPdf, visualizarComprovante, visualizarResumoCobranca } from '../rules';
import type { ChaveTitulo, DetalheDebito } from '../types';
import { useConfigBoleto } from '../useConfigBoleto';

const entries = [
  { screen: 'ResumoCobranca', label: 'labelDoBotaoResumoCobranca', rule: visualizarResumoCobranca },
  { screen: 'BoletoPdf', label: 'labelDoBotaoBoletoEmPdf', rule: visualizarBoletoPdf },
  { screen: 'ComprovantePagamentoPdf', label: 'labelDoBotaoComprovantePagamento', rule: visualizarComprovante },
] as const;

export function DocumentsMenu({ debito, payload }: { debito: DetalheDebito; payload: ChaveTitulo }) {
  const navigation = useStackNavigation<BoletoRoutes>();
  const parametros = useConfigBoleto().parametrosFuncionalidade ?? {};
  const items = entries
    .filter(({ rule }) => rule(parametros, debito))
    .map(({ screen, label }) => ({ label: parametros[label], action: () => navigation.navigate(screen, payload) }));
  return items.length > 0 ? <MenuVertical items={items} /> : null;
}
