import { StyleSheet } from 'react-native';
import {
  isLive,
  pickTextoTeleconsulta,
  TeleconsultaActions,
  TeleconsultaSummary,
  WaitingRoomButton,
} from '../../appointments';
import { getUtilizaTelecare } from '../../core/config/selectors';
import { navigate } from '../../core/navigation/service';
import { useSelector } from '../../core/store';
import { useTextSize } from '../../platform/text/size';
import { useStyles } from '../../ui/theme';
import { getParametros, getTextos } from '../config';
import { showTeleconsultaActions } from './rules';
import type { AgendaAPS, AgendaDaAtividade } from './types';

const BUTTON_WIDTH = 180;

export function BoxTeleconsulta({ agenda, status }: Pick<AgendaDaAtividade, 'agenda' | 'status'>) {
  const utilizaTelecare = useSelector(getUtilizaTelecare);
  const parametros = useSelector(getParametros);
  if (showTeleconsultaActions({ ...parametros, agenda, utilizaTelecare }))
    return <BoxTeleconsultaActions agenda={agenda} />;
  return <TeleconsultaSummary situacao={status?.descricao} />;
}

function BoxTeleconsultaActions({ agenda }: { agenda: AgendaAPS }) {
  const parametros = useSelector(getParametros);
  const textos = useSelector(getTextos);
  const moment = { dataHora: agenda.dataHora, live: isLive(agenda, parametros.tempoExibicaoEntrarTeleconsulta) };
  const texto = pickTextoTeleconsulta(moment, parametros.minutoExibicaotextoDetalheTeleconsultaBreve);
  return (
    <TeleconsultaActions {...moment} texto={textos[texto]}>
      <ButtonTeleconsulta dataHora={agenda.dataHora} dataTermino={agenda.dataTermino} meeting={agenda.meeting} />
    </TeleconsultaActions>
  );
}

/** Opens the waiting room with the meeting's id alone, by which the waiting room finds the activity. */
function ButtonTeleconsulta({ meeting, ...times }: Pick<AgendaAPS, 'dataHora' | 'dataTermino' | 'meeting'>) {
  const styles = useStyles(getStyles);
  const textSize = useTextSize();
  const { tempoExibicaoEntrarTeleconsulta } = useSelector(getParametros);
  const params = { idMeeting: meeting?.idMeeting };
  return (
    <WaitingRoomButton
      live={isLive(times, tempoExibicaoEntrarTeleconsulta)}
      style={[styles.button, { width: BUTTON_WIDTH * textSize }]}
      onPress={() => navigate('TelecareStack', { screen: 'SalaEsperaTelecare', params })}
    />
  );
}

const getStyles = () => StyleSheet.create({ button: { maxWidth: '100%', marginTop: 15, paddingHorizontal: 3 } });
