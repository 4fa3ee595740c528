import { StyleSheet, View } from 'react-native';
import { DinamicHeader, ProtocoloComponent, ScreenFrame } from '../../components';
import { getRouteParams, type ScreenProps } from '../../core/functionalities/routeParams';
import { useFetchData } from '../../core/hooks';
import { isOffered } from '../../core/navigation/judged';
import { useSelector } from '../../core/store';
import { useSettled } from '../../platform/touch/settled';
import { IconButton } from '../../ui/button';
import { UpperPart } from '../../ui/layout';
import { CardSolicitacao } from '../../ui/lists';
import { ListByContratoSkeleton } from '../../ui/records';
import { getColors, getCorBotaoNegativo, useStyles } from '../../ui/theme';
import type { DetalheSolicitacaoParams } from '../lists/routes';
import type { DetalheOcorrencia } from '../types';
import { Tabs } from './Tabs';
import { useCancelamento } from './useCancelamento';

export function DetalheSolicitacao(props: ScreenProps<DetalheSolicitacaoParams>) {
  const { idOcorrencia, idRegistro, idFuncionalidade, titulo } = getRouteParams(props);
  const request = {
    idOcorrencia: String(idOcorrencia || idRegistro || ''),
    idFuncionalidade: String(idFuncionalidade ?? ''),
  };
  // A notification can name another request while this one is open, or the same one in another functionality.
  return <Detalhe key={JSON.stringify(request)} {...request} titulo={titulo} />;
}

const rota = { urlBase: 'detalheSolicitacao', path: '', metodo: 'GET' };

interface DetalheProps {
  idOcorrencia: string;
  idFuncionalidade: string;
  titulo?: string;
}

function Detalhe({ idOcorrencia, idFuncionalidade, titulo }: DetalheProps) {
  const styles = useStyles(getStyles);
  const negative = useSelector(getCorBotaoNegativo);
  const header = { id_ocorrencia: idOcorrencia, id_funcionalidade: idFuncionalidade };
  const request = useFetchData<DetalheOcorrencia>({
    configurado: true,
    idFuncionalidade,
    rota,
    header,
    renewsOnReturnTo: 'screen',
  });
  const { loading, error, data, isRenewing } = request;

  const askToCancel = useCancelamento({ idOcorrencia, idFuncionalidade });
  const whenSettled = useSettled(loading);
  const idStatus = !loading && !error && data?.permite_cancelamento ? (data.id_status_cancelamento ?? '') : '';
  const renderCancel = () =>
    idStatus !== '' &&
    isOffered(`cancel request ${idOcorrencia}`, isRenewing) && (
      <IconButton
        icon="block"
        label="Cancelar solicitação"
        color={negative}
        onPress={whenSettled(() => askToCancel(idStatus))}
      />
    );

  return (
    <ScreenFrame
      request={request}
      header={<DinamicHeader showLine title={titulo || 'Detalhe da Solicitação'} renderRightButton={renderCancel} />}
      skeleton={
        <View style={styles.skeleton}>
          <ListByContratoSkeleton />
        </View>
      }
    >
      {(detalhe) => (
        <>
          <UpperPart style={styles.summary}>
            <CardSolicitacao
              item={detalhe}
              exibeProtocolo={false}
              exibeBeneficiario={false}
              backgroundColor={getColors().cinzaF6}
            />
            <ProtocoloComponent protocolo={detalhe.protocolo} backgroundColor={getColors().cinzaF6} />
          </UpperPart>
          <Tabs idOcorrencia={idOcorrencia} idFuncionalidade={idFuncionalidade} detalhe={detalhe} />
        </>
      )}
    </ScreenFrame>
  );
}

const getStyles = () =>
  StyleSheet.create({
    skeleton: { flex: 1, paddingTop: 15 },
    summary: { paddingHorizontal: 15, paddingTop: 15, paddingBottom: 10 },
  });
