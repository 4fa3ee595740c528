import { findMember } from '../../data/members.ts';
import { section } from '../../server/sections.ts';
import { manyActivities } from './activities.ts';
import type { ProgrammeStore } from './store.ts';

export function programmeSection(store: ProgrammeStore) {
  const crowd = (login: string) => {
    const member = findMember(login);
    store.personOf(member, member.payload.usuarioLogado.chaveUnica).activities = manyActivities(500);
  };
  return section({
    name: 'programme',
    title: 'Programa de cuidado',
    fields: { login: { label: 'Pessoa', initial: 'marina', choices: { marina: 'Marina', selma: 'Selma' } } },
    buttons: {
      crowd: { label: 'Dar 500 atividades', press: ({ login }) => crowd(login) },
      restart: { label: 'Recomeçar para todos', press: store.reset },
    },
    show: () =>
      store.people().map(({ nome, programmes, activities }) => ({
        text: `${nome}: ${programmes.length} programa(s), ${activities.length} atividade(s)`,
      })),
    reset: store.reset,
  });
}
