import type { DevelopmentPage } from './PageFolder';

/** Pages to try parts of the application on. Add yours here; its address may go on after its name. */
export const pages: DevelopmentPage[] = [
  { name: 'kit', title: 'Componentes', load: () => (require('./kit') as typeof import('./kit')).KitPage },
  { name: 'formularios', title: 'Formulários', load: () => (require('./forms') as typeof import('./forms')).FormsPage },
  {
    name: 'anexos',
    title: 'Painel de anexos',
    load: () => (require('./Attachments') as typeof import('./Attachments')).Attachments,
  },
  {
    name: 'conexao',
    title: 'Conexão do telefone',
    load: () => (require('./Connection') as typeof import('./Connection')).Connection,
  },
  {
    name: 'chamadas',
    title: 'Chamadas: Android ou iOS',
    load: () => (require('./Calls') as typeof import('./Calls')).Calls,
  },
  { name: 'pesquisa', title: 'Pesquisa', load: () => (require('./survey') as typeof import('./survey')).SurveyPage },
  {
    name: 'leitura',
    title: 'O que foi enviado',
    load: () => (require('./reading') as typeof import('./reading')).ReadingPage,
  },
];
