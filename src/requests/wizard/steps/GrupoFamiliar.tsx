import { BeneficiarioAcessoFuncionalidade } from '../../../components';
import type { StepRecord } from '../types';
import { useTemplateSolicitacao } from '../useTemplateSolicitacao';

export function ComponentGrupoFamiliarSolicitacao({ record }: { record: StepRecord }) {
  const { getPerfilFuncionalidade, setStepValue, goToNextStep } = useTemplateSolicitacao(record.step);
  return (
    <BeneficiarioAcessoFuncionalidade
      idFuncionalidade={String(record.idFuncionalidade ?? '')}
      perfilUsuario={getPerfilFuncionalidade}
      callback={(escolha) => {
        setStepValue(escolha);
        goToNextStep();
      }}
    />
  );
}
