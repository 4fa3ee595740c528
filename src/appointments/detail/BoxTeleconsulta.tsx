import { getUtilizaTelecare } from '../../core/config/selectors';
import { useSelector } from '../../core/store';
import { getParametros } from '../config';
import { isStatusEncerrado, showBoxTeleconsultaEfetuada } from '../rules';
import type { Agenda } from '../types';
import { BoxMotivoCancelamento, TeleconsultaSummary } from '../views';
import { BoxTeleconsultaActions } from './BoxTeleconsultaActions';

export function BoxTeleconsulta({ agenda, isMeeting }: { agenda: Agenda; isMeeting?: boolean }) {
  const utilizaTelecare = useSelector(getUtilizaTelecare);
  const length = useSelector(getParametros)?.tempoExibicaoEntrarTeleconsulta;
  const { status } = agenda;
  const ended = isStatusEncerrado(status) || showBoxTeleconsultaEfetuada(agenda, length);

  if (utilizaTelecare && !ended && !isMeeting) return <BoxTeleconsultaActions agenda={agenda} />;
  return (
    <>
      <TeleconsultaSummary situacao={status?.descricao} cor={status?.cor} />
      {status?.motivo ? <BoxMotivoCancelamento motivo={status.motivo} /> : null}
    </>
  );
}
