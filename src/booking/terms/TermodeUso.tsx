import { type ReactNode, useEffect, useState } from 'react';
import { Breadcrumbs, useConfigConsultas } from '../../appointments';
import { DinamicHeader, RenderTermo, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useBookingNavigation } from '../routes';

interface TermodeUsoProps {
  /** The setting that holds the id of the terms for this kind of booking. */
  parametro: 'idTermoUsoConsultaPresencial' | 'idTermoUsoConsultaVideo' | 'idTermoUsoProntoAtendimento';
  /** Shown instead of the terms, which load only once it is gone. */
  intro?: ReactNode;
  next: 'SelecaoPaciente' | 'RequestMeetingPermissionScreen';
}

/** The first step of every booking. */
export function TermodeUso({ parametro, intro, next }: TermodeUsoProps) {
  const navigation = useBookingNavigation();
  const config = useConfigConsultas();
  const [accepted, setAccepted] = useState(false);

  // `next` can change while the acceptance is being sent, so it is read when the answer arrives.
  useEffect(() => {
    if (accepted) navigation.replace(next);
  }, [accepted, navigation, next]);

  const header = (
    <>
      <DinamicHeader title="Termos de uso" />
      <Breadcrumbs activeStep={{ step: 1, name: 'Termo de uso' }} />
    </>
  );
  if (intro && config.configurado) return intro;
  return (
    <ScreenFrame config={config} header={header}>
      <RenderTermo
        readOnly={false}
        idTermo={config.parametrosFuncionalidade?.[parametro]}
        idFuncionalidade={EnumFuncionalidade.MinhasConsultas}
        callbackAceito={() => setAccepted(true)}
        callbackRecusa={() => navigation.isFocused() && navigation.goBack()}
      />
    </ScreenFrame>
  );
}
