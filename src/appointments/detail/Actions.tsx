import { useEffect, useState } from 'react';
import { useStackNavigation } from '../../core/navigation/routes';
import { useLoadingOpacity } from '../../ui/overlays';
import type { ConsultasRoutes } from '../routes';
import { hasStarted, showButtonCancelar, showButtonConfirmarConsulta, showButtonPresencaConfirmada } from '../rules';
import type { Agenda, ParametrosConsultas } from '../types';
import { openSuccess, useAttendance } from '../useAttendance';
import { ActionItem, ActionRow, SelectCalendarModal } from '../views';

export interface ActionsProps {
  agenda: Agenda;
  parametros?: ParametrosConsultas;
  /** Shown beside a call. */
  isMeeting?: boolean;
}

/** Others use the same veil, so it is lifted only by whoever laid it. */
function useVeil(loading: boolean) {
  const { showLoading, hideLoading } = useLoadingOpacity();
  useEffect(() => {
    if (!loading) return;
    showLoading();
    return hideLoading;
  }, [loading, showLoading, hideLoading]);
}

/** Saving, confirming and cancelling an open appointment. */
export function Actions({ agenda, parametros, isMeeting }: ActionsProps) {
  const navigation = useStackNavigation<ConsultasRoutes>();
  const [saving, setSaving] = useState(false);
  const attendance = useAttendance({
    confirmTitle: 'Confirmar presença',
    // A call has no success screen.
    onSuccess: isMeeting ? undefined : (screen, params) => navigation.dispatch(openSuccess(screen, params)),
  });
  useVeil(attendance.loading);

  const { idAgenda, configuracoes } = agenda;
  const upcoming = !hasStarted(agenda.dataHora);
  const due = showButtonConfirmarConsulta({ ...parametros, agenda, isMeeting });
  const confirmed = showButtonPresencaConfirmada(configuracoes);

  return (
    <>
      <SelectCalendarModal
        especialidade={agenda.especialidade?.descricao}
        nomeProfissional={agenda.profissional?.descricao}
        data={agenda.dataHora}
        visible={saving}
        onClose={() => setSaving(false)}
      />
      <ActionRow>
        {upcoming && <ActionItem kind="save" onPress={() => setSaving(true)} />}
        {due && <ActionItem kind="confirm" separated={upcoming} onPress={() => attendance.confirm(idAgenda)} />}
        {confirmed && <ActionItem kind="confirmed" separated={upcoming} />}
        {showButtonCancelar(configuracoes, agenda.status) && (
          <ActionItem kind="cancel" separated={due || confirmed} onPress={() => attendance.cancel(idAgenda)} />
        )}
      </ActionRow>
    </>
  );
}
