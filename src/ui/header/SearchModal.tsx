import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Modal } from '../../platform/modal';
import { applyAlpha, getColors, useStyles } from '../theme';
import { SearchComponent } from './SearchComponent';

interface SearchModalProps {
  visible: boolean;
  value?: string;
  /** Gets the text to search for. */
  closeModal: (text: string) => void;
}

/** The search box over a veiled screen. The system's back action keeps the search as it was. */
export function SearchModal({ visible, value = '', closeModal }: SearchModalProps) {
  const styles = useStyles(getStyles);
  return (
    <Modal
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={() => closeModal(value)}
      aria-label="Busca"
    >
      <SafeAreaView style={styles.screen}>
        <SearchComponent value={value} submit={closeModal} />
      </SafeAreaView>
    </Modal>
  );
}

const getStyles = () => StyleSheet.create({ screen: { flex: 1, backgroundColor: applyAlpha(getColors().branco, 90) } });
