import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStackNavigation } from '../../core/navigation/routes';
import { useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useIsMounted } from '../../ui/hooks/useIsMounted';
import { limpaFluxo, setConfiguracoesAgenda, setTipoAgenda } from '../booking/actions';
import { closeOlderBooking } from '../booking/flow';
import {
  getConfigMinhasConsultas,
  getQuestionarioProntoAtendimento,
  getUtilizaSelecaoEspecialidadesPA,
} from '../config';
import type { ConsultasRoutes } from '../routes';
import { mainTrail, shortUrgentTrail, urgentTrail, useBreadcrumbs } from '../trail/useBreadcrumbs';
import { type ConfiguracoesAgenda, enumIDTipoConsulta } from '../types';

/** A kind of booking, by the route of its stack. */
export type BookingKind = 'ProntoAtendimento' | 'ConsultaPresencial' | 'Teleconsulta';

type Permissions = Talvez<ConfiguracoesAgenda>;

const SKELETON_MS = 800;

const terms = { screen: 'TermoUso' } as const;

/** Empties the booking state and sets the type and the trail of a kind. */
function usePrepare(configuracoesAgenda: Permissions) {
  const dispatch = useDispatch();
  const trail = useBreadcrumbs();
  const asksSpecialty = useSelector(getUtilizaSelecaoEspecialidadesPA);
  const asksQuestions = useSelector(getQuestionarioProntoAtendimento);

  return (kind: BookingKind) => {
    dispatch(limpaFluxo());
    dispatch(setConfiguracoesAgenda(configuracoesAgenda));
    if (kind === 'ProntoAtendimento') {
      const steps = asksSpecialty ? urgentTrail : shortUrgentTrail;
      // The questions are the last step.
      return trail.init(asksQuestions ? steps : steps.slice(0, -1));
    }
    const descricao = kind === 'Teleconsulta' ? 'Teleconsulta' : 'Consulta presencial';
    trail.init(mainTrail);
    if (kind === 'ConsultaPresencial') trail.updateOption({ step: 0, name: descricao });
    dispatch(setTipoAgenda({ id: enumIDTipoConsulta[descricao], descricao }));
  };
}

/** Starts a booking when the member presses its button. An `automatic` kind starts at once and replaces this screen. */
export function useStartBooking(configuracoesAgenda: Permissions, automatic?: BookingKind) {
  const navigation = useStackNavigation<ConsultasRoutes>();
  const configuration = useSelector(getConfigMinhasConsultas);
  const prepare = usePrepare(configuracoesAgenda);
  const isMounted = useIsMounted();
  const isReplaced = useRef(false);
  const [waiting, setWaiting] = useState(true);

  const startAtOnce = useEffectEvent((kind: BookingKind) => {
    if (!closeOlderBooking()) return;
    isReplaced.current = true;
    prepare(kind);
    navigation.replace(kind, terms);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: another configuration begins anew too.
  useEffect(() => {
    setWaiting(true);
    if (automatic && !isReplaced.current) startAtOnce(automatic);
    setTimeout(() => isMounted() && setWaiting(false), SKELETON_MS);
  }, [automatic, configuration]);

  const start = (kind: BookingKind) => {
    if (!closeOlderBooking()) return;
    prepare(kind);
    navigation.navigate(kind, terms);
  };
  return { waiting, start };
}
