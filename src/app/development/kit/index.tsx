import { BarCode } from '../../../landscape';
import { type DevelopmentPage, PageFolder } from '../PageFolder';
import { Toolbar } from '../Toolbar';
import { Buttons } from './Buttons';
import { Calendar } from './Calendar';
import { Camera } from './Camera';
import { Documents } from './Documents';
import { ExampleScreen } from './ExampleScreen';
import { Feedback } from './Feedback';
import { Filters } from './Filters';
import { Headers } from './Headers';
import { Icons } from './Icons';
import { Lists } from './Lists';
import { Maps } from './Maps';
import { Media } from './Media';
import { Notices } from './Notices';
import { Overlays } from './Overlays';
import { Pages } from './Pages';
import { People } from './People';
import { Rows } from './Rows';
import { SaveCalendar } from './SaveCalendar';
import { TabBar } from './TabBar';
import { Video } from './Video';
import { Zoom } from './Zoom';

const sections: DevelopmentPage[] = [
  {
    name: 'tela',
    title: 'Uma tela completa',
    load: () => ExampleScreen,
  },
  {
    name: 'botoes',
    title: 'Textos e botões',
    load: () => Buttons,
  },
  { name: 'icones', title: 'Ícones', load: () => Icons },
  {
    name: 'cabecalhos',
    title: 'Cabeçalhos e abas',
    load: () => Headers,
  },
  { name: 'barra', title: 'Barra de abas', load: () => TabBar },
  {
    name: 'avisos',
    title: 'Avisos, traços e textos',
    load: () => Notices,
  },
  { name: 'linhas', title: 'Linhas e cartões', load: () => Rows },
  { name: 'listas', title: 'Listas', load: () => Lists },
  {
    name: 'pessoas',
    title: 'Pessoas e contratos',
    load: () => People,
  },
  { name: 'filtros', title: 'Filtros', load: () => Filters },
  {
    name: 'calendario',
    title: 'Calendário',
    load: () => Calendar,
  },
  {
    name: 'retornos',
    title: 'Erros, vazios e esperas',
    load: () => Feedback,
  },
  {
    name: 'janelas',
    title: 'Alertas, janelas e arquivos',
    load: () => Overlays,
  },
  {
    name: 'figuras',
    title: 'Figuras e carrosséis',
    load: () => Media,
  },
  {
    name: 'documentos',
    title: 'Documentos',
    load: () => Documents,
  },
  { name: 'mapas', title: 'Mapas', load: () => Maps },
  {
    name: 'paginas',
    title: 'Páginas e textos HTML',
    load: () => Pages,
  },
  { name: 'video', title: 'Vídeo', load: () => Video },
  { name: 'camera', title: 'Câmera', load: () => Camera },
  {
    name: 'agenda',
    title: 'Salvar na agenda',
    load: () => SaveCalendar,
  },
  { name: 'zoom', title: 'Zoom', load: () => Zoom },
  {
    name: 'codigo',
    title: 'Código de barras',
    load: () => BarCode,
  },
];

/** Every component of the kit in every state. */
export const KitPage = () => (
  <Toolbar>
    <PageFolder title="Componentes" name="kit" pages={sections} />
  </Toolbar>
);
