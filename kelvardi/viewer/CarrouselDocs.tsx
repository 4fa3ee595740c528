import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAnswer } from '../../src/platform/answer/useAnswer';
import { Modal } from '../../src/platform/modal';
import { signDocs } from '../client';
import type { ServiceConfig, UploadedDoc } from '../types';
import { Gallery } from './Gallery';
import { CloseButton } from './Header';
import { useRenewed } from './useRenewed';

export interface CarrouselDocsProps {
  docs: readonly UploadedDoc[];
  /** Asks for signed addresses each time the viewer opens. */
  allowSign?: boolean;
  /** The configuration for signing, also for an address that has failed; by default that of the open panel. */
  signing?: ServiceConfig;
  primaryColor?: string;
  openIndex?: number;
  visible: boolean;
  closeModal(): void;
  /**
   * For documents that can't be signed here. Called if one can't be loaded: its address may have expired. Give new ones
   * by `docs`.
   */
  renewAddresses?(): void;
}

/** Shows documents on the whole screen, one on each page. */
export const CarrouselDocs = ({ visible, ...props }: CarrouselDocsProps) => (
  <Modal visible={visible} animationType="fade" onRequestClose={props.closeModal} aria-label="Visualizador de arquivos">
    {visible && <Opening key={props.openIndex} {...props} />}
  </Modal>
);

function Opening({ allowSign = false, openIndex = 0, ...props }: Omit<CarrouselDocsProps, 'visible'>) {
  const { primaryColor, closeModal } = props;
  const { opened, askForAddresses } = useOpened(props);
  const signed = useSigned(opened, allowSign, props.signing);
  const { docs, renew } = useRenewed(signed ?? opened, props.signing);
  const hasAsked = useRef(false);
  const onLoadFailure = (index: number) => {
    // Only once, because a document that is gone fails at every address.
    if (!hasAsked.current) askForAddresses();
    hasAsked.current = true;
    return renew(index);
  };
  const onShareFailure = (index: number) => {
    askForAddresses();
    return renew(index);
  };
  if (signed) {
    return (
      <Gallery
        docs={docs}
        primaryColor={primaryColor}
        openIndex={openIndex}
        closeFuction={closeModal}
        onLoadFailure={onLoadFailure}
        onShareFailure={onShareFailure}
      />
    );
  }
  return (
    <SafeAreaView style={styles.fill}>
      <CloseButton color={primaryColor} onClose={closeModal} />
      <ActivityIndicator size="large" color={primaryColor} accessibilityLabel="Carregando" style={styles.spinner} />
    </SafeAreaView>
  );
}

/** The documents as they were at the opening: what the member looks at stays. Only new addresses replace them. */
function useOpened({ docs, renewAddresses }: Pick<CarrouselDocsProps, 'docs' | 'renewAddresses'>) {
  const [opened, setOpened] = useState(docs);
  const [isAsking, setAsking] = useState(false);
  if (isAsking && JSON.stringify(docs) !== JSON.stringify(opened)) {
    setAsking(false);
    setOpened(docs);
  }
  const askForAddresses = () => {
    if (!renewAddresses) return;
    setAsking(true);
    renewAddresses();
  };
  return { opened, askForAddresses };
}

/** The documents with their pre-signed addresses; undefined until these arrive. */
function useSigned(docs: readonly UploadedDoc[], allowSign: boolean, config?: ServiceConfig) {
  // Compared by content, because a host may build a new list with the same documents at each drawing.
  const content = allowSign ? JSON.stringify(docs) : undefined;
  const signed = useAnswer(content, async () => {
    const result = await signDocs(docs, config);
    return result.docs.map((doc) => ({ ...doc, url: doc.signedURL ?? doc.url }));
  });
  return content ? signed : docs;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, spinner: { flex: 1, marginBottom: 48 } });
