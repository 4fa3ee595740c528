import { ScrollView, StyleSheet } from 'react-native';
import { Box, Line } from '../../appointments';
import { Title } from '../../appointments/views/steps';
import { Button, DinamicHeader, ScreenFrame } from '../../components';
import { asList } from '../../core/helpers/values';
import { responseError } from '../../core/http';
import { useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { SvgIcon } from '../../ui/icons';
import { useStyles } from '../../ui/theme';
import { getTextos } from '../config';
import type { APSScreenProps } from '../routes';
import { setIdTipoAtendimento, setTipoAgenda } from '../slice';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';

interface TipoAtendimento {
  codigo: Codigo;
  titulo?: string;
  /** The service's code is the kind of appointment. */
  servico?: Talvez<{ codigo?: Talvez<Codigo> }>;
}

function useTipoAtendimento(idClassificacaoTipoAtendimento: Talvez<Codigo>) {
  // 0 is a valid classification.
  const enabled = (idClassificacaoTipoAtendimento ?? '') !== '';
  const loader = useLoader('listaTiposAtendimento', {
    enabled,
    subject: idClassificacaoTipoAtendimento,
    payload: { idClassificacaoTipoAtendimento },
    select: (answer: Talvez<{ tipoAtendimentos?: TipoAtendimento[] }>) => asList(answer?.tipoAtendimentos),
  });
  return enabled ? loader : { ...loader, loading: false, error: responseError() };
}

export function SelecaoTipoAtendimento({ route, navigation }: APSScreenProps<'SelecaoTipoAtendimento'>) {
  const styles = useStyles(getStyles);
  const dispatch = useDispatch();
  const textos = useSelector(getTextos);
  const tipos = useTipoAtendimento(route.params?.idClassificacaoTipoAtendimento);

  const choose = ({ codigo, servico }: TipoAtendimento) => {
    dispatch(setIdTipoAtendimento(codigo));
    dispatch(setTipoAgenda(servico?.codigo ?? ''));
    navigation.navigate('ValidarDados');
  };

  return (
    <ScreenFrame header={<DinamicHeader title="Nova consulta" />} request={tipos} skeleton={<Skeleton />}>
      <ScrollView contentContainerStyle={styles.content}>
        <Title text={textos.tituloTelaTipoConsulta} />
        <Box tinted style={styles.box}>
          <Line strong text={textos.subtituloTelaTipoConsulta} style={styles.heading} />
          {tipos.data.map((tipo) => (
            <Button key={tipo.codigo} size="grande" Icon={Calendar} onPress={() => choose(tipo)}>
              {tipo.titulo}
            </Button>
          ))}
          <Line text={textos.textoInformativoTelaTipoConsulta} style={styles.note} />
        </Box>
      </ScrollView>
    </ScreenFrame>
  );
}

const Calendar = ({ fill }: { fill?: string }) => <SvgIcon name="calendar_today" width={20} height={20} fill={fill} />;

const block = { borderRadius: 10, marginTop: 15 };

const Skeleton = () => (
  <SkeletonPage>
    <BaseShimmer {...block} width="70%" height={40} />
    <BaseShimmer {...block} width="100%" height={20} />
    <BaseShimmer {...block} width="85%" height={20} />
    <BaseShimmer {...block} width="100%" height={200} />
  </SkeletonPage>
);

const getStyles = () =>
  StyleSheet.create({
    content: { gap: 20, paddingHorizontal: 15, paddingVertical: 20 },
    box: { gap: 14, paddingVertical: 20 },
    heading: { marginBottom: 4, fontSize: 16 },
    note: { marginTop: 4, fontSize: 12, lineHeight: 18 },
  });
