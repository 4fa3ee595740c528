import type { Member } from '../../data/members.ts';

/** So many others are always ahead of a new entry. */
const AHEAD = 3;

/** What the queue's screen offers. It depends on where the member joined the queue. */
const origins = {
  urgentCare: { permiteAcessoSalaEspera: true, permiteAcessoDetalhe: true, origem: 2 },
  booth: { permiteAcessoSalaEspera: false, permiteAcessoDetalhe: true, origem: 4 },
};

interface UrgentRequest {
  paciente: { chaveUnica?: string; numeroContrato?: string; nome?: string; telefone?: unknown };
  especialidade?: { id: number; descricao: string };
  questionario?: Record<string, unknown>;
}

export interface UrgentEntry extends UrgentRequest {
  meeting: { idMeeting: string; configuracao: typeof origins.urgentCare };
  posicaoFila: number;
  idSenha: string;
  numeroProtocolo: string;
}

const keyOf = ({ payload }: Member) => payload.usuarioLogado.login;

/** Who waits for urgent care: one entry for each member. */
export function urgentStore() {
  const entries = new Map<string, UrgentEntry>();
  const everIssued = new Map<string, { login: string; entry: UrgentEntry }>();
  let issued = 0;
  const waiting = () => AHEAD + entries.size;

  function newPlace() {
    const number = String(++issued).padStart(3, '0');
    return {
      meeting: { idMeeting: `meeting-pa-${number}` },
      posicaoFila: waiting() + 1,
      idSenha: `PA${number}`,
      numeroProtocolo: `20539${number}`,
    };
  }

  return {
    of: (member: Member) => entries.get(keyOf(member)),
    /** How many a new entry would have ahead. */
    waiting,
    all: () => [...entries.values()],
    /** Includes entries that are over, because the application still requests their summary. */
    historyOf: (member: Member) =>
      [...everIssued.values()].filter(({ login }) => login === keyOf(member)).map(({ entry }) => entry),
    /** A member who asks again, as after a lost answer, keeps their place and ticket. */
    enter(member: Member, request: UrgentRequest, origin: keyof typeof origins = 'urgentCare'): UrgentEntry {
      const place = entries.get(keyOf(member)) ?? newPlace();
      const { idMeeting } = place.meeting;
      const entry = { ...place, ...request, meeting: { idMeeting, configuracao: origins[origin] } };
      entries.set(keyOf(member), entry);
      everIssued.set(idMeeting, { login: keyOf(member), entry });
      return entry;
    },
    leave: (member: Member) => entries.delete(keyOf(member)),
    reset() {
      entries.clear();
      everIssued.clear();
    },
  };
}

export type UrgentStore = ReturnType<typeof urgentStore>;
