import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnswer } from '../../platform/answer/useAnswer';
import type { HtmlImageProps } from '../../platform/html';
import { type ImageSize, images, RemoteImage } from '../../platform/images';
import { useStyles } from '../theme';

/** The picture's own size, or the proportion 4:3 if it can't be read. */
const readSize = (src: string): Promise<ImageSize> => images.size(src).catch(() => ({ width: 4, height: 3 }));

/** A picture of an HTML text, as wide as the text, with a grey box in its place until it has loaded. */
export function ImgRenderer({ src, contentWidth }: HtmlImageProps) {
  const styles = useStyles(getStyles);
  const size = useAnswer(src, readSize);
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState('');
  if (!size?.width || !size.height) return <ActivityIndicator accessibilityLabel="Carregando" />;
  const box = { width: contentWidth, height: contentWidth / (size.width / size.height) };
  return (
    <View style={styles.column}>
      {(loading || failed === src) && <View style={[styles.placeholder, box]} />}
      <RemoteImage
        uri={src}
        contentFit="contain"
        style={[box, { opacity: loading ? 0 : 1 }]}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={() => setFailed(src)}
      />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    column: { alignItems: 'center' },
    placeholder: { position: 'absolute', backgroundColor: '#e5e5e5', borderRadius: 8 },
  });
