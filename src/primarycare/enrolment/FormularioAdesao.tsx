import { useSelector } from '../../core/store';
import { getFormularios, getParametros, getTextos } from '../config';
import { FormScreen } from '../form/FormScreen';
import type { APSScreenProps } from '../routes';
import { send } from '../send';

/** What is missing or no number travels as null. */
const toId = (id?: string | number) => Number(id ?? Number.NaN);

export function FormularioAdesao2({ navigation }: APSScreenProps<'FormularioAdesao'>) {
  const { idTipoAtendimento, idQuestionario } = useSelector(getParametros);
  const { idFormularioAdesao } = useSelector(getFormularios);
  const { textoBotaoFormularioAdesao } = useSelector(getTextos);

  const enrol = async (formData: object[]) => {
    const questionario = { idTipoAtendimento: toId(idTipoAtendimento), idQuestionario: toId(idQuestionario), formData };
    const { status, data } = await send<{ protocolo?: string }>('inscricao', { questionarios: [questionario] });
    if (status) navigation.navigate('EncerramentoAdesao', { data });
  };
  return (
    <FormScreen
      title="Formulário de adesão"
      idForm={idFormularioAdesao}
      button={textoBotaoFormularioAdesao}
      onSend={enrol}
    />
  );
}
