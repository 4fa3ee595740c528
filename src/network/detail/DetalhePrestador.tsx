import { ScrollView, StyleSheet } from 'react-native';
import { Alerta, DownloadHeader, ScreenFrame } from '../../components';
import { getIdOperadora } from '../../core/config';
import { useFetchData } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { shareDefault } from '../../ui/files';
import { useStyles } from '../../ui/theme';
import { useConfigRede } from '../config';
import { formatTextosDetalhePrestador } from '../provider/textFormat';
import type { PrestadorDetalhe } from '../provider/types';
import type { RedeRoutes } from '../routes';
import { Actions } from './Actions';
import { Contacts } from './Contacts';
import { formatDetalhePrestador, formatPayloadDetalhePrestador, formatTextToShare } from './format';
import { HeaderList } from './HeaderList';
import { Heading } from './Heading';
import { Menu } from './Menu';
import { Skeleton } from './skeletons';

export function DetalhePrestador({ route: { params } }: StackScreenProps<RedeRoutes, 'DetalhePrestador'>) {
  const styles = useStyles(getStyles);
  const config = useConfigRede();
  const idOperadora = useSelector(getIdOperadora);
  const { agrupaEspecialidades, formatacaoTexto } = config.parametrosFuncionalidade ?? {};
  const request = useFetchData({
    ...config.route('detalhePrestador'),
    subject: params.idPrestador,
    payload: formatPayloadDetalhePrestador({ idOperadora, espagr: agrupaEspecialidades ? 'S' : 'N', ...params }),
    formatPayloadEntrada: (received: Talvez<PrestadorDetalhe>) =>
      received && formatTextosDetalhePrestador(received, formatacaoTexto),
  });
  const shown = request.loading ? undefined : request.data;

  const header = (
    <DownloadHeader
      title={config.textosFuncionalidade?.tituloDetalhePrestador}
      showLine={false}
      action="share"
      callback={shown ? () => shareDefault({ message: formatTextToShare(shown) }) : undefined}
    />
  );
  return (
    <ScreenFrame header={header} config={config} request={request} skeleton={<Skeleton />}>
      {(detalhe) => {
        const locations = formatDetalhePrestador(detalhe);
        return (
          <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
            <HeaderList locations={locations} />
            <Heading detalhe={detalhe} />
            <Actions detalhe={detalhe} locations={locations} />
            <Alerta message={detalhe.mensagem_alerta} />
            <Contacts detalhe={detalhe} />
            <Menu detalhe={detalhe} />
          </ScrollView>
        );
      }}
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ content: { gap: 18, paddingHorizontal: 15, paddingBottom: 30 } });
