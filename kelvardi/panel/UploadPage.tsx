/*
 * Puts the whole panel together: bars, file list, source selection and viewer, inside one modal.
 * `useOpening` gives the phase: nothing is drawn while opening, and while signing the panel shows
 * but can't be used to select or finish. The hooks hold the state and the components only report
 * back to them. Finishing goes through a confirmation, then delivers the sent files to the host
 * and stops the remaining uploads.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Modal } from '../../src/platform/modal';
import { ConnectionAlert } from '../connection/ConnectionAlert';
import { abortUploadS3 } from '../engine';
import { limitsOf } from '../helpers';
import { sentFiles } from '../store';
import type { DocRecord, UploadedDoc } from '../types';
import { colors, LoadingOpacity } from '../ui';
import { CarrouselDocs } from '../viewer/CarrouselDocs';
import { BottomBar, Header } from './bars';
import { CameraView } from './CameraView';
import { confirmStopUpload } from './confirm';
import { FileList } from './FileList';
import { ProeminentDisclosure } from './ProeminentDisclosure';
import { SelectBox } from './SelectBox';
import { SourceSheet } from './SourceSheet';
import type { UploadPageProps } from './types';
import { useOpening } from './useOpening';
import { useSources } from './useSources';

/** The system's back action does not close the panel. Only its own buttons do. */
const stay = () => undefined;

export function UploadPage(props: UploadPageProps) {
  const { primaryColor: color, allowDeleteUploadFile } = props;
  const { phase, isOpen, end } = useOpening(props);
  const sources = useSources(props, isOpen);
  const viewer = useViewer();
  const { isFinished, onFinish } = useFinish(props.onFinish, end);
  // Worked out once, on the first render, so a later change of `filesValidation` has no effect
  // while the panel is mounted.
  const [limits] = useState(() => limitsOf(props.filesValidation));
  // Must stay below the hooks, since React needs the same hooks in the same order on each render.
  if (phase === 'opening') return null;

  const isBusy = phase === 'signing';
  return (
    <Modal visible={!isFinished} animationType="slide" onRequestClose={stay} aria-label="Anexos">
      <SafeAreaView style={styles.panel}>
        <Header color={color} isBusy={isBusy} onFinish={onFinish} />
        <ConnectionAlert />
        <FileList
          head={
            <SelectBox color={color} limits={isBusy ? undefined : limits} onSelect={sources.selectPickerByPlatform} />
          }
          primaryColor={color}
          allowDeleteFile={allowDeleteUploadFile}
          onOpen={viewer.openDocsView}
        />
        <BottomBar color={color} isBusy={isBusy} allowDelete={allowDeleteUploadFile} onFinish={onFinish} />
      </SafeAreaView>
      {isBusy && <LoadingOpacity />}
      <SourceLayers {...sources} color={color} />
      {viewer.shown && <CarrouselDocs {...viewer.shown} primaryColor={color} closeModal={viewer.close} />}
    </Modal>
  );
}

/**
 * One `layer` value drives all three, so at most one of them is visible at a time.
 */
function SourceLayers({ layer, close, color, ...sources }: ReturnType<typeof useSources> & { color: string }) {
  return (
    <>
      <SourceSheet visible={layer === 'sources'} onChoose={sources.choose} onClose={close} />
      <Modal visible={layer === 'disclosure'} animationType="slide" onRequestClose={close} aria-label="Uso dos anexos">
        <ProeminentDisclosure colorParam={color} continueCallback={sources.continueProeminentView} />
      </Modal>
      <Modal visible={layer === 'camera'} onRequestClose={close} aria-label="Câmera">
        <CameraView onTakePhoto={sources.take} onClose={close} />
      </Modal>
    </>
  );
}

/**
 * Both the host and the viewer get this shape. A file without a name, or with an empty one, goes
 * by its key.
 */
const toUploadedDoc = ({ key, awsFileKey, location, type, fileSize, fileName }: DocRecord): UploadedDoc => ({
  nameKey: key,
  awsFileKey,
  url: location,
  mimeType: type,
  size: fileSize,
  name: fileName || key,
});

/** The sent files for the viewer, which can open only their signed addresses. */
const docsHandled = () => sentFiles().map((file) => ({ ...toUploadedDoc(file), url: file.signedURL }));

/** The viewer keeps the list of files from the moment it opened, so that a file sent later doesn't shift its pages. */
function useViewer() {
  const [shown, setShown] = useState<{ docs: UploadedDoc[]; openIndex: number; visible: boolean }>();

  function openDocsView(key: string) {
    const docs = docsHandled();
    const openIndex = docs.findIndex(({ nameKey }) => nameKey === key);
    // A file that hasn't been sent is not among `docs`, so its index is -1 and the viewer stays
    // closed.
    if (openIndex >= 0) setShown({ docs, openIndex, visible: true });
  }

  // Only `visible` changes, so the viewer keeps its files and page while it closes.
  return { shown, openDocsView, close: () => setShown(shown && { ...shown, visible: false }) };
}

function useFinish(deliver: UploadPageProps['onFinish'], end: () => void) {
  const [isFinished, setIsFinished] = useState(false);
  // A ref changes at once, so a second confirmation is stopped even before the next render.
  const hasDelivered = useRef(false);

  function stopUpload() {
    if (hasDelivered.current) return;
    hasDelivered.current = true;
    setIsFinished(true);
    // The list is read and delivered before the uploads are aborted and the opening is ended.
    // Files still on their way are not part of it.
    deliver?.(sentFiles().map(toUploadedDoc));
    abortUploadS3();
    end();
  }

  return { isFinished, onFinish: () => confirmStopUpload(stopUpload) };
}

const styles = StyleSheet.create({ panel: { flex: 1, backgroundColor: colors.light } });
