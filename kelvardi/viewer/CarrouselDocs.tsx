import { ActivityIndicator, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Modal } from '../../src/platform/modal';
import type { ServiceConfig, UploadedDoc } from '../types';
import { Gallery } from './Gallery';
import { CloseButton } from './Header';
import { useSigned } from './useSigned';

interface CarrouselDocsProps {
  docs: readonly UploadedDoc[];
  /** Signs the addresses at each opening. */
  allowSign?: boolean;
  /** What they are signed with; without it, the open panel's configuration. */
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

const styles = StyleSheet.create({ fill: { flex: 1 }, spinner: { flex: 1, marginBottom: 48 } });
