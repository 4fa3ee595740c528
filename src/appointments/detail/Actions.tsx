import { useState } from 'react';
import { closeRoom } from '../../calls/rooms';
import { useAlert } from '../../core/alert';
import { isOffered } from '../../core/navigation/judged';
import { useIsRenewing } from '../../ui/feedback/Renewing';
import { useVeil } from '../../ui/overlays';
import { labelOf } from '../label';
import { hasStarted, showButtonCancelar, showButtonConfirmarConsulta, showButtonPresencaConfirmada } from '../rules';
import type { Agenda, ParametrosConsultas } from '../types';
import { successTitles, useAttendance } from '../useAttendance';
import { ActionItem, ActionRow, SelectCalendarModal } from '../views';

export interface ActionsProps {
  agenda: Agenda;
  parametros?: ParametrosConsultas;
  /** Shown beside a call. */
  isMeeting?: boolean;
}

/** During a call an alert replaces the success screen, and the room of a cancelled consultation closes. */
function useSuccessInCall(agenda: Agenda) {
  const { show } = useAlert();
  return (name: keyof typeof successTitles, { mensagem }: { mensagem?: string }) => {
    closeRoom(agenda.meeting?.idMeeting);
    show({ title: successTitles[name], message: mensagem, about: labelOf(agenda) });
  };
}

/** Saving, confirming and cancelling an open appointment. */
export function Actions({ agenda, parametros, isMeeting }: ActionsProps) {
  const [saving, setSaving] = useState(false);
  const openSuccess = useSuccessInCall(agenda);
  const attendance = useAttendance({
    confirmTitle: 'Confirmar presença',
    openSuccess: isMeeting ? openSuccess : undefined,
  });
  useVeil(attendance.loading);

  const { idAgenda, configuracoes } = agenda;
  const upcoming = !hasStarted(agenda.dataHora);
  const isRenewing = useIsRenewing();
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
        {due && (
          <ActionItem
            kind="confirm"
            separated={upcoming}
            disabled={!isOffered(`confirm ${idAgenda}`, isRenewing)}
            onPress={() => attendance.confirm(agenda)}
          />
        )}
        {confirmed && <ActionItem kind="confirmed" separated={upcoming} />}
        {showButtonCancelar(configuracoes, agenda.status) && isOffered(`cancel ${idAgenda}`, isRenewing) && (
          <ActionItem kind="cancel" separated={due || confirmed} onPress={() => attendance.cancel(agenda)} />
        )}
      </ActionRow>
    </>
  );
}
