import { PageFolder } from '../PageFolder';
import { Toolbar } from '../Toolbar';
import { DocumentLists, ManyDocuments } from './DocumentLists';
import { SavedForms } from './SavedForms';
import { Summaries } from './Summaries';

const pages = [
  { name: 'respostas', title: 'Respostas salvas', load: () => SavedForms },
  { name: 'resumos', title: 'Resumos ao lado do formulário', load: () => Summaries },
  { name: 'documentos', title: 'Listas de documentos', load: () => DocumentLists },
  { name: 'muitos', title: '50 documentos', load: () => ManyDocuments },
];

/** Forms and documents that were sent, to read. */
export const ReadingPage = () => (
  <Toolbar>
    <PageFolder title="O que foi enviado" name="leitura" pages={pages} />
  </Toolbar>
);
