import { useState } from 'react';
import { type ImageSize, RemoteImage, type RemoteImageProps } from '../../platform/images';

interface AutoSizingImageProps extends RemoteImageProps {
  width: number;
  /** Until the picture has loaded. */
  defaultHeight?: number;
}

/** A picture of a given width, as high as its proportions ask for. */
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
