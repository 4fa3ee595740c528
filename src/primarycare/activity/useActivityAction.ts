import { useAlert } from '../../core/alert';
import { responseError } from '../../core/http';
import { useReplace } from '../../core/navigation/useReplace';
import { useDispatch, useSelector } from '../../core/store';
import { getParametros } from '../config';
import { type APSRoutes, useAPSNavigation } from '../routes';
import { enumClassificacaoAtendimento as classificacao } from '../rules';
import { setIdAtividade, setIdTipoAtendimento, setTipoAgenda } from '../slice';
import { useCloseElsewhere } from '../useCloseElsewhere';
import { getClassificacao, getCurso } from './button';
import { toAgendaParams, toAtendimentoParams, toFormularioParams } from './params';
import type { AtividadeDetalhe } from './types';

const answeredByForm: unknown[] = [
  classificacao.ANALISE_DA_FICHA_DO_PARTICIPANTE,
  classificacao.MONITORAMENTO,
  classificacao.PESQUISA_DE_SATISFACAO,
];

function useStartBooking() {
  const navigation = useAPSNavigation();
  const dispatch = useDispatch();
  const { show } = useAlert();
  const closeElsewhere = useCloseElsewhere();
  const { exibeTelaSelecaoTipoAtendimento } = useSelector(getParametros);

  return ({ codigoAtividade, codigoAtendimento, proximoAtendimento: next }: AtividadeDetalhe) => {
    if (!next) return show({ title: 'Atenção', message: responseError().message });
    // Ignores a second tap, which would open the first step again after the next one has replaced it.
    if (!navigation.isFocused() || !closeElsewhere()) return;
    dispatch(setIdAtividade({ idAtividade: codigoAtividade, idAtendimento: codigoAtendimento ?? '' }));
    if (exibeTelaSelecaoTipoAtendimento) {
      const idClassificacaoTipoAtendimento = next.classificacaoTipoAtendimento?.codigo;
      return navigation.navigate('SelecaoTipoAtendimento', { idClassificacaoTipoAtendimento });
    }
    dispatch(setIdTipoAtendimento(next.codigo ?? ''));
    dispatch(setTipoAgenda(next.servico?.codigo ?? ''));
    navigation.navigate('RequestPermissions');
  };
}

/** Opens what an activity's button is for: its appointment, its course, its form, or else a booking. */
export function useActivityAction() {
  const navigation = useAPSNavigation();
  const replace = useReplace<APSRoutes>();
  const startBooking = useStartBooking();

  return (atividade: AtividadeDetalhe, isStale: boolean) => {
    const codigo = getClassificacao(atividade);
    const curso = getCurso(atividade);
    if (codigo === classificacao.VISITA_PRESENCIAL)
      return navigation.navigate('DetalheAgenda', { ...toAgendaParams(atividade), isStale });
    if (curso) {
      const params = { idCurso: curso.codigoCurso, nomeCurso: curso.titulo, ...toAtendimentoParams(atividade) };
      return navigation.navigate('DetalheCurso', params);
    }
    if (answeredByForm.includes(codigo)) return replace('FormularioAtividade', toFormularioParams(atividade));
    startBooking(atividade);
  };
}
