import { useIsFocused } from '@react-navigation/native';
import { DinamicHeader, ScreenFrame } from '../../components';
import { useFetchData } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import { useScrolledHeader } from '../../ui/header';
import { useConfigConsultas } from '../config';
import type { ConsultasRoutes } from '../routes';
import type { Agenda } from '../types';
import { DetalheAgenda, formatTitulo } from './DetalheAgenda';
import { DetalheSkeleton } from './DetalheSkeleton';

/** The frame takes an answer without a record for a failure. */
const withPatient = (agenda: Talvez<Agenda>) => (agenda?.paciente ? agenda : null);

/** @lazy */
export function DetalheConsulta({ route }: StackScreenProps<ConsultasRoutes, 'Detalhe_53'>) {
  const idAgenda = route.params.idAgenda || route.params.idRegistro;
  const isFocused = useIsFocused();
  const config = useConfigConsultas();
  const scrolled = useScrolledHeader();
  const detalhe = config.route('detalheConsulta');
  const request = useFetchData({
    ...detalhe,
    // Loads at every focus, and again when the routes come to say something else.
    configurado: isFocused && detalhe.rota && JSON.stringify(config.rotasFuncionalidade),
    subject: idAgenda,
    payload: { idAgenda },
    formatPayloadEntrada: withPatient,
  });

  return (
    <ScreenFrame
      config={config}
      request={{ ...request, fetchData: request.refresh }}
      scrolled={scrolled}
      header={<DinamicHeader title={formatTitulo(request.data)} showLine={scrolled.header.showLine} />}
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
