import type { ColourState, EsquemaCorState } from '../../core/colourScheme/slice';
import { useSelector } from '../../core/store';

type StyleFactory<S> = (state: ColourState) => S;

const cache = new WeakMap<StyleFactory<unknown>, { scheme: EsquemaCorState['data']; styles: unknown }>();

/** The styles of a component, built from the colour scheme and kept until it changes. */
export function useStyles<S>(getStyles: StyleFactory<S>): S {
  const scheme = useSelector((state) => state.esquemaCor.data);
  const known = cache.get(getStyles);
  if (known?.scheme === scheme) return known.styles as S;
  const styles = getStyles({ esquemaCor: { data: scheme } });
  cache.set(getStyles, { scheme, styles });
  return styles;
}
