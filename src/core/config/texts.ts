import type { Talvez, Textos } from '../types';

/**
 * Lays what an operator has written over the application's own texts, for those that the operator has left out. The same
 * texts give the same object, as `useSelector` needs it.
 */
export function textsOver(own: Textos) {
  let last: Talvez<Textos>;
  let texts = own;
  return (written: Talvez<Textos>) => {
    if (written !== last) texts = { ...own, ...written };
    last = written;
    return texts;
  };
}
