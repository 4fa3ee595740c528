import { useSelector } from '../../../core/store';
import type { Periodo } from '../../../ui/calendar';
import { formatValorMonetario } from '../model/amounts';
import { MonthBand } from '../month/MonthBand';
import { getParametroPermiteNavegarProximosPeriodos } from '../selectors';
import type { ExtratoDashboard } from './extrato';

interface DateHeaderProps {
  extrato: ExtratoDashboard;
  callback: (periodo: Periodo) => void;
}

/** Names the month that the operator answered for, which need not be the one that was asked. */
export function DateHeader({ extrato, callback }: DateHeaderProps) {
  const permiteProximosPeriodos = useSelector(getParametroPermiteNavegarProximosPeriodos);
  const { dataInicioPeriodoApuracao, valorCoparticipacao: total, versaoConfiguracaoIntegracao } = extrato;
  return (
    <MonthBand
      dia={dataInicioPeriodoApuracao}
      total={total === undefined ? 'R$ -' : formatValorMonetario(total, versaoConfiguracaoIntegracao)}
      permiteProximosPeriodos={permiteProximosPeriodos}
      tituloHistorico="Histórico de Coparticipação"
      callback={callback}
    />
  );
}
