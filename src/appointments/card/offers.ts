import type { Talvez } from '../../core/types';
import {
  countPendencias,
  hasStarted,
  isLive,
  isResponsavel,
  isStatusEncerrado,
  showBoxTeleconsultaEfetuada,
  showButtonCancelar,
  showButtonConfirmarConsulta,
  showButtonEntrarSalaEspera,
} from '../rules';
import { type Agenda, isDoTipo, type Minutos, type ParametrosConsultas } from '../types';

/**
 * The settings of a card, for screens that may not have loaded the functionality's configuration. 0 counts as missing.
 */
export interface CardSettings
  extends Pick<
    ParametrosConsultas,
    | 'tempoToleranciaConfirmarPresencaMinutos'
    | 'tempoPermitirConfirmarPresencaMinutos'
    | 'tempoPermitirExibicaoBotaoTeleconsulta'
    | 'exibeSalaEsperaApenasResponsavel'
  > {
  /** The length of a teleconsultation. */
  tempoExibicaoBotaoTeleconsulta?: Minutos;
}

interface Surroundings {
  parametros?: ParametrosConsultas;
  utilizaTelecare?: boolean;
  chaveUnica: Talvez<string>;
}

/** What the card of an appointment shows at this moment. */
export function getOffers(agenda: Agenda & CardSettings, { parametros, utilizaTelecare, chaveUnica }: Surroundings) {
  const { status, exibeSalaEsperaApenasResponsavel: apenasResponsavel = true } = agenda;
  const minutes = (name: keyof CardSettings & keyof ParametrosConsultas & `tempo${string}`) =>
    agenda[name] || parametros?.[name];
  const length = agenda.tempoExibicaoBotaoTeleconsulta || parametros?.tempoExibicaoEntrarTeleconsulta;
  const given = {
    agenda,
    chaveUnicaUsuarioLogado: chaveUnica,
    exibeSalaEsperaApenasResponsavel: apenasResponsavel || parametros?.exibeSalaEsperaApenasResponsavel,
    tempoToleranciaConfirmarPresencaMinutos: minutes('tempoToleranciaConfirmarPresencaMinutos'),
    tempoPermitirConfirmarPresencaMinutos: minutes('tempoPermitirConfirmarPresencaMinutos'),
    tempoPermitirExibicaoBotaoTeleconsulta: minutes('tempoPermitirExibicaoBotaoTeleconsulta'),
  };

  const open = !isStatusEncerrado(status);
  const openTeleconsulta = open && isDoTipo(agenda, 'Teleconsulta');
  const live = isLive(agenda, length);
  const started = hasStarted(agenda.dataHora);
  const confirm = showButtonConfirmarConsulta(given);
  return {
    countdown: open && !started && !live,
    now: openTeleconsulta && live,
    confirm,
    cancel: confirm && showButtonCancelar(agenda.configuracoes, status),
    pendencias: started ? 0 : countPendencias(agenda),
    waitingRoom:
      utilizaTelecare === true &&
      openTeleconsulta &&
      Boolean(agenda.meeting?.idMeeting) &&
      (isResponsavel(agenda, chaveUnica) || apenasResponsavel === false) &&
      !showBoxTeleconsultaEfetuada(agenda, length) &&
      showButtonEntrarSalaEspera(given),
  };
}

export type Offers = ReturnType<typeof getOffers>;
