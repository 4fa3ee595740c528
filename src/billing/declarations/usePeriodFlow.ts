import { formatToApiDateFromDate, parseDate } from '../../core/helpers/dates';
import { useStackNavigation } from '../../core/navigation/routes';
import { useAskForPeriod } from '../../ui/calendar/useAskForPeriod';
import type { DeclaracaoRoutes } from './routes';
import type { TipoDeclaracao } from './types';

const toApiDate = (dia: string) => formatToApiDateFromDate(parseDate(dia));

/** Asks for a period, and opens the declaration of a type for it when the picker has closed. */
export function usePeriodFlow() {
  const navigation = useStackNavigation<DeclaracaoRoutes>();
  const askForPeriod = useAskForPeriod();

  return (idTipoDeclaracao: TipoDeclaracao['idTipoDeclaracao']) => {
    const maxDate = formatToApiDateFromDate(new Date());
    askForPeriod({ maxMesesFuturo: 0, dataInicial: null, dataFinal: null, maxDate }, ({ dataInicial, dataFinal }) =>
      navigation.navigate('DeclaracaoPdf', {
        idTipoDeclaracao,
        dataInicial: toApiDate(dataInicial),
        dataFinal: toApiDate(dataFinal),
      }),
    );
  };
}
