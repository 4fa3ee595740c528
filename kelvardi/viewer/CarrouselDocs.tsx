import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Modal } from '../../src/platform/modal';
import { signDocs } from '../client';
import type { ServiceConfig, UploadedDoc } from '../types';
import { Gallery } from './Gallery';
import { CloseButton } from './Header';

interface CarrouselDocsProps {
  docs: readonly UploadedDoc[];
  /** Asks for signed addresses each time the viewer opens. */
  allowSign?: boolean;
  /** The configuration for signing; by default that of the open panel. */
  signing?: ServiceConfig;
  primaryColor?: string;
  openIndex?: number;
  visible: boolean;
  closeModal(): void;
}

/** Shows documents on the whole screen, one on each page. */
export const CarrouselDocs = ({ visible, ...props }: CarrouselDocsProps) => (
  <Modal visible={visible} animationType="fade" onRequestClose={props.closeModal} aria-label="Visualizador de arquivos">
    {visible && <Opening key={props.openIndex} {...props} />}
  </Modal>
);

function Opening({ allowSign = false, openIndex = 0, ...props }: Omit<CarrouselDocsProps, 'visible'>) {
  const { primaryColor, closeModal } = props;
  const docs = useSigned(props.docs, allowSign, props.signing);
  if (docs) return <Gallery docs={docs} primaryColor={primaryColor} openIndex={openIndex} closeFuction={closeModal} />;
  return (
    <SafeAreaView style={styles.fill}>
      <CloseButton color={primaryColor} onClose={closeModal} />
      <ActivityIndicator size="large" color={primaryColor} accessibilityLabel="Carregando" style={styles.spinner} />
    </SafeAreaView>
  );
}

/** The documents with their pre-signed addresses; undefined until these arrive. */
function useSigned(docs: readonly UploadedDoc[], allowSign: boolean, config?: ServiceConfig) {
  const [signed, setSigned] = useState<{ of: string; docs: readonly UploadedDoc[] }>();
  // Compared by content, because a host may build a new list with the same documents at each drawing.
  const content = allowSign ? JSON.stringify(docs) : undefined;
  const sign = useEffectEvent(() => signDocs(docs, config));

  useEffect(() => {
    if (!content) return;
    let isAwaited = true;
    sign().then((result) => {
      if (isAwaited)
        setSigned({ of: content, docs: result.docs.map((doc) => ({ ...doc, url: doc.signedURL ?? doc.url })) });
    });
    return () => {
      isAwaited = false;
    };
  }, [content]);

  if (!content) return docs;
  return signed?.of === content ? signed.docs : undefined;
}

const styles = StyleSheet.create({ fill: { flex: 1 }, spinner: { flex: 1, marginBottom: 48 } });
