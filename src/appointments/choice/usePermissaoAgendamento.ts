import type { Talvez } from '../../core/types';
import type { ConfiguracoesAgenda, ParametrosConsultas } from '../types';

interface Given {
  configFuncionalidade?: { parametros?: ParametrosConsultas };
  configAgenda?: Talvez<ConfiguracoesAgenda>;
}

/** The kinds of booking that the operator offers and this member may use. */
export function usePermissaoAgendamento({ configFuncionalidade, configAgenda }: Given) {
  const { ativaAgendamentoConsultaPresencial, ativaAgendamentoTeleconsulta, ativaFaleComMedico } =
    configFuncionalidade?.parametros ?? {};
  const presencial = configAgenda?.permiteAgendarPresencial !== false && ativaAgendamentoConsultaPresencial;
  const teleconsulta = configAgenda?.permiteAgendarTeleconsulta !== false && ativaAgendamentoTeleconsulta;
  // A missing parameter hides only its own button. The box is hidden only if both are explicitly false.
  const bothRefused = presencial === false && teleconsulta === false;
  const urgente = configAgenda?.permiteProntoAtendimento !== false && ativaFaleComMedico;
  return {
    permiteAgendamentoPresencial: Boolean(presencial),
    permiteAgendamentoTeleconsulta: Boolean(teleconsulta),
    permiteProntoAtendimento: Boolean(urgente),
    /** Whether there is any kind of booking to choose. */
    permiteAlgum: Boolean(presencial || teleconsulta || urgente),
    showBoxAgendamento: !bothRefused && Boolean(ativaAgendamentoConsultaPresencial || ativaAgendamentoTeleconsulta),
  };
}
