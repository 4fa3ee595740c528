import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { files, writeFile } from '../files/index.web';
import { random } from '../random/index.web';
import { type Lens, openLens } from './lens.web';
import type { Code, LiveCameraProps } from './types';

export { cameraPermission, isCameraBlocked } from '../mediaPermissions/index.web';
export { type CameraStatus, EnumCameraStatus } from './status';
export type { CameraHandle, Code, CodeType } from './types';

export function LiveCamera({ ref, active = true, codeTypes = [], style, ...props }: LiveCameraProps) {
  const place = useRef<HTMLDivElement>(null);
  const [lens, setLens] = useState<Lens>();
  const ready = useEffectEvent(() => props.onReady?.());
  const unavailable = useEffectEvent(() => props.onUnavailable?.());
  const report = useEffectEvent((codes: Code[]) => props.onCodes?.(codes));

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      if (!lens) throw new Error('The camera does not run.');
      const path = `${files.cacheDirectory}/${random.uuid()}.jpg`;
      await writeFile(path, await lens.photo());
      return path;
    },
  }));

  useEffect(() => {
    if (!active) return;
    let current = true;
    const opening = openLens(place.current);
    opening.then(
      (opened) => current && setLens(opened),
      () => current && unavailable(),
    );
    return () => {
      current = false;
      setLens(undefined);
      opening.then((opened) => opened.close()).catch(() => undefined);
    };
  }, [active]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list of the same kinds is no reason to begin again
  useEffect(() => {
    if (lens && codeTypes.length > 0) return lens.watch(codeTypes, (codes) => report(codes));
  }, [lens, codeTypes.join()]);

  useEffect(() => {
    if (lens) ready();
  }, [lens]);

  return (
    <View style={style}>
      <div ref={place} style={{ inset: 0, overflow: 'hidden', position: 'absolute' }} />
    </View>
  );
}
