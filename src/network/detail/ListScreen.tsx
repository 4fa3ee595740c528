import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyList, ScreenFrame, setErrorComponent } from '../../components';
import { getIdOperadora } from '../../core/config';
import { asList } from '../../core/helpers/values';
import { useFetchData } from '../../core/hooks';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useScrolledHeader } from '../../ui/header';
import { FlatListBase } from '../../ui/lists';
import { getColors, useStyles } from '../../ui/theme';
import { useConfigRede } from '../config';
import { HeaderPrestadorDetalhe } from '../provider/HeaderPrestadorDetalhe';
import type { PrestadorDetalhe } from '../provider/types';
import { BoxInfoPrestador } from './BoxInfoPrestador';
import { ListSkeleton } from './skeletons';

interface ListScreenProps<Row> {
  detalhe: PrestadorDetalhe;
  /** Names of the title and of the route in the configuration. */
  text: string;
  route: string;
  /** What the route takes beside the operator and the provider. */
  payload?: object;
  arrange?: (rows: Talvez<Row[]>) => Row[];
  renderRow: (row: Row) => ReactElement;
  /** The empty view's title, and what its message says that there is none of. */
  empty: { titulo: string; plural: string };
  boxInSkeleton?: boolean;
}

/** One list about a provider. */
export function ListScreen<Row>(props: ListScreenProps<Row>) {
  const { detalhe, arrange = asList, renderRow, empty, boxInSkeleton = true } = props;
  const styles = useStyles(getStyles);
  const config = useConfigRede();
  const title = config.textosFuncionalidade?.[props.text];
  const idOperadora = useSelector(getIdOperadora);
  const request = useFetchData<Row[]>({
    ...config.route(props.route),
    payload: {
      idOperadora,
      cpfCnpj: detalhe.cpf_cnpj,
      prestadorSequencial: detalhe.sequencial_endereco,
      ...props.payload,
    },
    formatPayloadEntrada: arrange,
  });
  // A failed answer has the title over it. Without a connection there is none.
  const hasOwnTitle = request.error && request.error.internetConnection !== false;
  const scrolled = useScrolledHeader(hasOwnTitle ? '' : title);

  const renderList = (rows: Row[]) => (
    <FlatListBase
      {...scrolled.scrolling}
      tabIndex={0}
      data={rows}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <View style={[styles.row, index === 0 && styles.first, index === rows.length - 1 && styles.last]}>
          {renderRow(item)}
        </View>
      )}
      ListHeaderComponent={
        <>
          <HeaderPrestadorDetalhe label={title} />
          <BoxInfoPrestador detalhe={detalhe} />
        </>
      }
    />
  );
  const mensagem = `Não localizamos ${empty.plural} disponíveis. Caso não tenha encontrado o que busca, por favor entre em contato com o suporte.`;
  return (
    <ScreenFrame
      config={config}
      request={request}
      scrolled={scrolled}
      skeleton={<ListSkeleton withBox={boxInSkeleton} />}
      renderError={(failure) => setErrorComponent({ ...failure, titleScreen: title })}
    >
      {(rows) => (rows.length > 0 ? renderList(rows) : <EmptyList titulo={empty.titulo} mensagem={mensagem} />)}
    </ScreenFrame>
  );
}

/** The rows together make one panel. */
const getStyles = () =>
  StyleSheet.create({
    row: { marginHorizontal: 15, paddingHorizontal: 15, backgroundColor: getColors().cinzaF6 },
    first: { paddingTop: 15, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
    last: { marginBottom: 30, borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  });
