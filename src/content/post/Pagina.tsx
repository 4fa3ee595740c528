import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHideTabBar } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import { ErrorComponent, LoadingOpacity } from '../../ui/feedback';
import { Frame } from '../../ui/frame';
import { DinamicHeader } from '../../ui/header';
import { getColors, useStyles, windowWidth } from '../../ui/theme';
import { RenderHTML } from '../../ui/web/RenderHTML';
import { Banner } from './Banner';
import { EventActions } from './EventActions';
import { Heading } from './Heading';
import { Attachments, AudioPlayer, VideoPlayer } from './media';
import { Skeleton } from './Skeleton';
import { EnumFormatoPost, type PostComEvento } from './types';
import { usePagina } from './usePagina';

interface PaginaProps {
  /** Whose configuration gives the routes and texts. */
  idFuncionalidade: string;
  idRegistro: Talvez<string | number>;
  exibeDataPublicacao?: boolean;
  /** A header of its own, with the post's title. */
  showHeader?: boolean;
}

const INSET = 15;

/** One post of the operator, which it loads itself. Another post starts with nothing of the last one. */
export const Pagina = (props: PaginaProps) => <Page key={`${props.idFuncionalidade}/${props.idRegistro}`} {...props} />;

function Page({ idFuncionalidade, idRegistro, exibeDataPublicacao = true, showHeader = false }: PaginaProps) {
  const styles = useStyles(getStyles);
  const pagina = usePagina(idFuncionalidade, idRegistro);
  const { isTabBarHidden: fullscreen, setHidden: setFullscreen } = useHideTabBar();
  const bars = useSafeAreaInsets();
  const { noticia, loadingConfig } = pagina;

  return (
    <View style={styles.fill}>
      {/* The video's ground goes on under the phone's bars. */}
      {fullscreen && (
        <View
          style={[
            styles.ground,
            { top: showHeader ? -bars.top : 0, left: -bars.left, right: -bars.right, bottom: -bars.bottom },
          ]}
        />
      )}
      {showHeader && !fullscreen && <DinamicHeader title={noticia?.titulo} showLine />}
      <View style={styles.fill}>
        <Frame
          config={{ ...pagina, loadingConfigFuncionalidade: loadingConfig }}
          request={pagina}
          skeleton={<Skeleton />}
        >
          {noticia ? (
            <PostScroll post={noticia} fullscreen={fullscreen} onFullscreen={setFullscreen}>
              <Heading post={noticia} exibeDataPublicacao={exibeDataPublicacao} />
              <EventActions
                post={noticia}
                textos={pagina.textosFuncionalidade}
                onConfirm={pagina.doConfirmarPresenca}
              />
              <RenderHTML html={noticia.conteudo} contentWidth={windowWidth - 2 * INSET} />
              {Array.isArray(noticia.galeria_arquivos) && <Attachments files={noticia.galeria_arquivos} />}
            </PostScroll>
          ) : (
            <ErrorComponent type="vazio" />
          )}
        </Frame>
        <LoadingOpacity carregando={pagina.loadingConfirmarPresenca} />
      </View>
    </View>
  );
}

interface PostScrollProps {
  post: PostComEvento;
  fullscreen: boolean;
  onFullscreen: (fullscreen: boolean) => void;
  /** The text block. */
  children: ReactNode;
}

function PostScroll({ post, fullscreen, onFullscreen, children }: PostScrollProps) {
  const styles = useStyles(getStyles);
  const video = post.formato === EnumFormatoPost.video ? post.video : undefined;
  const podcast = post.formato === EnumFormatoPost.audio ? post.podcast?.url : undefined;

  return (
    <ScrollView
      tabIndex={0}
      scrollEnabled={!fullscreen}
      showsVerticalScrollIndicator={!fullscreen}
      stickyHeaderIndices={podcast ? [1] : undefined}
      contentContainerStyle={fullscreen && styles.fill}
    >
      <View style={fullscreen && styles.hidden}>
        <Banner post={post} />
      </View>
      {podcast ? <AudioPlayer url={podcast} title={post.titulo} image={post.foto_principal_url || undefined} /> : null}
      {video && (
        <VideoPlayer
          url={video.video_url}
          embed={video.embed}
          onEnterFullscreen={() => onFullscreen(true)}
          onExitFullscreen={() => onFullscreen(false)}
        />
      )}
      <View style={[styles.text, fullscreen && styles.hidden]}>{children}</View>
    </ScrollView>
  );
}

const getStyles = () =>
  StyleSheet.create({
    fill: { flex: 1 },
    ground: { position: 'absolute', backgroundColor: getColors().preto00 },
    hidden: { display: 'none' },
    text: { paddingHorizontal: INSET, paddingTop: 18, paddingBottom: 32 },
  });
