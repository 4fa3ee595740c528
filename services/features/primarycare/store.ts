import type { PacienteAgenda } from '../../../src/appointments/types.ts';
import { beneficiariosOf, type Member } from '../../data/members.ts';
import { Refusal } from '../../server/route.ts';
import { type Activity, activitiesOf } from './activities.ts';
import { sampleAppointments } from './appointments.ts';
import { enrolledAtFirst, type Programme } from './programmes.ts';

/**
 * The programme's data about a person, the same for every member who acts for them. Routes change these objects
 * directly.
 */
export interface Person {
  chaveUnica: string;
  nome: string;
  /** Key of the operator. */
  operator: string;
  /** The person as a patient in appointments. */
  patient: PacienteAgenda;
  programmes: Programme[];
  activities: Activity[];
}

export function programmeStore() {
  const people = new Map<string, Person>();

  /** A member can act only for the people in their own login data. */
  function personOf({ operator, payload }: Member, chaveUnica: string): Person {
    const record = beneficiariosOf(payload).find((each) => each.chaveUnica === chaveUnica);
    if (!record) throw new Refusal(403, 'Esta pessoa não faz parte do seu grupo familiar.');
    const known = people.get(chaveUnica);
    if (known) return known;
    const programmes = enrolledAtFirst[chaveUnica] ?? [];
    const nome = record.dadosPessoais?.nome ?? '';
    const { telefone, email } = record.dadosPessoais ?? {};
    const contatos = [telefone, email].filter(Boolean).map((valor) => ({ valor: String(valor) }));
    const patient = { chaveUnica, nome, numeroContrato: record.dadosDoContrato?.numeroContrato, contatos };
    const activities = activitiesOf(operator, programmes, sampleAppointments(patient, operator));
    const person = { chaveUnica, nome, operator, patient, programmes, activities };
    people.set(chaveUnica, person);
    return person;
  }

  return { personOf, people: () => [...people.values()], reset: () => people.clear() };
}

export type ProgrammeStore = ReturnType<typeof programmeStore>;

/** Further state for each person, created when first needed. A reset of the store removes it too. */
export function perPerson<State>(create: (person: Person) => State) {
  const states = new WeakMap<Person, State>();
  return (person: Person): State => {
    const state = states.get(person) ?? create(person);
    states.set(person, state);
    return state;
  };
}

export function findActivity({ activities }: Person, idAtividade: string | number): Activity {
  const activity = activities.find(({ codigoAtividade }) => String(codigoAtividade) === String(idAtividade));
  if (!activity) throw new Refusal(404, 'Não encontramos esta atividade.');
  return activity;
}
