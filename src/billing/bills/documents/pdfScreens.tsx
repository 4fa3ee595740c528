import type { StackScreenProps } from '../../../core/navigation/routes';
import { PdfScreen } from '../../../ui/documents';
import type { BoletoRoutes } from '../routes';
import { useConfigBoleto } from '../useConfigBoleto';

export function BoletoPdf({ route: { params } }: StackScreenProps<BoletoRoutes, 'BoletoPdf'>) {
  const config = useConfigBoleto();
  return (
    <PdfScreen
      title="Boleto em PDF"
      config={config}
      routeName="boletoPdf"
      payload={params}
      fileName={params.codigoTitulo}
    />
  );
}

export function ComprovantePagamentoPdf({
  route: { params },
}: StackScreenProps<BoletoRoutes, 'ComprovantePagamentoPdf'>) {
  const config = useConfigBoleto();
  return (
    <PdfScreen
      title="Comprovante pagamento"
      config={config}
      routeName="comprovantePagamentoPdf"
      payload={params}
      fileName={params.codigoTitulo}
      overlay={false}
    />
  );
}
