import type { APSScreenProps } from '../routes';
import { RecordForm } from './RecordForm';

export function FormularioAtividade({ route }: APSScreenProps<'FormularioAtividade'>) {
  const { idFormulario, idAtividade, idAtendimento, idTipoAtendimento, idQuestionario } = route.params;
  return (
    <RecordForm
      key={idAtividade}
      idForm={idFormulario}
      rota="realizarAtividade"
      ids={{ idAtividade, idAtendimento, idTipoAtendimento, idQuestionario }}
      tituloSucesso="Atividade realizada com sucesso!"
    />
  );
}
