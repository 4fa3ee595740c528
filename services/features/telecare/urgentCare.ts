/*
 * Holds the texts of the urgent-care queue's screen for two operators and the route by which a
 * member leaves that queue. A cancellation is checked against the member's current entry and the
 * status of its meeting. The professional's `end` then does the work, so that the meeting, the
 * queue and the open screens change together.
 */
import type { Shared } from '../../server/feature.ts';
import { hub } from '../../server/route.ts';
import { statuses } from './meetings.ts';
import type { Professional } from './professional/professional.ts';

export const zelumarUrgentCare = {
  tituloAguardandoFilaEspera: 'Você está na fila',
  tituloProximoFilaEspera: 'Você é o próximo!',
  textoAguardandoFilaEspera: 'Pode sair desta tela: seu lugar fica guardado e o celular toca quando chegar a sua vez.',
  textoProximoFilaEspera: 'Fique com o celular em mãos, num lugar calmo. O profissional já vai chamar.',
  labelBotaoEntrarTelesconsultaFilaEspera: 'Ir para a sala de espera',
  textoBoxProximoCabineAtendimento: 'Aguarde a chamada do profissional.',
  labelBotaoVoltarFilaEspera: 'Voltar ao início',
  textoRodapeFilaEspera: 'Ver detalhes da solicitação',
  tituloRecomendacaoTeleconsulta: 'Enquanto você espera',
  subtituloRecomendacaoTeleconsulta: 'Se piorar, não espere: ligue 192.',
  tituloRecomendacaoTeleconsultaPontualidade: 'Fique por perto',
  descricaoRecomendacaoTeleconsultaPontualidade: 'A fila pode andar depressa. Deixe o som do celular ligado.',
  tituloRecomendacaoTeleconsultaConexao: 'Confira a conexão',
  descricaoRecomendacaoTeleconsultaConexao: 'Prefira uma rede Wi-Fi e deixe a bateria carregada.',
  tituloRecomendacaoTeleconsultaIluminacao: 'Fique de frente para a luz',
  descricaoRecomendacaoTeleconsultaIluminacao: 'Assim o profissional vê bem o seu rosto.',
  tituloRecomendacaoTeleconsultaRuido: 'Procure um lugar calmo',
  descricaoRecomendacaoTeleconsultaRuido: 'Sem barulho, e onde você possa falar à vontade.',
  labelBotaoVoltarListaConsultas: 'Ver minhas consultas',
  labelBotaoCancelarProntoAtendimento: 'Cancelar atendimento',
};

/**
 * The type demands the same keys as the first set. A text not replaced here stays as in that set,
 * such as "Enquanto você espera".
 */
export const brisalvaUrgentCare: typeof zelumarUrgentCare = {
  ...zelumarUrgentCare,
  tituloAguardandoFilaEspera: 'Seu lugar está guardado',
  tituloProximoFilaEspera: 'Agora é você',
  textoAguardandoFilaEspera: 'Descanse um pouco. A gente liga assim que o médico estiver livre.',
  textoProximoFilaEspera: 'Não saia de perto do celular: o médico liga em instantes.',
  labelBotaoEntrarTelesconsultaFilaEspera: 'Esperar na sala',
  textoRodapeFilaEspera: 'Seu pedido',
  labelBotaoVoltarListaConsultas: 'Ver minha agenda',
  labelBotaoCancelarProntoAtendimento: 'Sair da fila',
};

/**
 * An ordinary answer with `cancelado: false`, not a thrown error, so the application can show the
 * reason to the member.
 */
const refusal = (message: string) => ({ data: { cancelado: false, message } });

export const cancellationRoute = ({ meetings, urgentCare }: Shared, professional: Professional) =>
  hub({
    urlBase: 'cancelarConsultaPA',
    sends: true,
    member: true,
    body: { idSenha: 'text' },
    handle: ({ member, payload }) => {
      const entry = urgentCare.of(member);
      // The ticket must be the current one. If someone left with PA001 and came back with PA002, a
      // late cancellation of PA001 does not cost them the new place. Repeating a successful
      // cancellation also ends here.
      if (!entry || entry.idSenha !== payload.idSenha) return refusal('Você não está mais na fila.');
      const { idMeeting } = entry.meeting;
      // The entry can still be in the queue after the meeting has started, because starting
      // changes just the status. This test must therefore come before `end`, which would overwrite
      // that status.
      if (meetings.find(member, idMeeting).status === statuses.inProgress)
        return refusal('O atendimento já começou e não pode mais ser cancelado.');
      // The event is named because `end` would otherwise announce 'finish-pa'. It goes to the
      // queue's room, so other clients of the member that are waiting there hear of it too.
      professional.end(member, idMeeting, statuses.cancelled, 'remove-pa');
      return { data: { cancelado: true, mensagem: 'Você saiu da fila. Se precisar, é só pedir de novo.' } };
    },
  });
