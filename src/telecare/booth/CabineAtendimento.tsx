import { StyleSheet, View } from 'react-native';
import { DinamicHeader, LoadingOpacity, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig, useFetchData } from '../../core/hooks';
import { store, useSelector } from '../../core/store';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { useWorkerSending } from '../../ui/hooks';
import { useStyles, windowWidth } from '../../ui/theme';
import { BoothBox, type DetalhesCabine } from './BoothBox';
import { getRotasCabineAtendimento } from './config';
import { getCabineAtendimento, getStore, gravarConsultaCabineAtendimento, isRecording } from './slice';

function toRequest(remetente: string) {
  const state = store.getState();
  const { data, paciente, dadosContato } = getStore(state);
  const rota = getRotasCabineAtendimento(state)?.cabineAtendimentoGravarConsulta;
  return gravarConsultaCabineAtendimento({ remetente, body: { idCabine: data.cabine, paciente, dadosContato }, rota });
}

/** Shows the booth whose code the camera has read. */
export function CabineAtendimento() {
  const styles = useStyles(getStyles);
  const config = useConfig(EnumFuncionalidade.CabineAtendimento);
  const idCabine = useSelector(getCabineAtendimento);
  const { sending, remetente, send } = useWorkerSending(isRecording);
  const request = useFetchData<DetalhesCabine>({
    ...config.route('cabineAtendimentoDetalhes'),
    payload: { idCabine },
    subject: idCabine,
  });

  return (
    <View style={styles.screen}>
      <ScreenFrame
        config={config}
        request={request}
        header={<DinamicHeader title="Cabine atendimento" />}
        skeleton={<Skeleton />}
      >
        {(cabine) => <BoothBox cabine={cabine} onRequest={() => send(toRequest(remetente))} />}
      </ScreenFrame>
      <LoadingOpacity carregando={sending} />
    </View>
  );
}

function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <SkeletonPage fullWidth>
      <View style={styles.skeleton}>
        <BaseShimmer width={windowWidth - 30} height={415} borderRadius={10} />
      </View>
    </SkeletonPage>
  );
}

const getStyles = () =>
  StyleSheet.create({
    screen: { flex: 1 },
    skeleton: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  });
