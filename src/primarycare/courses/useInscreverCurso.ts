import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { formatDefaultDate } from '../../core/helpers/dates';
import { pause } from '../../core/helpers/pause';
import type { Outcome } from '../../core/navigation/outcome';
import { store } from '../../core/store';
import { useQuestion, useSending } from '../../ui/hooks';
import type { AtendimentoParams } from '../routes';
import { post } from '../send';
import { getDadosPessoais } from '../slice';
import type { Codigo } from '../types';
import type { DadosTurma } from './types';

interface Inscricao extends AtendimentoParams {
  idCurso?: Codigo;
  idTurma: Codigo;
}

/** Who is enrolled in which class, and when that begins. */
function toLabel({ titulo, dataInicio }: DadosTurma) {
  const inicio = formatDefaultDate(dataInicio);
  return [getDadosPessoais(store.getState())?.nome, titulo, inicio && `Início: ${inicio}`].filter(Boolean).join(', ');
}

/** The question needs this long to fade; only then can something else open. */
const PAUSE_MS = 800;

/** Asks the member, enrols the chosen person in a class, and shows the result. `loading` includes the pause. */
export function useInscreverCurso({ pauseOnSuccess = false } = {}) {
  const show = useQuestion();

  const { sending, send } = useSending(async (inscricao: Inscricao, about: string): Promise<Outcome> => {
    const { idAtividade, idAtendimento, idTipoAtendimento, idCurso, idTurma } = inscricao;
    const { data, error } = await post<{ mensagem?: string; protocolo?: Codigo }>('inscricaoTurmaCurso', {
      idAtividade: idAtividade ?? undefined,
      idAtendimento: idAtendimento ?? undefined,
      idTipoAtendimento: idTipoAtendimento ?? undefined,
      idCurso,
      idTurma,
    });
    if (error || pauseOnSuccess) await pause(PAUSE_MS);
    if (error) {
      const failed = { title: 'Atenção', message: error.message, buttons: [{ text: 'Ok' }] };
      const inDoubt = 'Sua inscrição pode ter sido registrada';
      return { failed, response: error, about, inDoubt, changes: EnumFuncionalidade.APS };
    }
    const { mensagem, protocolo } = data ?? {};
    return {
      done: { title: 'Sucesso', message: mensagem, protocolo },
      result: { name: 'SucessoInscricaoCurso', params: { data: { titulo: 'Sucesso', mensagem, protocolo } } },
      about,
      changes: EnumFuncionalidade.APS,
    };
  });

  const inscreverCurso = (inscricao: Inscricao, turma: DadosTurma) => {
    const about = toLabel(turma);
    show({
      title: 'Atenção',
      message: 'Deseja inscrever-se no curso?',
      about,
      buttons: [
        { text: 'CANCELAR', style: 'secundarioBorda' },
        { text: 'CONFIRMAR', onPress: () => void send(inscricao, about) },
      ],
    });
  };
  return { loading: sending, inscreverCurso };
}
