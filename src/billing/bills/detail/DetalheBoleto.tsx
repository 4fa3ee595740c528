import { ScrollView, StyleSheet } from 'react-native';
import { useFetchData } from '../../../core/hooks';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { InformativoComponent, LoadingOpacity } from '../../../ui/feedback';
import { ScreenFrame } from '../../../ui/frame';
import { useScrolledHeader } from '../../../ui/header';
import { useStyles } from '../../../ui/theme';
import { formatValor } from '../amounts';
import type { BoletoRoutes } from '../routes';
import { exibirComponentBoleto } from '../rules';
import type { ChaveTitulo, DetalheDebito } from '../types';
import { useConfigBoleto } from '../useConfigBoleto';
import { DocumentsMenu } from './DocumentsMenu';
import { Facts } from './Facts';
import { Heading } from './Heading';
import { Skeleton } from './Skeleton';
import { TipoCobranca } from './TituloCobranca';
import { useGerarBoleto } from './useGerarBoleto';

export function DetalheBoleto({ route }: StackScreenProps<BoletoRoutes, 'Detalhe_14'>) {
  const { idTitulo, codigoTitulo, idRegistro = '' } = route.params;
  const orRegistro = (value: typeof idTitulo) => (value || value === 0 ? value : idRegistro);
  const payload = { idTitulo: orRegistro(idTitulo), codigoTitulo: orRegistro(codigoTitulo) };
  // A notification can name another bill while this one is open: nothing of the last one may stay, least of all its line.
  return <Detalhe key={JSON.stringify(payload)} payload={payload} />;
}

const toTitle = ({ descricao, valor }: DetalheDebito) => `${descricao ?? ''} (${formatValor(valor)})`.trimStart();

function Detalhe({ payload }: { payload: ChaveTitulo }) {
  const styles = useStyles(getStyles);
  const config = useConfigBoleto();
  const request = useFetchData<DetalheDebito>({ ...config.route('detalhe'), payload });
  const { gerando, ...boleto } = useGerarBoleto(config.rotasFuncionalidade?.gerarBoleto, payload, request.data?.boleto);
  const scrolled = useScrolledHeader(request.data ? toTitle(request.data) : '', { threshold: 30 });

  return (
    <>
      <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<Skeleton />}>
        {(debito) => (
          <ScrollView {...scrolled.scrolling} contentContainerStyle={styles.content}>
            <Heading debito={debito} />
            {debito.alerta && <InformativoComponent {...debito.alerta} />}
            {exibirComponentBoleto(debito) && <TipoCobranca tipoCobranca={debito.tipoCobranca} boleto={boleto} />}
            <Facts debito={debito} />
            <DocumentsMenu debito={debito} payload={payload} />
          </ScrollView>
        )}
      </ScreenFrame>
      <LoadingOpacity carregando={gerando} texto="Estamos gerando seu boleto. Por favor aguarde…" />
    </>
  );
}

const getStyles = () => StyleSheet.create({ content: { gap: 18, paddingHorizontal: 15, paddingBottom: 30 } });
