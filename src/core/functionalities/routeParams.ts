import type { Funcionalidade } from '../types';

/** The properties that a navigator gives a screen, reduced to its parameters. */
export interface ScreenProps<P extends object = object> {
  route?: { params?: P };
}

export const getRouteParams = <P extends object>(props: ScreenProps<P>): Partial<P> => props.route?.params ?? {};

const isFuncionalidade = (value: object): value is Funcionalidade => 'id' in value && Boolean(value.id);

/** The functionality that a placeholder page stands for; it may come in the properties or in the parameters. */
export function getConfigFuncionalidade(props: ScreenProps & Partial<Funcionalidade>): Partial<Funcionalidade> {
  if (isFuncionalidade(props)) return props;
  const params = getRouteParams(props);
  return isFuncionalidade(params) ? params : getRouteParams(params);
}
