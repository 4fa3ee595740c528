import { useConfig } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import type { RegistrosRoutes } from './routes';
import type { ParametrosRegistros } from './types';

export function DetalheRegistroPDF({ route }: StackScreenProps<RegistrosRoutes, 'DetalheRegistroPdf'>) {
  const { idFuncionalidade, idRegistro, titulo } = route.params;
  const config = useConfig<ParametrosRegistros>(idFuncionalidade);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheTituloNavegacao}
      config={config}
      routeName="detalhe"
      payload={{ idRegistro }}
      fileName={titulo || 'Documento'}
      overlay={false}
    />
  );
}
