import { EnumFuncionalidade } from '../core/functionalities/ids';
import { renderizadorFuncionalidade } from '../core/functionalities/open';

/** Where a member without a card finds help. */
export const navigateToContatos = () => void renderizadorFuncionalidade(EnumFuncionalidade.Contatos);
