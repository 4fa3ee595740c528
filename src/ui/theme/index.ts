export {
  type ColourState,
  type EsquemaCor,
  getCorAbaNavegacao,
  getCorBotaoNegativo,
  getCorPrimariaAplicacao,
  getCorSecundariaAplicacao,
  getEstiloAplicacao,
  getEstiloBotaoNegativo,
  getEstiloBotaoPrincipal,
  getEstiloBotaoSecundario,
  getEstiloDashboard,
  getEstiloFormBuilder,
  getEstiloNavigationBar,
  getEstiloStatusBar,
  getEstiloTabbar,
  getFundoAplicacao,
  getLogoClienteMobile,
  getLogoLoginMobile,
  getLogoWelcomeMobile,
  hasEsquemaCor,
  hasValidEsquemaCor,
} from '../../core/colourScheme/slice';
export * from './bars';
export * from './colors';
export * from './metrics';
export { setBoxShadowProps } from './shadow';
export { useStyles } from './useStyles';
