import { useConfigConsultas } from '../../../appointments/config';
import type { ListaAgendas } from '../../../appointments/types';
import { useAttendance } from '../../../appointments/useAttendance';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { openList, openStack } from '../../../core/functionalities/openStack';
import { addMonthsFromToday, subMonthsFromToday } from '../../../core/helpers/dates';
import { asList, toNumber } from '../../../core/helpers/values';
import type { Talvez } from '../../../core/types';
import { SlotFrame } from '../../frame/SlotFrame';
import { useSlot } from '../../frame/useSlot';
import type { SlotProps } from '../../types';
import { NextAppointments } from './NextAppointments';

const DEFAULT_MONTHS = 6;

const toData = (answer: Talvez<ListaAgendas>) => ({
  agendas: asList(answer?.agendas),
  configuracoesAgenda: answer?.configuracoes,
});

/** Loads the functionality's configuration. A slot that has no routes uses those of the functionality. */
function OwnRoutes() {
  useConfigConsultas();
  return null;
}

export function MinhasConsultasRiruViv({ config }: SlotProps) {
  const { rotas, parametros, funcionalidadeVinculadaConfig } = config;
  const months = toNumber(funcionalidadeVinculadaConfig?.parametros?.rangeDataListaConsultas, DEFAULT_MONTHS);
  const slot = useSlot({
    idFuncionalidade: EnumFuncionalidade.MinhasConsultas,
    rota: rotas?.listaConsultas,
    payload: { dataInicial: subMonthsFromToday(months), dataFinal: addMonthsFromToday(months) },
    formatPayloadEntrada: toData,
    quiet: true,
  });
  const { loading, confirm, cancel } = useAttendance({
    rotas,
    openSuccess: (screen, params) => openStack('MinhasConsultas', { screen, params }),
  });

  return (
    <>
      {!(rotas?.confirmarConsulta && rotas.cancelarConsulta) && <OwnRoutes />}
      <SlotFrame
        slot={slot}
        skeletonHeight={197}
        busy={loading}
        titulo={parametros?.titulo}
        linkLabel={parametros?.textos?.textoBotaoListarConsultas}
        onOpenList={
          (parametros?.exibeBotaoListarConsultas ?? true)
            ? () => openList('MinhasConsultas', { refresh: false })
            : undefined
        }
      >
        {(data) => <NextAppointments {...data} config={config} onConfirm={confirm} onCancel={cancel} />}
      </SlotFrame>
    </>
  );
}
