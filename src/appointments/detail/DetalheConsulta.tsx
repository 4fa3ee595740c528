import { StyleSheet, useWindowDimensions } from 'react-native';
import { DinamicHeader, ScreenFrame } from '../../components';
import { useFetchData } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import { BaseShimmer } from '../../ui/feedback/BaseShimmer';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { useScrolledHeader } from '../../ui/header';
import { Row } from '../../ui/layout/Row';
import { useStyles } from '../../ui/theme';
import { useConfigConsultas } from '../config';
import type { ConsultasRoutes } from '../routes';
import type { Agenda } from '../types';
import { DetalheAgenda, formatTitulo } from './DetalheAgenda';

/** A record without its patient counts as missing, so that the frame shows a failure. */
const withPatient = (agenda: Talvez<Agenda>) => (agenda?.paciente ? agenda : null);

export function DetalheConsulta({ route }: StackScreenProps<ConsultasRoutes, 'Detalhe_53'>) {
  const idAgenda = route.params.idAgenda || route.params.idRegistro;
  const config = useConfigConsultas();
  const scrolled = useScrolledHeader();
  const detalhe = config.route('detalheConsulta');
  const request = useFetchData({
    ...detalhe,
    dependsOn: JSON.stringify(config.rotasFuncionalidade),
    renewsOnReturnTo: 'screen',
    // A link or a notification writes the same id as text.
    subject: String(idAgenda),
    payload: { idAgenda },
    formatPayloadEntrada: withPatient,
  });

  return (
    <ScreenFrame
      config={config}
      request={{ ...request, fetchData: request.refresh }}
      scrolled={scrolled}
      header={
        <DinamicHeader title={formatTitulo(request.error ? null : request.data)} showLine={scrolled.header.showLine} />
      }
      skeleton={<DetalheSkeleton />}
    >
      {(agenda) => (
        <DetalheAgenda
          agenda={agenda}
          parametros={config.parametrosFuncionalidade}
          showHeader={false}
          fetchDetalhe={request.refresh}
          callbackScroll={scrolled.scrolling.onScroll}
        />
      )}
    </ScreenFrame>
  );
}

const block = { borderRadius: 10, marginBottom: 10, marginRight: 10 };

function DetalheSkeleton() {
  const styles = useStyles(getStyles);
  const width = useWindowDimensions().width - 25;
  return (
    <SkeletonPage>
      <BaseShimmer width={200} height={36} marginBottom={20} />
      <BaseShimmer {...block} width={width} height={114} />
      <BaseShimmer {...block} width={width} height={90} />
      <BaseShimmer {...block} width={width} height={114} />
      <Row style={styles.pair}>
        <BaseShimmer {...block} width={width / 2} height={90} />
        <BaseShimmer {...block} width={width / 2} height={90} />
      </Row>
      <BaseShimmer {...block} width={width} height={114} />
      <BaseShimmer {...block} width={width} height={114} />
    </SkeletonPage>
  );
}

const getStyles = () => StyleSheet.create({ pair: { justifyContent: 'flex-start' } });
