import { useState } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RemoteImage, type RemoteImageProps } from '../../src/platform/images';
import { Failure } from './Failure';

interface ImageProps extends Omit<RemoteImageProps, 'uri' | 'style' | 'onError' | 'onLoadEnd'> {
  /** The picture's address. */
  source?: string;
  loadingColor?: string;
  style?: StyleProp<ViewStyle>;
  isThumb?: boolean;
  onFailure?(): void;
}

/** A picture with a spinner while it loads, and an error text if it fails. */
export function Image({ source, loadingColor, style, isThumb, onFailure, ...props }: ImageProps) {
  // Addresses, not booleans: a new picture then starts as neither loaded nor failed.
  const [ended, setEnded] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const hasFailed = !source || failed === source;
  const fail = () => {
    setFailed(source);
    onFailure?.();
  };
  return (
    <View style={[styles.frame, style]}>
      {hasFailed ? (
        <Failure text="Erro ao carregar a imagem" small={isThumb} />
      ) : (
        <RemoteImage
          {...props}
          uri={source}
          style={StyleSheet.absoluteFill}
          onLoadEnd={() => setEnded(source)}
          onError={fail}
        />
      )}
      {!hasFailed && ended !== source && (
        <ActivityIndicator color={loadingColor} accessibilityLabel="Carregando" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
