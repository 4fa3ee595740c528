import type { Agenda, IdAgenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, type Member } from '../../data/members.ts';
import { Refusal } from '../../server/route.ts';
import { type Entry, samples } from './data.ts';

/** After this long the samples get new dates, so that there always is a live teleconsultation. */
const SAMPLES_LAST_MS = 15 * 60_000;

const sees = ({ payload }: Member, { login, agenda }: Entry) =>
  login === payload.usuarioLogado.login ||
  beneficiariosOf(payload).some(({ chaveUnica }) => chaveUnica === agenda.paciente?.chaveUnica);

/** Every appointment of both operators: the samples, what was booked, and what has changed since. */
export function appointmentStore() {
  let dated = { at: 0, entries: [] as Entry[] };
  let booked: Entry[] = [];
  const changes = new Map<string, Partial<Agenda>>();
  const unlisted: ((member: Member) => Agenda[])[] = [];

  function of(member: Member): Agenda[] {
    if (Date.now() - dated.at > SAMPLES_LAST_MS) dated = { at: Date.now(), entries: samples() };
    return [...dated.entries, ...booked]
      .filter((entry) => sees(member, entry))
      .map(({ agenda }) => ({ ...agenda, ...changes.get(String(agenda.idAgenda)) }));
  }

  const all = (member: Member) => [...of(member), ...unlisted.flatMap((source) => source(member))];

  return {
    of,
    all,
    /** Further sources of appointments, which are found by their id but are in no list. */
    unlisted,
    find(member: Member, idAgenda: IdAgenda): Agenda {
      const found = all(member).find((agenda) => String(agenda.idAgenda) === String(idAgenda));
      if (!found) throw new Refusal(404, 'Não encontramos esta consulta.');
      return found;
    },
    add(member: Member, agenda: Agenda) {
      booked.push({ login: member.payload.usuarioLogado.login, agenda });
    },
    change(idAgenda: IdAgenda, fields: Partial<Agenda>) {
      changes.set(String(idAgenda), { ...changes.get(String(idAgenda)), ...fields });
    },
    reset() {
      dated = { at: 0, entries: [] };
      booked = [];
      changes.clear();
    },
  };
}

export type AppointmentStore = ReturnType<typeof appointmentStore>;
