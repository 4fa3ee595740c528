import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { TipoDeclaracao } from './types';

export { isEmptySectionList as isEmptyList } from '../../ui/lists/sectionsByContrato';

export const mapListaDeclaracoes = (tipos: Talvez<TipoDeclaracao[]>) =>
  asList(tipos).map(({ nome, idTipoDeclaracao, ativaSelecaoPeriodo, textoSelecaoPeriodo, declaracoes }) => ({
    nome,
    idTipoDeclaracao,
    ativaSelecaoPeriodo,
    textoSelecaoPeriodo,
    data: asList(declaracoes),
  }));
