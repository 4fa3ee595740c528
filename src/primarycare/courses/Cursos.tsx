import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Frame } from '../../components';
import { Renewing } from '../../ui/feedback/Renewing';
import { SectionFooterEmpty } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { usePanel } from '../home/panel';
import { useAPSNavigation } from '../routes';
import { enumOrigemEncontro, enumOrigemTurma } from '../rules';
import { Curso, Turma } from './cards';
import { together, useCursos, useTurmas } from './loaders';
import { CountedTitle } from './parts';

/** The home's courses panel: the person's classes, and all that the operator offers. */
export function Cursos() {
  const styles = useStyles(getStyles);
  const { navigate } = useAPSNavigation();
  const cursos = useCursos();
  const turmas = useTurmas(null, enumOrigemTurma.TURMA_PARTICIPANTE);
  const request = together(cursos, turmas);
  const origemEncontro = enumOrigemEncontro.ENCONTRO_PARTICIPANTE;

  const section = (title: string, cards: ReactElement[]) => [
    <CountedTitle key={title} title={title} count={cards.length} style={styles.title} />,
    ...cards,
    <View key={`${title}/footer`} style={styles.footer}>
      <SectionFooterEmpty section={{ data: cards }} exibeHistorico={false} />
    </View>,
  ];
  const classes = turmas.data.map((turma) => (
    <Turma
      key={`turma/${turma.codigoTurma}`}
      turma={turma}
      onPress={() => navigate('DetalheTurma', { idTurma: turma.codigoTurma, origemEncontro })}
    />
  ));
  const courses = cursos.data.map((curso) => (
    <Curso
      key={`curso/${curso.codigoCurso}`}
      curso={curso}
      onPress={() => navigate('DetalheCurso', { idCurso: curso.codigoCurso, nomeCurso: curso.titulo })}
    />
  ));
  const standIn = (
    <Frame key="standIn" request={request}>
      {null}
    </Frame>
  );

  const rows = [...section('Minhas turmas', classes), ...section('Todos os cursos', courses)];
  usePanel({ rows: request.loading || request.error ? [standIn] : rows });
  return <Renewing isRenewing={request.isRenewing} />;
}

const getStyles = () =>
  StyleSheet.create({
    title: { marginHorizontal: 15, marginTop: 20, marginBottom: 10 },
    footer: { marginHorizontal: 15, marginBottom: -15 },
  });
