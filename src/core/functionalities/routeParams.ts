import type { Funcionalidade } from '../types';

/** The properties of a screen from which its parameters are read. */
export interface ScreenProps<P extends object = object> {
  route?: { params?: P };
}

export const getRouteParams = <P extends object>(props: ScreenProps<P>): Partial<P> => props.route?.params ?? {};

const isFuncionalidade = (value: object): value is Funcionalidade => 'id' in value && Boolean(value.id);

/** The functionality for which a placeholder page stands, from the page's properties or parameters. */
export function getConfigFuncionalidade(props: ScreenProps & Partial<Funcionalidade>): Partial<Funcionalidade> {
  if (isFuncionalidade(props)) return props;
  const params = getRouteParams(props);
  return isFuncionalidade(params) ? params : getRouteParams(params);
}
