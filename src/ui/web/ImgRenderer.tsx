import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useAnswer } from '../../platform/answer/useAnswer';
import type { HtmlImageProps } from '../../platform/html';
import { type ImageSize, images, RemoteImage } from '../../platform/images';
import { useStyles } from '../theme';

/** The picture's own size, or the proportion 4:3 if it can't be read. */
const readSize = (src: string): Promise<ImageSize> => images.size(src).catch(() => ({ width: 4, height: 3 }));

/**
 * A picture of an HTML text, as wide as the text or as the cell or item that it stands in, with a grey box in its place
 * until it has loaded.
 */
export function ImgRenderer({ src, contentWidth }: HtmlImageProps) {
  const styles = useStyles(getStyles);
  const size = useAnswer(src, readSize);
  const [loading, setLoading] = useState(true);
  const [failed, setFailed] = useState('');
  if (!size?.width || !size.height) return <ActivityIndicator accessibilityLabel="Carregando" />;
  const box = { aspectRatio: size.width / size.height };
  return (
    <View testID="picture" style={[styles.column, { width: contentWidth }]}>
      {(loading || failed === src) && <View style={[styles.picture, styles.placeholder, box]} />}
      <RemoteImage
        uri={src}
        contentFit="contain"
        style={[styles.picture, box, { opacity: loading ? 0 : 1 }]}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
        onError={() => setFailed(src)}
      />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    // On phones a width with a limit of its own would leave the height too large.
    column: { alignSelf: 'center', maxWidth: '100%' },
    picture: { width: '100%' },
    placeholder: { position: 'absolute', backgroundColor: '#e5e5e5', borderRadius: 8 },
  });
