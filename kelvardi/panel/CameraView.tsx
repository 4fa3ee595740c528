/*
 * Shows a live camera with a shutter and, once a picture is taken, a preview with two choices in
 * its place. The `photo` state decides which of the two is drawn: its path is set by the shutter
 * and cleared by "Repetir". Confirming turns the path into a file record, hands it to
 * `onTakePhoto` and then calls `onClose`. Shooting and confirming share one busy lock, so neither
 * can start while the other is running.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { type CameraHandle, LiveCamera } from '../../src/platform/camera';
import { fileInfo } from '../../src/platform/fileInfo';
import { RemoteImage } from '../../src/platform/images';
import { useIsInFront } from '../../src/platform/modal';
import type { PickedFile } from '../../src/platform/pickers';
import { StatusBar } from '../../src/platform/statusBar';
import { systemAlert } from '../../src/platform/systemAlert';
import { colors, IconClose, Text, Touch } from '../ui';

const toFile = async (uri: string): Promise<PickedFile> => ({
  uri,
  fileName: uri.slice(uri.lastIndexOf('/') + 1),
  type: 'image/jpeg',
  fileSize: await fileInfo.size(uri),
});

/** Takes a photo on Android, with a preview to repeat or confirm it. The panel has asked for the permission before. */
export function CameraView({ onTakePhoto, onClose }: { onTakePhoto(file: PickedFile): void; onClose(): void }) {
  const camera = useRef<CameraHandle>(null);
  // A ref rather than state, because a second tap can come before the next render and must already
  // see the lock.
  const isBusy = useRef(false);
  const [isReady, setIsReady] = useState(false);
  const [photo, setPhoto] = useState<string>();
  const isInFront = useIsInFront();

  // A failed step ends in an alert, and the lock is released after it, so the member can try
  // again.
  async function attempt(step: () => Promise<void>) {
    if (isBusy.current) return;
    isBusy.current = true;
    await step().catch(() => systemAlert('Erro ao tirar foto, tente novamente'));
    isBusy.current = false;
  }

  async function shoot() {
    if (!camera.current) return;
    setPhoto(`file://${await camera.current.takePhoto()}`);
    // The camera stops while the preview covers it, and calls `onReady` when it runs again.
    setIsReady(false);
  }

  // The size is read before anything is handed over, so on a failure the preview stays and "OK"
  // can be tapped again.
  async function confirm(uri: string) {
    onTakePhoto(await toFile(uri));
    onClose();
  }

  // The camera stays mounted under the preview, only hidden and inactive, so its ref is still
  // there when the member repeats the photo.
  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar barStyle="light-content" />
      {!photo && (
        <Touch aria-label="Fechar câmera" onPress={onClose} style={styles.close}>
          <IconClose fill={colors.light} width={28} height={28} />
        </Touch>
      )}
      <LiveCamera
        ref={camera}
        active={!photo && isInFront}
        pinchToZoom
        onReady={() => setIsReady(true)}
        style={photo ? styles.hidden : styles.fill}
      />
      {photo ? (
        <Preview uri={photo} onRepeat={() => setPhoto(undefined)} onConfirm={() => attempt(() => confirm(photo))} />
      ) : (
        <View style={styles.bar}>
          {isReady && <Touch aria-label="Tirar foto" onPress={() => attempt(shoot)} style={styles.shutter} />}
        </View>
      )}
    </SafeAreaView>
  );
}

const Preview = ({ uri, onRepeat, onConfirm }: { uri: string; onRepeat(): void; onConfirm(): void }) => (
  <>
    <RemoteImage uri={uri} contentFit="contain" accessibilityLabel="Foto tirada" style={styles.fill} />
    <View style={styles.bar}>
      <Touch onPress={onRepeat} style={styles.choice}>
        <Text style={styles.label}>Repetir</Text>
      </Touch>
      <Touch onPress={onConfirm} style={styles.choice}>
        <Text style={styles.label}>OK</Text>
      </Touch>
    </View>
  </>
);

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#000000' },
  close: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  hidden: { display: 'none' },
  bar: { minHeight: 120, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 25, padding: 20 },
  shutter: { width: 80, height: 80, borderRadius: 40, backgroundColor: colors.light },
  choice: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 20, color: colors.light },
});
