import { useEffect, useEffectEvent, useState } from 'react';
import { BeneficiarioAcessoFuncionalidade, ErrorComponent, LoadingScreen, RenderTermo } from '../../../components';
import { hasValidUser } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import type { ResponseApi } from '../../../core/types';
import { useSettled } from '../../../platform/touch/settled';
import { hasEntradasMultiplas } from '../accessors';
import { ButtonSolicitacao } from '../ButtonSolicitacao';
import { EnumTipoStepSolicitacao, type StepRecord, type StepValue } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';
import { ComponentFormularioSolicitacao } from './Formulario';
import { ComponentMultiplasEntradasSolicitacao } from './MultiplasEntradas';
import { ComponentTipoSolicitacao } from './TipoSolicitacao';

/** A tap at a name opens the next step, but never sends the request. In the last step it only chooses. */
function ComponentGrupoFamiliarSolicitacao({ record }: { record: StepRecord }) {
  const { isBeforeClosing, getPerfilFuncionalidade, setStepValue, goToNextStep } = useTemplateSolicitacao(record.step);
  const whenSettled = useSettled();
  const goOn = whenSettled((escolha: StepValue) => {
    setStepValue(escolha);
    goToNextStep();
  });
  const { data = {} } = record;
  return (
    <>
      <BeneficiarioAcessoFuncionalidade
        idFuncionalidade={String(record.idFuncionalidade ?? '')}
        perfilUsuario={getPerfilFuncionalidade}
        callback={isBeforeClosing ? setStepValue : goOn}
        escolhido={isBeforeClosing ? data : undefined}
      />
      {isBeforeClosing && (
        <ButtonSolicitacao
          step={record.step}
          disabled={!data.chaveUnica && !data.numeroContrato}
          callback={goToNextStep}
        />
      )}
    </>
  );
}

/** Members skip this step, unless that would send the request without a tap. */
function ComponentIdentificacaoSolicitacao({ record }: { record: StepRecord }) {
  const { isBeforeClosing, goToNextStep } = useTemplateSolicitacao(record.step);
  const isLogged = useSelector(hasValidUser);
  const [isPassedOver] = useState(isLogged && !isBeforeClosing);

  const start = useEffectEvent(() => {
    if (isPassedOver) goToNextStep(true);
  });
  useEffect(() => start(), []);

  return isPassedOver ? <LoadingScreen /> : <ComponentFormularioSolicitacao record={record} />;
}

/**
 * Accepting the terms opens the next step, but never sends the request. In the last step it shows the button for that.
 */
function ComponentTermoDeUsoSolicitacao({ record }: { record: StepRecord }) {
  const { isBeforeClosing, goToNextStep, voltar } = useTemplateSolicitacao(record.step);
  const [accepted, setAccepted] = useState<'now' | 'earlier'>();

  const onAccepted = (recorded?: ResponseApi) =>
    isBeforeClosing ? setAccepted(recorded ? 'now' : 'earlier') : goToNextStep(true);

  return (
    <>
      <RenderTermo
        // Terms that were accepted earlier hide themselves. The new key mounts them again, so that they can be read.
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

/** The body of a step, by its kind. */
export function handlerComponent(record: StepRecord) {
  switch (record.tipo) {
    case EnumTipoStepSolicitacao.grupoFamiliar:
      return <ComponentGrupoFamiliarSolicitacao record={record} />;
    case EnumTipoStepSolicitacao.tipoSolicitacao:
      return <ComponentTipoSolicitacao record={record} />;
    case EnumTipoStepSolicitacao.formulario:
      if (hasEntradasMultiplas(record.formulario)) return <ComponentMultiplasEntradasSolicitacao record={record} />;
      return <ComponentFormularioSolicitacao record={record} />;
    case EnumTipoStepSolicitacao.termoDeUso:
      return <ComponentTermoDeUsoSolicitacao record={record} />;
    case EnumTipoStepSolicitacao.identificacao:
      return <ComponentIdentificacaoSolicitacao record={record} />;
    default:
      return <ErrorComponent />;
  }
}
