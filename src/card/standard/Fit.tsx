import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useMeasures } from './measures';

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** Scales content of a fixed size down where it would not be whole on the screen. */
export function Fit({ width, height, children }: PropsWithChildren<{ width: number; height: number }>) {
  const { room, sidePadding } = useMeasures();
  const scale = Math.min(1, (room.width - 2 * sidePadding) / width, room.height / height);
  return (
    <View style={[centred, { width: width * scale, height: height * scale }]}>
      <View style={[centred, { width, height, transform: [{ scale }] }]}>{children}</View>
    </View>
  );
}
