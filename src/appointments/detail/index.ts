export { DetalheAgenda } from './DetalheAgenda';
export { DetalheConsulta } from './DetalheConsulta';
export { MapaLocalAtendimento } from './MapaLocalAtendimento';
