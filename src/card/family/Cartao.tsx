import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Textos } from '../../core/types';
import type { WebPageProps } from '../../platform/webview';
import { getHeightPercent, useStyles, windowHeight } from '../../ui/theme';
import { WebView } from '../../ui/web/WebView';
import { CartaoErro, loadErrorTexts } from '../CartaoErro';
import { LoadingCover } from '../LoadingCover';
import { Skeleton } from './Skeleton';
import { TooltipMaisInfo } from './TooltipMaisInfo';
import { TOP_IMAGE_HEIGHT, TopImage } from './TopImage';
import type { DadosCartao } from './useCartaoVirtual';
import { type Orientacao, usePages } from './usePages';

const TOOLTIP_GAP = 15;
const TOOLTIP_ROOM = 35;

/** The card's height until its pages have reported theirs. */
function heigthCartao() {
  if (windowHeight <= 700) return getHeightPercent(80);
  if (windowHeight <= 800) return getHeightPercent(70);
  return getHeightPercent(windowHeight <= 900 ? 68 : 60);
}

// The pages may read files, because the partner's logo is stored as one.
const pageOptions = {
  scrollEnabled: false,
  showsHorizontalScrollIndicator: false,
  cacheEnabled: false,
  incognito: true,
  originWhitelist: ['*'],
  allowFileAccess: true,
  allowingReadAccessToURL: '*',
} satisfies WebPageProps;

interface CartaoProps extends DadosCartao {
  textos: Textos;
  orientacao: Orientacao;
  onError: (failed: boolean) => void;
  /** The background of the tooltips. */
  backgroundColor?: string;
}

/** Both sides stay loaded, one over the other, so that turning the card is immediate. */
export function Cartao({ tipo, cartao, plano, textos, orientacao, onError, backgroundColor }: CartaoProps) {
  const styles = useStyles(getStyles);
  const { loading, heights, failed, retry, page } = usePages(onError);
  const tooltip = useDualTooltip();
  if (failed) return <CartaoErro size="portrait" {...loadErrorTexts(textos)} onPress={retry} />;

  const isFront = orientacao === 'frente';
  const front = heights.frente ? heights.frente + TOP_IMAGE_HEIGHT : heigthCartao();
  const back = heights.verso ?? heigthCartao();
  const height = heights.frente && heights.verso ? Math.max(front, back) : heigthCartao();
  const itens = cartao[orientacao].itensMaisInfo;

  return (
    <View testID="card" style={{ height: height + TOOLTIP_ROOM }}>
      <Side height={front} shown={isFront}>
        {isFront && <TopImage uri={cartao.frente.background} plano={plano} tipo={tipo} />}
        <WebView
          {...pageOptions}
          {...page('frente')}
          renderLoadingOpacity={false}
          source={{ html: cartao.frente.html }}
        />
      </Side>
      <Side height={back} shown={!isFront}>
        <WebView
          {...pageOptions}
          {...page('verso')}
          renderLoadingOpacity={false}
          source={{ html: cartao.verso.html, baseUrl: '' }}
        />
      </Side>
      {(loading.frente || loading.verso) && (
        <LoadingCover>{isFront && <Skeleton pictureWidth={95} style={styles.skeleton} />}</LoadingCover>
      )}
      {itens.length > 0 && !loading.frente && (
        <View style={[styles.tooltip, { top: (isFront ? front : back) + TOOLTIP_GAP }]}>
          <TooltipMaisInfo
            visible={isFront ? tooltip.frontVisible : tooltip.backVisible}
            onShow={isFront ? tooltip.showFront : tooltip.showBack}
            onClose={tooltip.hideBoth}
            itens={itens}
            backgroundColor={backgroundColor}
          />
        </View>
      )}
    </View>
  );
}

function Side({ height, shown, children }: PropsWithChildren<{ height: number; shown: boolean }>) {
  const styles = useStyles(getStyles);
  return (
    <View aria-hidden={!shown} style={[styles.side, { height }, !shown && styles.behind]}>
      {children}
    </View>
  );
}

/** The tooltips of the two sides. At most one is open. */
function useDualTooltip() {
  const [open, setOpen] = useState<Orientacao>();
  return {
    frontVisible: open === 'frente',
    backVisible: open === 'verso',
    showFront: () => setOpen('frente'),
    showBack: () => setOpen('verso'),
    hideBoth: () => setOpen(undefined),
  };
}

const getStyles = () =>
  StyleSheet.create({
    side: { position: 'absolute', top: 0, width: '100%', zIndex: 1, borderRadius: 10, overflow: 'hidden' },
    behind: { zIndex: 0, opacity: 0, pointerEvents: 'none' },
    skeleton: { position: 'absolute', top: 0, width: '100%', height: 550, zIndex: 2 },
    tooltip: { position: 'absolute', right: 0, zIndex: 3 },
  });
