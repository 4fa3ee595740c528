import { EnumFuncionalidade } from '../../core/functionalities/ids';
import type { Outcome } from '../../core/navigation/outcome';
import type { Talvez } from '../../core/types';
import type { APSScreenProps } from '../routes';
import { post, toProgrammeFailure } from '../send';
import { FormScreen } from './FormScreen';

interface RecordFormProps {
  idForm: Talvez<string>;
  rota: 'realizarAtividade' | 'indicadoresResposta';
  /** The ids of what the answers belong to. In the request they come before the answers. */
  ids: object;
  tituloSucesso: string;
}

/** The form of an activity or of an indicator. The success screen replaces it. */
function RecordForm({ idForm, rota, ids, tituloSucesso }: RecordFormProps) {
  const record = async (formData: object[]): Promise<Outcome> => {
    const { data, error } = await post<{ mensagem?: string }>(rota, { ...ids, formData });
    if (error) return { ...toProgrammeFailure(error), inDoubt: 'Suas respostas podem ter sido registradas' };
    const params = { titulo: tituloSucesso, mensagem: data?.mensagem };
    return {
      done: { title: tituloSucesso, message: data?.mensagem },
      result: { name: 'SucessoRegistroIndicador', params, closes: 'screen' },
      // Only an activity changes other screens: those that show a measure load again on each return anyway.
      changes: rota === 'realizarAtividade' ? EnumFuncionalidade.APS : undefined,
    };
  };
  return <FormScreen title="Formulário" idForm={idForm} button="ENVIAR" onSend={record} />;
}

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

export function FormularioIndicador({ route }: APSScreenProps<'FormularioIndicador'>) {
  const { idFormulario, codigo } = route.params.indicador;
  return (
    <RecordForm
      key={codigo}
      idForm={idFormulario}
      rota="indicadoresResposta"
      ids={{ codigoIndicador: codigo }}
      tituloSucesso="Indicador atualizado com sucesso!"
    />
  );
}
