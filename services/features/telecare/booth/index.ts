/*
 * Shows a booth with its current wait, puts a member into the urgent care queue from it, and lists
 * the booth codes as pictures for the control page. There is one queue for all booths, held by the
 * shared urgent care, so the number of people is the same everywhere and only the estimated time
 * differs.
 */
import { renderSVG } from 'uqr';
import { beneficiariosOf } from '../../../data/members.ts';
import type { Feature, Shared } from '../../../server/feature.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { booths, findBooth } from './booths.ts';
import { configuration } from './configuration.ts';

const especialidade = { id: 901, descricao: 'Clínica médica' };

/**
 * Three people at 4 minutes give "12" and "minutos"; at 25 minutes they give 75, shown as "1h15".
 * The padding keeps 125 minutes from reading "2h5".
 */
const asWait = (minutes: number) =>
  minutes < 60
    ? { valor: String(minutes), descricao: 'minutos' }
    : { valor: `${Math.floor(minutes / 60)}h${String(minutes % 60).padStart(2, '0')}`, descricao: 'aproximadamente' };

const detailRoute = ({ urgentCare }: Shared) =>
  hub({
    ...forMembers,
    path: '/cabine/detalhes',
    body: { idCabine: 'text' },
    handle: ({ payload }) => {
      const { titulo, subtitulo, descricao, minutesEach } = findBooth(payload.idCabine);
      const waiting = urgentCare.waiting();
      const filaEspera = { titulo: 'Fila de espera', valor: String(waiting), descricao: 'pessoas' };
      const tempoEspera = { titulo: 'Tempo de espera', ...asWait(waiting * minutesEach) };
      return { data: { titulo, subtitulo, descricao, filaEspera, tempoEspera } };
    },
  });

const recordRoute = ({ urgentCare }: Shared) =>
  hub({
    ...forMembers,
    path: '/cabine/entrar',
    sends: true,
    body: {
      idCabine: 'text',
      paciente: { chaveUnica: 'text', numeroContrato: 'text', 'integracao?': 'any' },
      dadosContato: 'record',
    },
    handle: ({ member, payload }) => {
      // Called only for its refusal: an unknown code must stop the request before anyone joins the
      // queue.
      findBooth(payload.idCabine);
      const { chaveUnica, numeroContrato } = payload.paciente;
      const own = beneficiariosOf(member.payload).find((person) => person.chaveUnica === chaveUnica);
      // Being in the family isn't enough, as the patient must be the person logged in. The name
      // then comes from the member's own data, not from the request.
      if (!own || chaveUnica !== member.payload.usuarioLogado.chaveUnica)
        throw new Refusal(400, 'Na cabine, o paciente é quem está usando o aplicativo.');
      const { telefone } = payload.dadosContato;
      const paciente = { chaveUnica, numeroContrato, nome: own.dadosPessoais?.nome, telefone };
      return { data: urgentCare.enter(member, { paciente, especialidade }, 'booth') };
    },
  });

const codes = section({
  name: 'booths',
  title: 'Cabines de atendimento',
  // The SVG has to be encoded because characters such as # would cut a data address short. The
  // border is the quiet margin that QR readers need.
  show: () =>
    booths.map(({ code, titulo }) => ({
      text: `${titulo}: ${code}`,
      picture: `data:image/svg+xml,${encodeURIComponent(renderSVG(code, { border: 4 }))}`,
    })),
});

export const boothFeature = (shared: Shared): Feature => ({
  configuration,
  routes: [detailRoute(shared), recordRoute(shared)],
  control: [codes],
});
