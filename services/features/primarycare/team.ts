import { programmeRoute } from './route.ts';
import type { ProgrammeStore } from './store.ts';

const hours = (descricao: string, from: string, until: string) => ({
  diaSemana: { descricao },
  horaInicio: `1970-01-01 ${from}:00`,
  horaFim: `1970-01-01 ${until}:00`,
});

const council = (sigla: string, numero?: string) => ({ tipoConselho: { sigla }, numero });

const teamOf = (operator: string) => [
  {
    codigoProfissional: 611,
    tipoProfissional: { descricao: 'Médica de família' },
    tratamento: { descricao: 'Dra.' },
    nome: 'Iolanda Versiane Tabordo',
    dadosConselho: council('CRM', '000611'),
    contato: { telefone: '(48) 3000-0611', email: `iolanda@${operator}.example` },
    horarioAtendimento: [
      hours('Segunda-feira', '08:00', '12:00'),
      hours('Segunda-feira', '14:00', '17:30'),
      hours('Quarta-feira', '08:00', '12:00'),
      hours('Sexta-feira', '13:00', '18:00'),
    ],
  },
  {
    codigoProfissional: 612,
    foto: 'files/zelumar/equipe/dalva.svg',
    tipoProfissional: { descricao: 'Enfermagem' },
    nome: 'Dalva Quintarelo de Assunção Merendiva',
    dadosConselho: council('COREN', '000612'),
    contato: {
      whatsapp: '(48) 90000-0612',
      telefoneCelular: '(48) 90000-0612',
      email: `dalva@${operator}.example`,
      link: `${operator}.example/equipe/dalva`,
    },
    horarioAtendimento: [hours('Terça-feira', '07:00', '13:00'), hours('Quinta-feira', '07:00', '13:00')],
  },
  {
    codigoProfissional: 613,
    tipoProfissional: { descricao: 'Nutricionista' },
    nome: 'Otávio Lumbrales',
    dadosConselho: council('CRN'),
    contato: { telefone: '(48) 3000-0613', telefoneCelular: '(48) 90000-0613', whatsapp: '(48) 90000-0613', email: '' },
    horarioAtendimento: [],
  },
  {
    codigoProfissional: 614,
    foto: null,
    nome: 'Zuleica Pradovel',
    contato: { telefone: null, whatsapp: '(48) 90000-0614', ramal: '614' },
  },
];

export const teamRoutes = (store: ProgrammeStore) => [
  programmeRoute(store, 'profissionaisResponsaveis', {}, ({ person }) => ({
    profissionais: person.programmes.some(({ grupos }) => grupos.length) ? teamOf(person.operator) : [],
  })),
];
