// The common components for the screens that load when they open: requests, network, statements, profile, booking and
// primarycare import them from here, which scripts/kit.grit checks. The start and the feed must not, which
// .dependency-cruiser.cjs checks, since this file loads nearly all of them. They import each component from its own
// folder, as appointments and telecare do for what the feed or a call shows.

import { loadOnDraw } from './ui/loadOnDraw';

export { FormComunicador, FormRenderizador } from './forms';
export { Button } from './ui/button';
export { CalendarListComponent } from './ui/calendar/CalendarListComponent';
export { DownloadHeader } from './ui/documents/DownloadHeader';
export {
  Alerta,
  EmptyList,
  ErrorComponent,
  LoadingOpacity,
  LoadingScreen,
  ProtocoloComponent,
  SucessoComponent,
  setErrorComponent,
} from './ui/feedback';
export { RadioButtonComponent as RadioButton } from './ui/filters/RadioButtonComponent';
export { Frame, ScreenFrame } from './ui/frame';
export { DinamicHeader, Header } from './ui/header';
export { Card } from './ui/icons';
export { KeyboardRoom } from './ui/layout';
export { Tab } from './ui/layout/Tab';
export { CardContrato, SeparatorListItem } from './ui/lists';
export { CarouselComponent, ItemCarrosel, PaginationCarrosel } from './ui/media';
export { SinglePickerMaterialDialog } from './ui/overlays/SinglePickerMaterialDialog';
export { BeneficiarioAcessoFuncionalidade } from './ui/people';
export { Sans } from './ui/text';

const content = () => require('./content') as typeof import('./content');
const terms = () => require('./session/terms') as typeof import('./session/terms');
const maps = () => require('./ui/maps') as typeof import('./ui/maps');
const web = () => require('./ui/web') as typeof import('./ui/web');
const documents = () => require('./ui/documents') as typeof import('./ui/documents');

export const DetalheMapaComponent = loadOnDraw(() => maps().DetalheMapa);
export const MapaComponent = loadOnDraw(() => maps().Mapa);
export const Pagina = loadOnDraw(() => content().Pagina);
export const PdfComponent = loadOnDraw(() => documents().PdfComponent);
export const PdfView = loadOnDraw(() => documents().PdfView);
export const RenderHTML = loadOnDraw(() => web().RenderHTML);
export const RenderTermo = loadOnDraw(() => terms().RenderTermo);
export const WebView = loadOnDraw(() => web().WebView);
