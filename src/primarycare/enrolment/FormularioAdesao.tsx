import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { toNumber } from '../../core/helpers/values';
import type { Outcome } from '../../core/navigation/outcome';
import { useSelector } from '../../core/store';
import { getFormularios, getParametros, getTextos } from '../config';
import { FormScreen } from '../form/FormScreen';
import { post, toProgrammeFailure } from '../send';

/** NaN if the id is missing or not a number, which JSON writes as null. */
const toId = (id?: string | number) => toNumber(id, Number.NaN);

export function FormularioAdesao2() {
  const { idTipoAtendimento, idQuestionario } = useSelector(getParametros);
  const { idFormularioAdesao } = useSelector(getFormularios);
  const { textoBotaoFormularioAdesao, tituloSucessoAdesao, textoSucessoAdesao } = useSelector(getTextos);

  const enrol = async (formData: object[]): Promise<Outcome> => {
    const questionario = { idTipoAtendimento: toId(idTipoAtendimento), idQuestionario: toId(idQuestionario), formData };
    const { data, error } = await post<{ protocolo?: string }>('inscricao', { questionarios: [questionario] });
    if (error) return { ...toProgrammeFailure(error), inDoubt: 'Sua adesão pode ter sido registrada' };
    return {
      done: { title: tituloSucessoAdesao, message: textoSucessoAdesao, protocolo: data?.protocolo },
      result: { name: 'EncerramentoAdesao', params: { data }, closes: 'steps' },
      changes: EnumFuncionalidade.APS,
    };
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
