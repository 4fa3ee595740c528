import { useEffect, useEffectEvent, useState } from 'react';
import { LoadingScreen } from '../../../components';
import { hasValidUser } from '../../../core/member/slice';
import { useSelector } from '../../../core/store';
import type { StepRecord } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';
import { ComponentFormularioSolicitacao } from './Formulario';

/** A member passes over it, unless that would send the request without a tap. */
export function ComponentIdentificacaoSolicitacao({ record }: { record: StepRecord }) {
  const { isBeforeClosing, goToNextStep } = useTemplateSolicitacao(record.step);
  const isLogged = useSelector(hasValidUser);
  const [isPassedOver] = useState(isLogged && !isBeforeClosing);

  const start = useEffectEvent(() => {
    if (isPassedOver) goToNextStep(true);
  });
  useEffect(() => start(), []);

  return isPassedOver ? <LoadingScreen /> : <ComponentFormularioSolicitacao record={record} />;
}
