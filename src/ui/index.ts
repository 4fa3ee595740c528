// The larger shared components for the screens of features. Whoever stands here never imports from here. A screen that
// must start fast imports from a component's own folder: this file brings all of them but those with much code.

import { loadOnDraw } from './loadOnDraw';

export { FormComunicador, FormRenderizador } from '../forms';
export { Button } from './button';
export { CalendarListComponent } from './calendar/CalendarListComponent';
export { DownloadHeader } from './documents/DownloadHeader';
export {
  EmptyList,
  ErrorComponent,
  LoadingOpacity,
  LoadingScreen,
  ProtocoloComponent,
  SucessoComponent,
  setErrorComponent,
} from './feedback';
export { RadioButtonComponent as RadioButton } from './filters/RadioButtonComponent';
export { DinamicHeader } from './header';
export { Card } from './icons';
export { Tab } from './layout/Tab';
export { CardContrato, SeparatorListItem } from './lists';
export { CarouselComponent, ItemCarrosel, PaginationCarrosel } from './media';
export { SinglePickerMaterialDialog } from './overlays/SinglePickerMaterialDialog';
export { BeneficiarioAcessoFuncionalidade } from './people';
export { Sans } from './text';

const terms = () => require('../session/terms') as typeof import('../session/terms');
const maps = () => require('./maps') as typeof import('./maps');
const web = () => require('./web') as typeof import('./web');
const documents = () => require('./documents') as typeof import('./documents');

export const DetalheMapaComponent = loadOnDraw(() => maps().DetalheMapa);
export const MapaComponent = loadOnDraw(() => maps().Mapa);
export const PdfComponent = loadOnDraw(() => documents().PdfComponent);
export const RenderHTML = loadOnDraw(() => web().RenderHTML);
export const RenderTermo = loadOnDraw(() => terms().RenderTermo);
export const WebView = loadOnDraw(() => web().WebView);
