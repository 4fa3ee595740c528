import { StyleSheet } from 'react-native';
import { EmptyList, LoadingOpacity } from '../../components';
import { useRefresh } from '../../ui/hooks';
import { FlatListBase } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { ColouredScreen, HeaderBlock } from '../HeaderBlock';
import type { APSScreenProps } from '../routes';
import { enumOrigemEncontro, enumOrigemTurma } from '../rules';
import { CardGap } from './lists';
import { useTurmas } from './loaders';
import { CountedTitle } from './parts';
import { Turma } from './Turma';
import { useInscreverCurso } from './useInscreverCurso';

/** The classes of one course. */
export function DetalheCurso({ route, navigation }: APSScreenProps<'DetalheCurso'>) {
  const styles = useStyles(getStyles);
  const { nomeCurso, ...ids } = route.params;
  const turmas = useTurmas(ids.idCurso, enumOrigemTurma.TURMA_CURSO);
  const { refreshControl } = useRefresh(() => turmas.refresh());
  const { loading, inscreverCurso } = useInscreverCurso();
  const origemEncontro = enumOrigemEncontro.ENCONTRO_TURMA;

  return (
    <ColouredScreen request={turmas}>
      <HeaderBlock heading={nomeCurso} />
      <FlatListBase
        data={turmas.data}
        keyExtractor={({ codigoTurma }) => String(codigoTurma)}
        renderItem={({ item, item: { codigoTurma: idTurma } }) => (
          <Turma
            turma={item}
            onPress={() => navigation.navigate('DetalheTurmaProgramacao', { ...ids, idTurma, origemEncontro })}
            handleInscrever={() => inscreverCurso({ ...ids, idTurma }, item)}
          />
        )}
        ItemSeparatorComponent={CardGap}
        ListHeaderComponent={
          <CountedTitle title="Turmas disponíveis" count={turmas.data.length} style={styles.title} />
        }
        ListEmptyComponent={<EmptyList />}
        refreshControl={refreshControl}
        contentContainerStyle={styles.list}
      />
      <LoadingOpacity carregando={loading} />
    </ColouredScreen>
  );
}

const getStyles = () => StyleSheet.create({ list: { padding: 15 }, title: { marginTop: 5, marginBottom: 15 } });
