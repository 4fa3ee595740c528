import { getParametrosTelecare } from '../core/config/selectors';
import type { RootState } from '../core/store';

const text = (key: string) => (state: RootState) => {
  const value = getParametrosTelecare(state)?.[key];
  return typeof value === 'string' ? value : undefined;
};

export const getTextoBotaoEntrarConsulta = text('textoBotaoEntrarConsulta');
export const getTextoBotaoSalaEspera = text('textoBotaoSalaEspera');
export const getTituloTelaPermissaoTelecare = text('tituloTelaPermissaoTelecare');
export const getTextoTelaPermissaoTelecare = text('textoTelaPermissaoTelecare');
export const getTextoBotaoPermissaoTelecare = text('textoBotaoPermissaoTelecare');
