import type { DevelopmentPage } from './PageFolder';

/** Pages to try parts of the application on. Add yours here; its address may go on after its name. */
export const pages: DevelopmentPage[] = [
  { name: 'kit', title: 'Componentes', load: () => require('./kit').KitPage },
  { name: 'formularios', title: 'Formulários', load: () => require('./forms').FormsPage },
  { name: 'anexos', title: 'Painel de anexos', load: () => require('./Attachments').Attachments },
  { name: 'conexao', title: 'Conexão do telefone', load: () => require('./Connection').Connection },
  { name: 'chamadas', title: 'Chamadas: Android ou iOS', load: () => require('./Calls').Calls },
  { name: 'pesquisa', title: 'Pesquisa', load: () => require('./survey').SurveyPage },
  { name: 'leitura', title: 'O que foi enviado', load: () => require('./reading').ReadingPage },
];
