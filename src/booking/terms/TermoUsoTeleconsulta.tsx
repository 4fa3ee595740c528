import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useBreadcrumbs, videoTrail } from '../../appointments';
import { getUtilizaTelecare } from '../../core/config/selectors';
import { useSelector } from '../../core/store';
import { IntroTeleconsulta } from './introductions';
import { TermodeUso } from './TermodeUso';

export function TermoUsoTeleconsulta() {
  const { init } = useBreadcrumbs();
  const isFirstAccess = useSelector((state) => state.intro.teleconsulta.primeroAcesso);
  const usesTelecare = useSelector(getUtilizaTelecare);
  useFocusEffect(useCallback(() => init(videoTrail), [init]));
  return (
    <TermodeUso
      parametro="idTermoUsoConsultaVideo"
      intro={isFirstAccess && <IntroTeleconsulta />}
      next={usesTelecare ? 'RequestMeetingPermissionScreen' : 'SelecaoPaciente'}
    />
  );
}
