import { ScrollView, StyleSheet, View } from 'react-native';
import { Card, EmptyList, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig, useFetchData } from '../../core/hooks';
import { getAgenteRelacionamento } from '../../core/member/slice';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { BaseShimmer } from '../../ui/feedback';
import { SkeletonPage } from '../../ui/feedback/SkeletonPage';
import { useScrolledHeader } from '../../ui/header';
import { getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { handleContacts } from './handleContacts';
import { ListHeader } from './ListHeader';
import type { ContatosRoutes } from './routes';
import type { GrupoContato, ParametrosContatos } from './types';

function Column({ grupos }: { grupos: GrupoContato[] }) {
  const styles = useStyles(getStyles);
  const { navigate } = useStackNavigation<ContatosRoutes>();
  const color = useSelector(getCorPrimariaAplicacao);
  return (
    <View style={styles.column}>
      {grupos.map((grupo, place) => (
        <Card
          // biome-ignore lint/suspicious/noArrayIndexKey: names may repeat, and the groups never move.
          key={place}
          label={grupo.descricao || 'Contatos'}
          iconName={grupo.icone}
          corIcone={color}
          corLabel={getColors().preto33}
          style={styles.card}
          onPress={() => navigate('DetalheContato', { contatos: grupo })}
        />
      ))}
    </View>
  );
}

/** The ways to reach the operator. */
export function ListaContatos() {
  const styles = useStyles(getStyles);
  const config = useConfig<ParametrosContatos>(EnumFuncionalidade.Contatos, { clearOnClose: true });
  const request = useFetchData({ ...config.route('lista'), formatPayloadEntrada: handleContacts });
  const agente = useSelector(getAgenteRelacionamento);
  const title = useFuncionalidade(EnumFuncionalidade.Contatos).getInfoFuncionalidade()?.nome;
  const scrolled = useScrolledHeader(title);
  const parametros = config.parametrosFuncionalidade;

  return (
    <ScreenFrame config={config} request={request} scrolled={scrolled} skeleton={<Skeleton />}>
      {({ contacts: { contacts1, contacts2 }, mainContact }) =>
        agente || mainContact || contacts1.length > 0 ? (
          <ScrollView {...scrolled.scrolling} contentContainerStyle={styles.page}>
            <ListHeader title={title} parametros={parametros} mainContact={mainContact} agenteRelacionamento={agente} />
            <View style={styles.columns}>
              <Column grupos={contacts1} />
              <Column grupos={contacts2} />
            </View>
          </ScrollView>
        ) : (
          <EmptyList titulo={parametros?.tituloErro} mensagem={parametros?.textoErro} />
        )
      }
    </ScreenFrame>
  );
}

function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <SkeletonPage>
      <BaseShimmer width="60%" height={30} borderRadius={4} />
      <BaseShimmer width="80%" height={16} borderRadius={4} marginTop={10} />
      <BaseShimmer width="100%" height={150} borderRadius={10} marginTop={20} />
      <BaseShimmer width="100%" height={150} borderRadius={10} marginTop={10} />
      {['a', 'b', 'c', 'd'].map((row) => (
        <View key={row} style={styles.skeletonRow}>
          <BaseShimmer width="48.5%" height={90} borderRadius={10} />
          <BaseShimmer width="48.5%" height={90} borderRadius={10} />
        </View>
      ))}
    </SkeletonPage>
  );
}

const getStyles = () =>
  StyleSheet.create({
    page: { paddingHorizontal: 15, paddingBottom: 24, gap: 10 },
    columns: { flexDirection: 'row', gap: 10 },
    column: { flex: 1, gap: 10 },
    card: { minHeight: 104 },
    skeletonRow: { marginTop: 10, flexDirection: 'row', justifyContent: 'space-between' },
  });
