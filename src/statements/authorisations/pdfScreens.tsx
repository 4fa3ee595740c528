import { DinamicHeader } from '../../components';
import type { StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import type { AutorizacaoRoutes } from './routes';
import { useConfigAutorizacao } from './useConfigAutorizacao';

export function DetalheAnexo({ route: { params } }: StackScreenProps<AutorizacaoRoutes, 'DetalheAnexo'>) {
  const config = useConfigAutorizacao();
  return (
    <PdfScreen
      title={params.titulo}
      waitingHeader={<DinamicHeader />}
      config={config}
      routeName="detalheAnexo"
      payload={{ idAnexo: params.idAnexo }}
      fileName={params.titulo}
    />
  );
}

export function ExportarAutorizacao({ route: { params } }: StackScreenProps<AutorizacaoRoutes, 'ExportarAutorizacao'>) {
  const config = useConfigAutorizacao();
  const title = config.textosFuncionalidade?.tituloTelaExportarAutorizacao;
  return (
    <PdfScreen
      title={title}
      waitingHeader={<DinamicHeader title={title} showLine />}
      config={config}
      routeName="extratoPdf"
      payload={{ idAutorizacao: params.idAutorizacao }}
      fileName={params.tituloDocumento}
      overlay={false}
    />
  );
}
