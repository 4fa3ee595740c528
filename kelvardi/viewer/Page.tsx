/*
 * Chooses how one document is drawn: a PDF by its pages, an image inside a zoomable frame, and
 * anything else as a notice with its extension. Image and PDF both report a failed load through
 * `onFailure` and wait for it to end before they show an error, because the caller may meanwhile
 * hand down a new address.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PdfPages } from '../../src/platform/pdf';
import { ZoomView } from '../../src/platform/zoom';
import { getItemType } from '../helpers';
import type { UploadedDoc } from '../types';
import { colors, Text } from '../ui';
import { Failure } from './Failure';
import { IconFile } from './IconFile';
import { Image } from './Image';

/** Height of the header, the strip of thumbnails and the system's bars. */
const BARS = 150;

interface PageProps {
  doc: UploadedDoc;
  primaryColor?: string;
  fullView: boolean;
  toggleFullView(): void;
  onFailure(): unknown;
}

export function Page({ doc, primaryColor, fullView, toggleFullView, onFailure }: PageProps) {
  // The zoom gets the window's height less the bars: 800 leaves 650.
  const { width, height } = useWindowDimensions();
  const { type, extensao } = getItemType(doc);
  // The extension decides before the type does, so a PDF never reaches the notice below.
  if (extensao === 'pdf') return <PDF url={doc.url} color={primaryColor} onFailure={onFailure} />;
  if (type !== 'image') return <ItemNotSupported type={extensao} />;
  return (
    <ZoomView
      contentWidth={width}
      contentHeight={height - BARS}
      enabled={fullView}
      onTap={toggleFullView}
      accessibilityLabel={doc.name}
    >
      <Image
        source={doc.url}
        contentFit="contain"
        loadingColor={primaryColor}
        style={StyleSheet.absoluteFill}
        onFailure={onFailure}
      />
    </ZoomView>
  );
}

/** The downloaded copy isn't kept: its address is signed anew at each opening, so a cache would never find it. */
function PDF({ url, color, onFailure }: { url?: string; color?: string; onFailure(): unknown }) {
  // Both states hold an address instead of a flag, so they lapse by themselves when `url` changes.
  const [renewing, setRenewing] = useState<string>();
  const [failed, setFailed] = useState<string>();
  // Say address A fails. The spinner replaces the pages while the caller looks for another
  // address. If B arrives, neither state matches it and the pages are mounted again with B. If
  // none arrives, `url` is still A and the error text appears.
  const fail = async () => {
    setRenewing(url);
    await onFailure();
    setFailed(url);
  };
  // This test must come before the one for the spinner: after a renewal without result both states
  // equal `url`, and in the other order the spinner would never end.
  if (!url || failed === url) return <Failure text="Erro ao carregar o documento" />;
  if (renewing === url) return <ActivityIndicator color={color} accessibilityLabel="Carregando" style={styles.pdf} />;
  return (
    <View style={styles.pdf}>
      <PdfPages uri={url} copy="passing" onError={fail} style={styles.pages} />
    </View>
  );
}

const ItemNotSupported = ({ type }: { type: string }) => (
  <View style={styles.panel}>
    <View style={styles.box}>
      <IconFile title={type} />
    </View>
    <Text style={styles.text}>
      Formato de arquivo não suportado pelo visualizador. Experimente abrir em outro aplicativo.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pdf: { flex: 1 },
  pages: { backgroundColor: 'transparent' },
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 40 },
  // The icon is drawn left of the centre of its canvas.
  box: { width: 170, height: 170, padding: 20, paddingLeft: 37, borderRadius: 6, backgroundColor: colors.light },
  text: { marginTop: 15, fontSize: 14, textAlign: 'center', color: '#777777' },
});
