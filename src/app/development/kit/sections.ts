import type { ComponentType } from 'react';

interface KitSection {
  /** Stands in the address: #desenvolvimento/kit/NAME */
  name: string;
  title: string;
  load: () => ComponentType;
}

export const sections: KitSection[] = [
  { name: 'botoes', title: 'Textos e botões', load: () => require('./Buttons').Buttons },
  { name: 'documentos', title: 'Documentos', load: () => require('./Documents').Documents },
  { name: 'mapas', title: 'Mapas', load: () => require('./Maps').Maps },
  { name: 'paginas', title: 'Páginas e textos HTML', load: () => require('./Pages').Pages },
  { name: 'video', title: 'Vídeo', load: () => require('./Landscape').Video },
  { name: 'codigo', title: 'Código de barras', load: () => require('../../../landscape').BarCode },
];
