import { StyleSheet, View } from 'react-native';
import type { SurveyResult } from '../../../quillary';
import type { TelecareRoutes } from '../../calls/routes';
import * as texts from '../../calls/texts';
import { DinamicHeader, FormRenderizador, LoadingOpacity } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi, judgeSending } from '../../core/http';
import type { Outcome } from '../../core/navigation/outcome';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { retryButtons, useIsMounted, useQuestion, useSending } from '../../ui/hooks';
import { Screen } from '../../ui/layout';
import { useStyles } from '../../ui/theme';
import { useLeave } from '../leave';

function toEvaluation({ data }: SurveyResult, protocolo?: string) {
  const answerTo = (type: string) => Object.values(data).find(({ typeComponent }) => typeComponent === type)?.value;
  return {
    protocolo,
    avaliacao: Number(answerTo('rate-starts')) || undefined,
    comentario: answerTo('text') || undefined,
  };
}

function useCancelQuestion(onCancel: () => void) {
  const title = useSelector(texts.getTituloAvisoCancelarAvaliacao);
  const message = useSelector(texts.getTextoAvisoCancelarAvaliacao);
  const cancel = useSelector(texts.getTextoBotaoAvisoCancelarAvaliacao);
  const show = useQuestion();
  return () =>
    show({
      title,
      message,
      buttons: [
        { text: 'AINDA NÃO', style: 'secundarioBorda' },
        { text: cancel, style: 'negativo', onPress: onCancel },
      ],
    });
}

export function AvalicacaoChamada({ route }: StackScreenProps<TelecareRoutes, 'AvaliacaoChamada'>) {
  const styles = useStyles(getStyles);
  const { ocorrencia, idSurvey = '', origemChamada, appAberto } = route.params;
  const leave = useLeave();
  const titulo = useSelector(texts.getTituloEncerramentoAvaliacaoTeleconsulta);
  const mensagem = useSelector(texts.getSubtituloEncerramentoAvaliacaoTeleconsulta);
  const isMounted = useIsMounted();
  const askToCancel = useCancelQuestion(() => leave.afterCall({ origem: origemChamada, appAberto }));

  const { sending, send } = useSending(async (answers: SurveyResult): Promise<Outcome> => {
    const api = new BaseApi(EnumFuncionalidade.MinhasConsultas);
    const evaluation = toEvaluation(answers, ocorrencia?.protocolo);
    const response = judgeSending(await api.registraPesquisaOcorrencia(evaluation));
    if (!response.status) {
      // If the survey has closed, the alert offers the retry, because the answers are stored nowhere else.
      const buttons = isMounted() ? undefined : retryButtons(() => void send(answers));
      const whenLost = 'Sua avaliação pode ter sido registrada. Para ter certeza, envie de novo.';
      return { failed: { title: 'Atenção', message: response.message, buttons }, response, whenLost };
    }
    // Also closes the last screen of the consultation, from which the member could rate it again, but no waiting room.
    return {
      done: { title: titulo, message: mensagem },
      result: {
        name: 'EncerramentoAvaliacao',
        params: { origemChamada, appAberto },
        closes: ['FinalizaAtendimentoTelecare'],
      },
    };
  });
  const onSubmit = (answers?: SurveyResult) => void (answers && send(answers));

  return (
    <Screen>
      <DinamicHeader title="Avaliar atendimento" showLine backHandler={askToCancel} />
      <View style={styles.survey}>
        <FormRenderizador
          params={{ formCarregado: true, idSurvey: String(idSurvey), paddingHorizontal: 15, onSubmit }}
        />
      </View>
      <LoadingOpacity carregando={sending} />
    </Screen>
  );
}

const getStyles = () => StyleSheet.create({ survey: { flex: 1, marginTop: 20 } });
