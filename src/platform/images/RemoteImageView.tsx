import { Image } from 'expo-image';
import type { RemoteImageProps } from './types';

export const RemoteImageView = ({ uri, onLoad, ...props }: RemoteImageProps) => (
  <Image
    {...props}
    accessible={Boolean(props.accessibilityLabel)}
    source={{ uri }}
    cachePolicy="memory-disk"
    onLoad={onLoad && (({ source: { width, height } }) => onLoad({ width, height }))}
  />
);
