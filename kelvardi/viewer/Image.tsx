import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemoteImage, type RemoteImageProps } from '../../src/platform/images';
import { Failure } from './Failure';

interface ImageProps extends Omit<RemoteImageProps, 'uri' | 'style' | 'onError' | 'onLoad'> {
  /** The picture's address. */
  source?: string;
  loadingColor?: string;
  style?: StyleProp<ViewStyle>;
  isThumb?: boolean;
  /** May give another `source`. The failure shows only once this has ended. */
  onFailure?(): unknown;
}

/** A picture with a spinner while it loads, and an error text if it fails. */
export function Image({ source, loadingColor, style, isThumb, onFailure, ...props }: ImageProps) {
  // Addresses, not booleans: a new picture then starts as neither loaded nor failed.
  const [loaded, setLoaded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const hasFailed = !source || failed === source;
  const fail = async () => {
    await onFailure?.();
    setFailed(source);
  };
  return (
    <View style={[styles.frame, style]}>
      {hasFailed ? (
        <Failure text="Erro ao carregar a imagem" small={isThumb} />
      ) : (
        <RemoteImage
          {...props}
          // A late failure of the address before must not count for this one.
          key={source}
          uri={source}
          style={StyleSheet.absoluteFill}
          onLoad={() => setLoaded(source)}
          onError={fail}
        />
      )}
      {!hasFailed && loaded !== source && (
        <ActivityIndicator color={loadingColor} accessibilityLabel="Carregando" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
