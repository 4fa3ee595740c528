import type { StyleProp, ViewStyle } from 'react-native';
import { getTextoBotaoEntrarConsulta, getTextoBotaoSalaEspera } from '../../calls/texts';
import { Button } from '../../components';
import { navigate } from '../../core/navigation/service';
import { useSelector } from '../../core/store';
import { SvgIcon } from '../../ui/icons';
import { getParametros } from '../config';
import { isLive } from '../rules';
import type { Agenda, Minutos } from '../types';

interface WaitingRoomButtonProps {
  live: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

/** The button into a teleconsultation. The caller knows whether that has begun, and opens it. */
export function WaitingRoomButton({ live, style, onPress }: WaitingRoomButtonProps) {
  const label = useSelector(live ? getTextoBotaoEntrarConsulta : getTextoBotaoSalaEspera);
  return (
    <Button
      size="pequeno"
      variant={live ? 'principal' : 'secundarioBorda'}
      Icon={({ fill }) => <SvgIcon name="videocam" width={16} height={16} fill={fill} />}
      style={style}
      onPress={onPress}
    >
      {label}
    </Button>
  );
}

type ButtonTeleconsultaProps = Pick<Agenda, 'idAgenda' | 'dataHora' | 'dataTermino' | 'meeting'> &
  Pick<WaitingRoomButtonProps, 'style'> & { tempoExibicaoBotaoTeleconsulta?: Minutos };

export function ButtonTeleconsulta({ idAgenda, meeting, style, ...times }: ButtonTeleconsultaProps) {
  const configured = useSelector(getParametros)?.tempoExibicaoEntrarTeleconsulta;
  const params = { idMeeting: meeting?.idMeeting, idAgenda };
  return (
    <WaitingRoomButton
      live={isLive(times, times.tempoExibicaoBotaoTeleconsulta || configured)}
      style={style}
      onPress={() => navigate('TelecareStack', { screen: 'SalaEsperaTelecare', params })}
    />
  );
}
