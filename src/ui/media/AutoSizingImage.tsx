import { useState } from 'react';
import { View } from 'react-native';
import { useOnReturn } from '../../core/hooks/returns';
import { type ImageSize, RemoteImage, type RemoteImageProps, usePicture } from '../../platform/images';

interface AutoSizingImageProps extends RemoteImageProps {
  width: number;
  /** Used until the picture has loaded. */
  defaultHeight?: number;
}

/** A picture with a fixed width. The height follows from its proportions. If it fails, it is tried again at each return. */
export function AutoSizingImage({ uri, width, defaultHeight = 50, style, onLoad, ...props }: AutoSizingImageProps) {
  const [natural, setNatural] = useState<ImageSize>({ width: 0, height: 0 });
  const height = natural.height ? (width * natural.height) / natural.width : defaultHeight;
  const picture = usePicture(uri);
  useOnReturn(picture.retry);
  if (picture.hasFailed) return <View style={[{ width, height }, style]} />;
  return (
    <RemoteImage
      {...props}
      key={picture.uri}
      uri={picture.uri}
      style={[{ width, height }, style]}
      onError={picture.onError}
      onLoad={(size) => {
        setNatural(size);
        onLoad?.(size);
      }}
    />
  );
}
