import type { Member } from '../../../data/members.ts';

/** So many others are always ahead of a new entry. */
const AHEAD = 3;
const URGENT_CARE = 2;

interface UrgentRequest {
  paciente: { chaveUnica?: string; numeroContrato?: string; nome?: string; telefone?: unknown };
  especialidade?: { id: number; descricao: string };
  questionario: Record<string, unknown>;
}

export interface UrgentEntry extends UrgentRequest {
  meeting: {
    idMeeting: string;
    configuracao: { permiteAcessoSalaEspera: boolean; permiteAcessoDetalhe: boolean; origem: number };
  };
  posicaoFila: number;
  idSenha: string;
  numeroProtocolo: string;
}

const keyOf = ({ payload }: Member) => payload.usuarioLogado.login;

/** Who waits for urgent care: one entry for each member. */
export function urgentStore() {
  const entries = new Map<string, UrgentEntry>();
  let issued = 0;

  return {
    of: (member: Member) => entries.get(keyOf(member)),
    all: () => [...entries.values()],
    /** Who asks again, as after a lost answer, keeps their place and ticket. */
    enter(member: Member, request: UrgentRequest): UrgentEntry {
      const number = String(++issued).padStart(3, '0');
      const place = entries.get(keyOf(member)) ?? {
        meeting: {
          idMeeting: `meeting-pa-${number}`,
          configuracao: { permiteAcessoSalaEspera: true, permiteAcessoDetalhe: false, origem: URGENT_CARE },
        },
        posicaoFila: AHEAD + entries.size + 1,
        idSenha: `PA${number}`,
        numeroProtocolo: `20539${number}`,
      };
      const entry = { ...place, ...request };
      entries.set(keyOf(member), entry);
      return entry;
    },
    leave: (member: Member) => entries.delete(keyOf(member)),
    reset: () => entries.clear(),
  };
}

export type UrgentStore = ReturnType<typeof urgentStore>;
