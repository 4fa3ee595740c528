// Loaded when they are drawn, because they bring the documents viewer and the map, which the list doesn't need.

import { loadOnDraw } from '../../ui/loadOnDraw';

const screen = () => require('./DetalheConsulta') as typeof import('./DetalheConsulta');
const body = () => require('./DetalheAgenda') as typeof import('./DetalheAgenda');
const map = () => require('./MapaLocalAtendimento') as typeof import('./MapaLocalAtendimento');

export const DetalheConsulta = loadOnDraw(() => screen().DetalheConsulta);
export const DetalheAgenda = loadOnDraw(() => body().DetalheAgenda);
export const MapaLocalAtendimento = loadOnDraw(() => map().MapaLocalAtendimento);
