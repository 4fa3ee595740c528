import { useState } from 'react';
import { RenderTermo } from '../../../components';
import type { ResponseApi } from '../../../core/types';
import { ButtonSolicitacao } from '../ButtonSolicitacao';
import type { StepRecord } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';

/** Acceptance moves on, but never sends: before the closing step it brings the button that does. */
export function ComponentTermoDeUsoSolicitacao({ record }: { record: StepRecord }) {
  const { isBeforeClosing, goToNextStep, voltar } = useTemplateSolicitacao(record.step);
  const [accepted, setAccepted] = useState<'now' | 'earlier'>();

  const onAccepted = (recorded?: ResponseApi) =>
    isBeforeClosing ? setAccepted(recorded ? 'now' : 'earlier') : goToNextStep(true);

  return (
    <>
      <RenderTermo
        // Terms that were accepted earlier hide themselves; drawn anew, they are there to read.
        key={String(accepted === 'earlier')}
        idTermo={record.idTermosUso}
        readOnly={Boolean(accepted)}
        callbackAceito={onAccepted}
        callbackRecusa={() => voltar()}
      />
      {accepted && <ButtonSolicitacao step={record.step} callback={goToNextStep} />}
    </>
  );
}
