import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import type { DeclaracaoRoutes } from './routes';
import type { Declaracao, ParametrosDeclaracao } from './types';

function toPayload({ idDeclaracao, idTipoDeclaracao, dataInicial, dataFinal }: Declaracao) {
  const fields = Object.entries({ idDeclaracao, idTipoDeclaracao, dataInicial, dataFinal });
  return Object.fromEntries(fields.filter(([, value]) => value || value === 0));
}

/** One that was issued for a period has no title. */
const nameOf = ({ titulo, dataInicial, dataFinal }: Declaracao) =>
  titulo || ['Declaracao', dataInicial, dataFinal].filter(Boolean).join('_');

export function DeclaracaoPdf({ route: { params } }: StackScreenProps<DeclaracaoRoutes, 'DeclaracaoPdf'>) {
  const config = useConfig<ParametrosDeclaracao>(EnumFuncionalidade.Declaracao);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheDeclaracaoTituloNavegacao}
      config={config}
      routeName="detalhe"
      payload={toPayload(params)}
      fileName={nameOf(params)}
    />
  );
}
