import type { Talvez } from '../../core/types';
import type { OpcaoSolicitacao } from '../../ui/lists';
import { type SecaoConsultas, sectionTitles, upcomingOf } from '../sections';
import type { ConfiguracoesAgenda, ParametrosConsultas } from '../types';

function offersBooking(parametros: ParametrosConsultas = {}, member: Talvez<ConfiguracoesAgenda>): boolean {
  const { ativaAgendamentoConsultaPresencial, ativaAgendamentoTeleconsulta, ativaFaleComMedico } = parametros;
  const allowed = [
    member?.permiteProntoAtendimento,
    member?.permiteAgendarTeleconsulta,
    member?.permiteAgendarPresencial,
  ];
  return (
    [ativaAgendamentoConsultaPresencial, ativaAgendamentoTeleconsulta, ativaFaleComMedico].includes(true) &&
    allowed.some((flag) => flag !== false)
  );
}

export function getHeaderOptions(
  sections: readonly SecaoConsultas[],
  configuracoesAgenda: Talvez<ConfiguracoesAgenda>,
  parametros?: ParametrosConsultas,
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
    ...(offersBooking(parametros, configuracoesAgenda) ? [booking] : []),
    { icone: 'Dash_consulta', label: 'Próximas', screen: 'HistoricoConsultas', payload: upcoming },
    { icone: 'Dash_historico', label: 'Histórico', screen: 'HistoricoConsultas', payload: earlier },
  ];
}
