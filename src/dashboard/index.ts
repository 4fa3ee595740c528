export { DashboardScreen } from './DashboardScreen';
export { GrupoDeFuncionalidadePage } from './GrupoDeFuncionalidadePage';
