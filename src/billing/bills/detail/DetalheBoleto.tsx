import { ScrollView, StyleSheet } from 'react-native';
import { useFetchData } from '../../../core/hooks';
import { type StackScreenProps, useStackNavigation } from '../../../core/navigation/routes';
import { BaseShimmer, InformativoComponent, LoadingOpacity } from '../../../ui/feedback';
import { SkeletonPage } from '../../../ui/feedback/SkeletonPage';
import { ScreenFrame } from '../../../ui/frame';
import { useScrolledHeader } from '../../../ui/header';
import { Row } from '../../../ui/layout';
import { MenuVertical } from '../../../ui/lists';
import { useStyles, windowWidth } from '../../../ui/theme';
import { formatValorMonetario } from '../../copayment/model/amounts';
import type { BoletoRoutes } from '../routes';
import { exibirComponentBoleto, visualizarBoletoPdf, visualizarComprovante, visualizarResumoCobranca } from '../rules';
import type { ChaveTitulo, DetalheDebito } from '../types';
import { useConfigBoleto } from '../useConfigBoleto';
import { Facts, Heading } from './Facts';
import { TituloCobranca, useGerarBoleto } from './TituloCobranca';

export function DetalheBoleto({ route }: StackScreenProps<BoletoRoutes, 'Detalhe_14'>) {
  const { idTitulo, codigoTitulo, idRegistro = '' } = route.params;
  const orRegistro = (value: typeof idTitulo) => (value || value === 0 ? value : idRegistro);
  const payload = { idTitulo: orRegistro(idTitulo), codigoTitulo: orRegistro(codigoTitulo) };
  // A notification can open another bill in this screen. The key then mounts the screen anew, so that the first bill's
  // payment code isn't shown for the second one.
  return <Detalhe key={JSON.stringify(payload)} payload={payload} />;
}

const toTitle = ({ descricao, valor }: DetalheDebito) =>
  `${descricao ?? ''} (${formatValorMonetario(valor)})`.trimStart();

function Detalhe({ payload }: { payload: ChaveTitulo }) {
  const styles = useStyles(getStyles);
  const config = useConfigBoleto();
  const request = useFetchData<DetalheDebito>({ ...config.route('detalhe'), payload });
  const { data: debito, refresh } = request;
  const rota = config.rotasFuncionalidade?.gerarBoleto;
  const { gerando, ...boleto } = useGerarBoleto({ rota, payload, debito, refresh });
  const scrolled = useScrolledHeader(request.data ? toTitle(request.data) : '', { threshold: 30 });

  return (
    <>
      <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<Skeleton />}>
        {(debito) => (
          <ScrollView {...scrolled.scrolling} contentContainerStyle={styles.content}>
            <Heading debito={debito} />
            {debito.alerta && <InformativoComponent {...debito.alerta} />}
            {exibirComponentBoleto(debito) && <TituloCobranca {...boleto} />}
            <Facts debito={debito} />
            <DocumentsMenu debito={debito} payload={payload} />
          </ScrollView>
        )}
      </ScreenFrame>
      <LoadingOpacity carregando={gerando} texto="Estamos gerando seu boleto. Por favor aguarde…" />
    </>
  );
}

const box = { width: windowWidth - 30, borderRadius: 10, marginTop: 20 };
const apart = { justifyContent: 'space-between', marginTop: 16 } as const;

const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer width={260} height={30} />
    <Row style={apart}>
      <BaseShimmer width={150} height={38} />
      <BaseShimmer width={80} height={38} />
    </Row>
    <BaseShimmer {...box} height={150} />
    {['1', '2', '3', '4', '5'].map((place) => (
      <Row key={place} style={apart}>
        <BaseShimmer width={80} height={16} />
        <BaseShimmer width={140} height={16} />
      </Row>
    ))}
    <BaseShimmer {...box} height={80} />
    <BaseShimmer {...box} height={104} />
  </SkeletonPage>
);

const entries = [
  {
    screen: 'ResumoCobranca',
    label: 'labelDoBotaoResumoCobranca',
    own: 'Resumo da cobrança',
    rule: visualizarResumoCobranca,
  },
  { screen: 'BoletoPdf', label: 'labelDoBotaoBoletoEmPdf', own: 'Boleto em PDF', rule: visualizarBoletoPdf },
  {
    screen: 'ComprovantePagamentoPdf',
    label: 'labelDoBotaoComprovantePagamento',
    own: 'Comprovante de pagamento',
    rule: visualizarComprovante,
  },
] as const;

function DocumentsMenu({ debito, payload }: { debito: DetalheDebito; payload: ChaveTitulo }) {
  const navigation = useStackNavigation<BoletoRoutes>();
  const parametros = useConfigBoleto().parametrosFuncionalidade ?? {};
  const items = entries
    .filter(({ rule }) => rule(parametros, debito))
    .map(({ screen, label, own }) => ({
      label: parametros[label] ?? own,
      action: () => navigation.navigate(screen, payload),
    }));
  return items.length > 0 ? <MenuVertical items={items} /> : null;
}

const getStyles = () => StyleSheet.create({ content: { gap: 18, paddingHorizontal: 15, paddingBottom: 30 } });
