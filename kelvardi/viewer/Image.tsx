import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemoteImage, type RemoteImageProps, usePicture } from '../../src/platform/images';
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
export function Image({ source = '', loadingColor, style, isThumb, onFailure, ...props }: ImageProps) {
  const { uri, hasLoaded, hasFailed, onLoad, onError } = usePicture(source);
  const fail = async () => {
    await onFailure?.();
    onError();
  };
  return (
    <View style={[styles.frame, style]}>
      {hasFailed ? (
        <Failure text="Erro ao carregar a imagem" small={isThumb} />
      ) : (
        <>
          <RemoteImage {...props} key={uri} uri={uri} style={StyleSheet.absoluteFill} onLoad={onLoad} onError={fail} />
          {!hasLoaded && (
            <ActivityIndicator color={loadingColor} accessibilityLabel="Carregando" style={StyleSheet.absoluteFill} />
          )}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
