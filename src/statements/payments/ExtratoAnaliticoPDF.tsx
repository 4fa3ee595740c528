import type { StackScreenProps } from '../../core/navigation/routes';
import { PdfScreen } from '../../ui/documents';
import { useConfigPagamento } from './hooks';
import { getChavePagamento, type PagamentoRoutes } from './routes';

export function ExtratoAnaliticoPDF({ route: { params } }: StackScreenProps<PagamentoRoutes, 'ExtratoAnaliticoPdf'>) {
  const config = useConfigPagamento();
  const chavePagamento = getChavePagamento(params);
  return (
    <PdfScreen
      title={config.parametrosFuncionalidade?.detalheTituloNavegacao}
      config={config}
      routeName="extratoAnaliticoPdf"
      payload={{ chavePagamento }}
      fileName={params.titulo || ['Extrato_analitico', chavePagamento].filter(Boolean).join('_')}
    />
  );
}
