import { EnumFuncionalidade } from './ids';
import { renderizadorFuncionalidade } from './open';
import { useFuncionalidade } from './useFuncionalidade';

/** Opens the contacts, where members find help. Undefined if the operator has none. */
export function useOpenContatos() {
  const { Contatos } = EnumFuncionalidade;
  const isOffered = Boolean(useFuncionalidade(Contatos).getInfoFuncionalidade());
  return isOffered ? () => void renderizadorFuncionalidade(Contatos) : undefined;
}
