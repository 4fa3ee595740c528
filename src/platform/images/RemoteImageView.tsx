import { Image } from 'expo-image';
import { toSource } from './source';
import type { RemoteImageProps } from './types';

export const RemoteImageView = ({ uri, onLoad, ...props }: RemoteImageProps) => (
  <Image
    {...props}
    accessible={Boolean(props.accessibilityLabel)}
    // In a browser, screen readers read the address of a picture that has no label at all.
    accessibilityLabel={props.accessibilityLabel ?? ''}
    // Some servers send `false` where there is no picture, on which the library fails.
    source={typeof uri === 'string' ? toSource(uri) : { uri: undefined }}
    cachePolicy="memory-disk"
    onLoad={onLoad && (({ source: { width, height } }) => onLoad({ width, height }))}
  />
);
