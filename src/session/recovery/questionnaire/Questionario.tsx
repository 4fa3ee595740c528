import { useRef, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native';
import { useAlert } from '../../../core/alert';
import { getConfigRecuperarSenha } from '../../../core/config';
import { useStackNavigation } from '../../../core/navigation/routes';
import { useWayBack } from '../../../core/navigation/waysBack';
import { useSelector } from '../../../core/store';
import { useWorkerSending } from '../../../ui/hooks';
import { useStyles } from '../../../ui/theme';
import {
  enviaQuestoes,
  getLoadingRecuperarSenha,
  getQuestionario,
  getRespostasQuestionario,
  getToken,
  setResposta,
} from '../slice';
import type { Id, Questao } from '../types';
import { MultiStep } from './MultiStep';
import { Pergunta } from './Pergunta';
import { QuestionnairePage } from './QuestionnairePage';
import { StepButtons } from './StepButtons';

/** The chosen answers by the index of their question. Answers of finished steps come from the state. */
function useEscolhas() {
  const respostas = useSelector(getRespostasQuestionario);
  const [escolhas, setEscolhas] = useState<Record<number, Id>>({});
  return {
    escolhaDe: (index: number) => {
      const escolha = escolhas[index] ?? respostas[`idAlternativa${index + 1}`];
      return escolha === '' ? undefined : escolha;
    },
    escolher: (index: number, alternativa: Id) => setEscolhas((before) => ({ ...before, [index]: alternativa })),
  };
}

/** One question after the other; the last one sends the answers. */
export function Questionario() {
  const { remetente, send } = useWorkerSending(getLoadingRecuperarSenha);
  const { navigate } = useStackNavigation();
  const { show } = useAlert();
  const { width } = useWindowDimensions();
  const styles = useStyles(getStyles);
  const rotas = useSelector(getConfigRecuperarSenha)?.rotas;
  const token = useSelector(getToken);
  const questionario = useSelector(getQuestionario);
  const list = useRef<FlatList<Questao>>(null);
  const [index, setIndex] = useState(0);
  const { escolhaDe, escolher } = useEscolhas();

  const showQuestion = (next: number) => {
    setIndex(next);
    list.current?.scrollToIndex({ index: next, animated: true });
  };
  const previous = useWayBack(index === 0 ? undefined : () => showQuestion(index - 1));

  const next = () => {
    const questao = questionario[index];
    const alternativa = escolhaDe(index);
    if (!questao || alternativa === undefined) {
      show({ title: 'Atenção', message: 'Selecione uma das alternativas' });
      return;
    }
    send(setResposta({ step: index + 1, data: { idQuestao: questao.idQuestao, alternativa } }));
    if (index < questionario.length - 1) showQuestion(index + 1);
    else send(enviaQuestoes({ rota: rotas?.recuperarSenhaQuestionarioVerificacao, token, remetente }));
  };

  return (
    <QuestionnairePage onClose={() => navigate('ConfirmarIdentidade', undefined, { pop: true })}>
      <MultiStep steps={questionario.length} currentStep={index + 1} containerStyles={styles.steps} />
      <FlatList
        ref={list}
        data={questionario}
        keyExtractor={({ idQuestao }) => String(idQuestao)}
        extraData={[index, escolhaDe]}
        renderItem={({ item, index: page }) => (
          <Pergunta
            questao={item}
            width={width}
            isShown={page === index}
            escolha={escolhaDe(page)}
            onChange={(alternativa) => escolher(page, alternativa)}
          />
        )}
        getItemLayout={(_, page) => ({ length: width, offset: width * page, index: page })}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        style={styles.list}
      />
      <StepButtons onPrevious={previous} onNext={next} />
    </QuestionnairePage>
  );
}

const getStyles = () => StyleSheet.create({ steps: { marginHorizontal: 24, marginBottom: 12 }, list: { flex: 1 } });
