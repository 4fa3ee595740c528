import { useFullScreenIntent, useMeetingPermissions } from '../../calls/permissions';
import { useSelector } from '../../core/store';
import { IntoProntoAtendimento } from './introductions';
import { TermodeUso } from './TermodeUso';

export function TermoUsoProntoAtendimento() {
  const isFirstAccess = useSelector((state) => state.intro.prontoAtendimento.primeroAcesso);
  const { hasPermission } = useMeetingPermissions();
  const { fullScreenPermission } = useFullScreenIntent();
  return (
    <TermodeUso
      parametro="idTermoUsoProntoAtendimento"
      intro={isFirstAccess && <IntoProntoAtendimento />}
      next={hasPermission && fullScreenPermission ? 'SelecaoPaciente' : 'RequestMeetingPermissionScreen'}
    />
  );
}
