import type { Agenda } from '../../../src/appointments/types.ts';
import type { AnotacaoOcorrencia } from '../../../src/requests/types.ts';
import type { DocumentShelf } from '../billing/documents.ts';
import type { AnnotationSource } from '../requests/store.ts';
import { occurrences } from './data.ts';
import type { AppointmentStore } from './store.ts';

const DAY = 24 * 60;

/** The requests with annotations. Others have none yet, such as that of a teleconsultation that was just booked. */
const annotated = [occurrences.withFiles, occurrences.earlier].map(String);

function sampleAnnotations(agenda: Agenda, shelf: DocumentShelf, url: string): AnotacaoOcorrencia[] {
  const doctor = agenda.profissional?.descricao;
  const note = (minutesAfterStart: number, tipo: number, atendente: string | undefined, more: AnotacaoOcorrencia) => {
    const time = Date.parse(agenda.dataHora ?? '') + minutesAfterStart * 60_000;
    return { data_registro: time, data_atualizacao: time, tipo, atendente, ...more };
  };
  const pdf = (title: string, ...text: string[]) => ({
    nome: `${title}.pdf`,
    key: `consulta-${agenda.idAgenda}-${title.split(' ')[0].toLowerCase()}.pdf`,
    mimeType: 'application/pdf',
    ...shelf.byAddress(url, {
      title,
      lines: [`Paciente: ${agenda.paciente?.nome}`, '', ...text, '', `${doctor}`, 'Exemplo, sem valor médico.'],
    }),
  });
  const picture = {
    nome: 'Sugestão de refeições.jpg',
    key: `consulta-${agenda.idAgenda}-refeicoes.jpg`,
    mimeType: 'image/jpeg',
    url: 'files/zelumar/posts/alimentacao.jpg',
  };
  return [
    note(-3 * DAY, 1, 'Atendimento automático', { mensagem: 'Teleconsulta agendada pelo aplicativo.' }),
    note(-DAY, 0, 'Enfermeira Dalva Marés de Albuquerque Valdorim', {
      mensagem: 'Relata cansaço e sono irregular há três semanas. Enviamos orientações para antes da consulta.',
      arquivos: [pdf('Preparo para a consulta', 'Anote os horários em que dorme e acorda.'), picture],
    }),
    note(2, 2, doctor, {
      mensagem: 'Seguir a receita por 30 dias e marcar o retorno.',
      arquivos: [pdf('Receita', 'Sonolume 5 mg: um comprimido à noite, por 30 dias.')],
    }),
    note(3, 0, doctor, { arquivos: [pdf('Pedido de exames', 'Hemograma completo', 'Ferritina', 'TSH')] }),
  ];
}

/** A member who sees a teleconsultation also sees the annotations of its request. */
export const appointmentAnnotations =
  (store: AppointmentStore, shelf: DocumentShelf): AnnotationSource =>
  (member, id, url) => {
    const agenda = store.all(member).find(({ meeting }) => String(meeting?.ocorrencia?.idOcorrencia) === id);
    if (!agenda) return undefined;
    return annotated.includes(id) ? sampleAnnotations(agenda, shelf, url) : [];
  };
