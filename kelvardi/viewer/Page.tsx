import { StyleSheet, useWindowDimensions } from 'react-native';
import { ZoomView } from '../../src/platform/zoom';
import { getItemType } from '../helpers';
import type { UploadedDoc } from '../types';
import { Image } from './Image';
import { ItemNotSupported } from './ItemNotSupported';
import { PDF } from './PDF';

/** What the header, the strip and the system's bars take of the window's height. */
const BARS = 150;

interface PageProps {
  doc: UploadedDoc;
  primaryColor?: string;
  fullView: boolean;
  toggleFullView(): void;
}

export function Page({ doc, primaryColor, fullView, toggleFullView }: PageProps) {
  const { width, height } = useWindowDimensions();
  const { type, extensao } = getItemType(doc);
  if (extensao === 'pdf') return <PDF url={doc.url} style={styles.pdf} />;
  if (type !== 'image') return <ItemNotSupported type={extensao} />;
  return (
    <ZoomView
      contentWidth={width}
      contentHeight={height - BARS}
      enabled={fullView}
      onTap={toggleFullView}
      accessibilityLabel={doc.name}
    >
      <Image source={doc.url} contentFit="contain" loadingColor={primaryColor} style={StyleSheet.absoluteFill} />
    </ZoomView>
  );
}

const styles = StyleSheet.create({ pdf: { flex: 1 } });
