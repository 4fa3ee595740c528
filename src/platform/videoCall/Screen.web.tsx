import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  /** A picture's address, or live media. */
  source?: string | MediaStream;
  muted?: boolean;
  mirrored?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const fill = { height: '100%', objectFit: 'cover', position: 'absolute', width: '100%' } as const;

function Live({ media, muted = false, mirrored }: Props & { media: MediaStream }) {
  const element = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const video = element.current;
    if (!video) return;
    const playSilently = () => Object.assign(video, { muted: true }).play();
    Object.assign(video, { srcObject: media, muted });
    // Before the first touch of the page, a browser refuses to play sound. Then the picture plays without it.
    video
      .play()
      .catch((error) => (error.name === 'NotAllowedError' ? playSilently() : undefined))
      .catch(() => undefined);
  }, [media, muted]);

  // biome-ignore lint/a11y/useMediaCaption: a live call has no captions
  return <video ref={element} playsInline style={{ ...fill, transform: mirrored ? 'scaleX(-1)' : undefined }} />;
}

export function Screen({ source, style, testID, ...playing }: Props) {
  return (
    <View style={style} testID={testID}>
      {typeof source === 'string' && <img src={source} alt="" style={fill} />}
      {typeof source === 'object' && <Live media={source} {...playing} />}
    </View>
  );
}
