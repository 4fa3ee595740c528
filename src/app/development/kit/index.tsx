import { type DevelopmentPage, PageFolder } from '../PageFolder';
import { Toolbar } from '../Toolbar';

const sections: DevelopmentPage[] = [
  {
    name: 'tela',
    title: 'Uma tela completa',
    load: () => (require('./ExampleScreen') as typeof import('./ExampleScreen')).ExampleScreen,
  },
  {
    name: 'botoes',
    title: 'Textos e botões',
    load: () => (require('./Buttons') as typeof import('./Buttons')).Buttons,
  },
  { name: 'icones', title: 'Ícones', load: () => (require('./Icons') as typeof import('./Icons')).Icons },
  {
    name: 'cabecalhos',
    title: 'Cabeçalhos e abas',
    load: () => (require('./Headers') as typeof import('./Headers')).Headers,
  },
  { name: 'barra', title: 'Barra de abas', load: () => (require('./TabBar') as typeof import('./TabBar')).TabBar },
  {
    name: 'avisos',
    title: 'Avisos, traços e textos',
    load: () => (require('./Notices') as typeof import('./Notices')).Notices,
  },
  { name: 'linhas', title: 'Linhas e cartões', load: () => (require('./Rows') as typeof import('./Rows')).Rows },
  { name: 'listas', title: 'Listas', load: () => (require('./Lists') as typeof import('./Lists')).Lists },
  {
    name: 'pessoas',
    title: 'Pessoas e contratos',
    load: () => (require('./People') as typeof import('./People')).People,
  },
  { name: 'filtros', title: 'Filtros', load: () => (require('./Filters') as typeof import('./Filters')).Filters },
  {
    name: 'calendario',
    title: 'Calendário',
    load: () => (require('./Calendar') as typeof import('./Calendar')).Calendar,
  },
  {
    name: 'retornos',
    title: 'Erros, vazios e esperas',
    load: () => (require('./Feedback') as typeof import('./Feedback')).Feedback,
  },
  {
    name: 'janelas',
    title: 'Alertas, janelas e arquivos',
    load: () => (require('./Overlays') as typeof import('./Overlays')).Overlays,
  },
  {
    name: 'figuras',
    title: 'Figuras e carrosséis',
    load: () => (require('./Media') as typeof import('./Media')).Media,
  },
  {
    name: 'documentos',
    title: 'Documentos',
    load: () => (require('./Documents') as typeof import('./Documents')).Documents,
  },
  { name: 'mapas', title: 'Mapas', load: () => (require('./Maps') as typeof import('./Maps')).Maps },
  {
    name: 'paginas',
    title: 'Páginas e textos HTML',
    load: () => (require('./Pages') as typeof import('./Pages')).Pages,
  },
  { name: 'video', title: 'Vídeo', load: () => (require('./Video') as typeof import('./Video')).Video },
  { name: 'camera', title: 'Câmera', load: () => (require('./Camera') as typeof import('./Camera')).Camera },
  {
    name: 'agenda',
    title: 'Salvar na agenda',
    load: () => (require('./SaveCalendar') as typeof import('./SaveCalendar')).SaveCalendar,
  },
  { name: 'zoom', title: 'Zoom', load: () => (require('./Zoom') as typeof import('./Zoom')).Zoom },
  {
    name: 'codigo',
    title: 'Código de barras',
    load: () => (require('../../../landscape') as typeof import('../../../landscape')).BarCode,
  },
];

/** Every component of the kit in every state. */
export const KitPage = () => (
  <Toolbar>
    <PageFolder title="Componentes" name="kit" pages={sections} />
  </Toolbar>
);
