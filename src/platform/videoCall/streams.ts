import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { RemoteStream } from './types';

export function useStreams() {
  const [streams, setStreams] = useState<RemoteStream[]>([]);
  const without = (all: RemoteStream[], { id }: RemoteStream) => all.filter((other) => other.id !== id);
  return {
    streams,
    add: (stream: RemoteStream) => setStreams((all) => [...without(all, stream), stream]),
    remove: (stream: RemoteStream) => setStreams((all) => without(all, stream)),
  };
}

/** For a stream that is only heard: the library plays no sound without a view. */
export const { unseen } = StyleSheet.create({ unseen: { height: 0, overflow: 'hidden', width: 0 } });
