import { ErrorComponent } from '../../../components';
import { hasEntradasMultiplas } from '../accessors';
import { EnumTipoStepSolicitacao, type StepRecord } from '../types';
import { ComponentFormularioSolicitacao } from './Formulario';
import { ComponentGrupoFamiliarSolicitacao } from './GrupoFamiliar';
import { ComponentIdentificacaoSolicitacao } from './Identificacao';
import { ComponentMultiplasEntradasSolicitacao } from './MultiplasEntradas';
import { ComponentTermoDeUsoSolicitacao } from './TermoDeUso';
import { ComponentTipoSolicitacao } from './TipoSolicitacao';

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
