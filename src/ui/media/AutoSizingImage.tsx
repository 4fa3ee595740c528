import { useState } from 'react';
import { type ImageSize, RemoteImage, type RemoteImageProps } from '../../platform/images';

interface AutoSizingImageProps extends RemoteImageProps {
  width: number;
  /** Used until the picture has loaded. */
  defaultHeight?: number;
}

/** A picture with a fixed width. The height follows from its proportions. */
export function AutoSizingImage({ width, defaultHeight = 50, style, onLoad, ...props }: AutoSizingImageProps) {
  const [natural, setNatural] = useState<ImageSize>({ width: 0, height: 0 });
  const height = natural.height ? (width * natural.height) / natural.width : defaultHeight;
  return (
    <RemoteImage
      {...props}
      style={[{ width, height }, style]}
      onLoad={(size) => {
        setNatural(size);
        onLoad?.(size);
      }}
    />
  );
}
