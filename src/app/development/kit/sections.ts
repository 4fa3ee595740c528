import type { DevelopmentPage } from '../PageFolder';

export const sections: DevelopmentPage[] = [
  { name: 'botoes', title: 'Textos e botões', load: () => require('./Buttons').Buttons },
  { name: 'icones', title: 'Ícones', load: () => require('./Icons').Icons },
  { name: 'cabecalhos', title: 'Cabeçalhos e abas', load: () => require('./Headers').Headers },
  { name: 'linhas', title: 'Linhas e cartões', load: () => require('./Rows').Rows },
  { name: 'listas', title: 'Listas', load: () => require('./Lists').Lists },
  { name: 'pessoas', title: 'Pessoas e contratos', load: () => require('./People').People },
  { name: 'filtros', title: 'Filtros', load: () => require('./Filters').Filters },
  { name: 'calendario', title: 'Calendário', load: () => require('./Calendar').Calendar },
  { name: 'retornos', title: 'Erros, vazios e esperas', load: () => require('./Feedback').Feedback },
  { name: 'janelas', title: 'Alertas, janelas e arquivos', load: () => require('./Overlays').Overlays },
  { name: 'figuras', title: 'Figuras e carrosséis', load: () => require('./Media').Media },
  { name: 'documentos', title: 'Documentos', load: () => require('./Documents').Documents },
  { name: 'mapas', title: 'Mapas', load: () => require('./Maps').Maps },
  { name: 'paginas', title: 'Páginas e textos HTML', load: () => require('./Pages').Pages },
  { name: 'video', title: 'Vídeo', load: () => require('./Video').Video },
  { name: 'camera', title: 'Câmera', load: () => require('./Camera').Camera },
  { name: 'agenda', title: 'Salvar na agenda', load: () => require('./SaveCalendar').SaveCalendar },
  { name: 'zoom', title: 'Zoom', load: () => require('./Zoom').Zoom },
  { name: 'codigo', title: 'Código de barras', load: () => require('../../../landscape').BarCode },
];
