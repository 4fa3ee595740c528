import { useNavigationState } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { asList } from '../../core/helpers/values';
import { useConfig } from '../../core/hooks';
import type { StackScreenProps } from '../../core/navigation/routes';
import type { Talvez } from '../../core/types';
import { ScreenFrame } from '../../ui/frame';
import { EmptyList, FlatListBase, ItemLista } from '../../ui/lists';
import { useStyles } from '../../ui/theme';
import { NamedHeader } from '../NamedHeader';
import { PostRow } from '../news/PostRow';
import type { Post } from '../post/types';
import { type ParametrosLista, usePostList } from '../usePostList';
import type { PagesRoutes } from './routes';

interface PostTipo {
  id_cms_post_tipo: number | string;
  nome?: string;
  chave?: string;
}

interface Level {
  post_tipo?: Talvez<PostTipo[]>;
  publicacoes?: Talvez<Post[]>;
}

const toLevel = (received: Talvez<Level>): Level => received ?? {};

const keyOf = ({ chave, id_cms_post_tipo }: PostTipo) => chave ?? String(id_cms_post_tipo);

/** One level of the tree: further content types, or the posts of one. */
export function MainChildPage({ route, navigation }: StackScreenProps<PagesRoutes, 'MainChildPage'>) {
  const styles = useStyles(getStyles);
  const id = String(route.params.idFuncionalidade);
  const isFirst = useNavigationState((state) => state.routes[0].key === route.key);
  const config = useConfig<ParametrosLista>(id, { clearOnClose: isFirst });
  const { frame, emptyTexts } = usePostList(config, toLevel, route.params.postTipoId);
  const list = { contentContainerStyle: styles.list, ListEmptyComponent: <EmptyList {...emptyTexts} /> };

  // Only while focused, or a second tap would open the same level twice.
  const descend = ({ id_cms_post_tipo }: PostTipo) => {
    if (navigation.isFocused()) navigation.push('MainChildPage', { postTipoId: id_cms_post_tipo });
  };

  return (
    <ScreenFrame {...frame} header={<NamedHeader idFuncionalidade={id} />}>
      {({ publicacoes, post_tipo }) =>
        publicacoes ? (
          <FlatListBase
            {...list}
            data={asList(publicacoes)}
            keyExtractor={(post) => String(post.id)}
            renderItem={({ item }) => (
              <PostRow post={item} onPress={() => navigation.navigate('DetailChildPage', { idRegistro: item.id })} />
            )}
          />
        ) : (
          <FlatListBase
            {...list}
            data={asList(post_tipo)}
            keyExtractor={keyOf}
            renderItem={({ item }) => (
              <ItemLista
                item={item}
                itemKey={keyOf(item)}
                tituloProp="nome"
                marginHorizontal={false}
                callbackDetalhe={() => descend(item)}
              />
            )}
          />
        )
      }
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ list: { padding: 15 } });
