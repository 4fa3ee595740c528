import { StyleSheet } from 'react-native';
import { DinamicHeader, EmptyList, ScreenFrame, SeparatorListItem } from '../../components';
import { useSelector } from '../../core/store';
import { useScrolledHeader } from '../../ui/header';
import { FlatListBase } from '../../ui/lists';
import { getColors, useStyles } from '../../ui/theme';
import { CardPrestador } from '../provider/CardPrestador';
import { HeaderPrestadorDetalhe } from '../provider/HeaderPrestadorDetalhe';
import { ListaAcreditacoes } from '../provider/ListaAcreditacoes';
import { getFavoritosRedeCredenciada, getListaAcreditacoes } from '../state';

const title = 'Favoritos';

export function ListaFavoritos() {
  const styles = useStyles(getStyles);
  const favoritos = useSelector(getFavoritosRedeCredenciada);
  const acreditacoes = useSelector(getListaAcreditacoes);
  const { header, scrolling } = useScrolledHeader(title);

  if (favoritos.length === 0) {
    return (
      <ScreenFrame header={<DinamicHeader title={title} />}>
        <EmptyList
          titulo="Nenhum favorito cadastrado"
          mensagem="Não localizamos favoritos cadastrados. Caso não tenha encontrado o que busca, por favor entre em contato com o suporte."
        />
      </ScreenFrame>
    );
  }
  return (
    <ScreenFrame header={<DinamicHeader {...header} />}>
      <FlatListBase
        {...scrolling}
        data={favoritos}
        keyExtractor={({ id }) => `${typeof id} ${id}`}
        renderItem={({ item }) => <CardPrestador item={item} />}
        ItemSeparatorComponent={SeparatorListItem}
        ListHeaderComponent={<HeaderPrestadorDetalhe label={title} />}
        ListHeaderComponentStyle={styles.title}
        ListFooterComponent={<ListaAcreditacoes acreditacoes={acreditacoes} />}
        contentContainerStyle={styles.content}
      />
    </ScreenFrame>
  );
}

const getStyles = () =>
  StyleSheet.create({ title: { marginBottom: 15 }, content: { backgroundColor: getColors().cinzaF6 } });
