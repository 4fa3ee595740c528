import { MonthBand } from '../../billing';
import type { Talvez } from '../../core/types';
import { useAskForPeriod } from '../../ui/calendar/useAskForPeriod';
import type { Extrato, Filtros } from './types';

interface DateHeaderProps {
  extrato: Extrato;
  filtros: Filtros;
  callback: (filtros: Filtros) => void;
  maxMesesFuturo?: Talvez<number>;
  maxMesesPassado?: Talvez<number>;
  textoLoadingMeses?: string;
}

/** Names the month that the operator answered for, or the period that the member picked. */
export function DateHeader({ extrato, filtros, callback, ...picker }: DateHeaderProps) {
  const askForPeriod = useAskForPeriod();
  const params = {
    maxMesesFuturo: picker.maxMesesFuturo ?? 0,
    maxMesesPassado: picker.maxMesesPassado ?? 24,
    textoLoadingMeses: picker.textoLoadingMeses,
    dataInicial: null,
    dataFinal: null,
  };
  const openCalendar = () => askForPeriod(params, (periodo) => callback({ ...periodo, filtroPorPeriodo: true }));

  return (
    <MonthBand
      dia={extrato.dataInicioPeriodoApuracao}
      tituloHistorico="Histórico de utilização"
      callback={callback}
      periodoPersonalizado={filtros.filtroPorPeriodo ? filtros : undefined}
      onSelecionarPeriodo={openCalendar}
    />
  );
}
