import type { Talvez } from '../../core/types';
import type { OpcaoSolicitacao } from '../../ui/lists';
import { type SecaoConsultas, sectionTitles, upcomingOf } from '../sections';
import type { ConfiguracoesAgenda } from '../types';

export function getHeaderOptions(
  sections: readonly SecaoConsultas[],
  configuracoesAgenda: Talvez<ConfiguracoesAgenda>,
  offersBooking: boolean,
): OpcaoSolicitacao[] {
  const booking = {
    icone: 'Dash_add',
    label: 'Nova consulta',
    screen: 'SelecaoTipoConsulta',
    payload: { configuracoesAgenda },
  };
  const upcoming = { lista: upcomingOf(sections), titulo: sectionTitles.proximas };
  const earlier = { lista: sections.find(({ title }) => title === sectionTitles.anteriores)?.data ?? [] };
  return [
    ...(offersBooking ? [booking] : []),
    { icone: 'Dash_consulta', label: 'Próximas', screen: 'HistoricoConsultas', payload: upcoming },
    { icone: 'Dash_historico', label: 'Histórico', screen: 'HistoricoConsultas', payload: earlier },
  ];
}
