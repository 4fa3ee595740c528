import { useState } from 'react';
import { ActivityIndicator, Image, type ImageStyle, StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../src/platform/images';
import placeholder from '../src/assets/images/img_help_upload.png';
import type { DocRecord } from '../types';

/** The thumbnail of a sent picture. One that fails is not tried again. */
export function SignedImage({ image: { signedURL }, style }: { image: DocRecord; style: ImageStyle }) {
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed || !signedURL) return <Image source={placeholder} style={style} aria-hidden />;
  return (
    <View aria-hidden>
      <RemoteImage
        uri={signedURL}
        style={style}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => setHasFailed(true)}
      />
      {isLoading && <ActivityIndicator style={StyleSheet.absoluteFill} />}
    </View>
  );
}
