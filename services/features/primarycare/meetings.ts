import type { Agenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, type Member } from '../../data/members.ts';
import { meetingsOfAgenda } from '../telecare/meetings.ts';
import type { ProgrammeStore } from './store.ts';

/** An activity has a meeting when its appointment has one. */
export const programmeMeetings = (store: ProgrammeStore) => (member: Member) =>
  [...new Set(beneficiariosOf(member.payload).map(({ chaveUnica }) => chaveUnica))]
    .flatMap((chaveUnica) => store.personOf(member, chaveUnica).activities)
    .flatMap(({ agenda, codigoAtividade }) => (agenda ? meetingsOfAgenda(agenda as Agenda, codigoAtividade) : []));
