import { ScrollView, StyleSheet, View } from 'react-native';
import { Card, EmptyList, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { useConfig, useFetchData } from '../../core/hooks';
import { getAgenteRelacionamento } from '../../core/member/slice';
import { useStackNavigation } from '../../core/navigation/routes';
import { useSelector } from '../../core/store';
import { useScrolledHeader } from '../../ui/header';
import { getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { handleContacts } from './handleContacts';
import { ListHeader } from './ListHeader';
import type { ContatosRoutes } from './routes';
import { Skeleton } from './Skeleton';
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
          label={grupo.descricao}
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

const getStyles = () =>
  StyleSheet.create({
    page: { paddingHorizontal: 15, paddingBottom: 24, gap: 10 },
    columns: { flexDirection: 'row', gap: 10 },
    column: { flex: 1, gap: 10 },
    card: { minHeight: 104 },
  });
