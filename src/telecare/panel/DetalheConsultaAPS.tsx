import { isSalaEspera } from '../../calls/meeting';
import { getTextoAguardandoAtendimentoSalaEsperaAPS, getTextoTeleconsultaIniciadaAPS } from '../../calls/texts';
import { useSelector } from '../../core/store';
import { AgendaAPSComponent, type AtividadeDetalhe, toAgendaParams, useAtividadeDaChamada } from '../../primarycare';
import { MiniScreen } from './MiniScreen';
import { type PanelProps, useLoadingReport } from './panelProps';
import { Sheet } from './Sheet';
import { CompactView, ExpandedView } from './views';

/** The panel of a consultation in the primary-care programme. Draws nothing until the consultation has loaded. */
export function DetalheConsultaAPS({
  idAtividade,
  meetingType,
  ...host
}: PanelProps & { idAtividade: string | number }) {
  const waiting = useSelector(getTextoAguardandoAtendimentoSalaEsperaAPS) || 'Aguardando médico...';
  const started = useSelector(getTextoTeleconsultaIniciadaAPS) || 'Teleconsulta iniciada';
  const { data: atividade, loading, error } = useAtividadeDaChamada(idAtividade);
  useLoadingReport(loading, host.callbackLoading);

  const agenda = atividade?.agenda;
  if (loading || error || !agenda) return null;
  return (
    <Sheet
      onChange={host.callbackDetalheFullScreen}
      full={(toggle) => <AgendaFullScreenAPS atividade={atividade} closeSliding={toggle} />}
      compact={(toggle) => (
        <CompactView title={isSalaEspera(meetingType) ? waiting : started} onExpand={toggle}>
          <MiniScreen agenda={agenda} />
        </CompactView>
      )}
    />
  );
}

function AgendaFullScreenAPS({ atividade, closeSliding }: { atividade: AtividadeDetalhe; closeSliding: () => void }) {
  const { agenda, ...about } = toAgendaParams(atividade);
  return (
    <ExpandedView onClose={closeSliding}>
      {agenda && <AgendaAPSComponent agenda={agenda} {...about} isMeeting />}
    </ExpandedView>
  );
}
