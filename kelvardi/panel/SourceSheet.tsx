/*
 * Shows a sheet at the bottom of the screen with three sources, and reports the chosen one. It
 * holds no state: `visible` comes from the caller, and a choice, a tap outside or the back action
 * only calls back.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Modal } from '../../src/platform/modal';
import { colors, IconCamera, IconFolder, IconGalery, Text, Touch } from '../ui';
import type { Source } from './intake';

/**
 * Serves twice, as the heading and as the name that a screen reader gets for the modal.
 */
const TITLE = 'Selecione o local do arquivo';

/**
 * `as const` keeps each `source` a literal type, so that it fits `Source` in `onChoose`; as plain
 * strings they would not compile. The rows appear in this order.
 */
const rows = [
  { source: 'camera', label: 'Camera', Icon: IconCamera },
  { source: 'gallery', label: 'Galeria', Icon: IconGalery },
  { source: 'document', label: 'Gerenciador de arquivos', Icon: IconFolder },
] as const;

interface SourceSheetProps {
  visible: boolean;
  /**
   * `onClose` is not called after a choice, so the handler itself has to change `visible` if the
   * sheet is to go away.
   */
  onChoose(source: Source): void;
  onClose(): void;
}

/** Where Android asks for a file's source. */
export const SourceSheet = ({ visible, onChoose, onClose }: SourceSheetProps) => (
  <Modal
    transparent
    statusBarTranslucent
    visible={visible}
    animationType="fade"
    onRequestClose={onClose}
    aria-label={TITLE}
  >
    <View style={styles.backdrop}>
      <Pressable role="button" aria-label="Cancelar" onPress={onClose} style={styles.outside} />
      <SafeAreaView edges={['bottom']} style={styles.sheet}>
        <Text role="heading" style={styles.title}>
          {TITLE}
        </Text>
        {rows.map(({ source, label, Icon }) => (
          <Touch key={source} onPress={() => onChoose(source)} style={styles.row}>
            <Icon fill={colors.textDefault} />
            <Text style={styles.label}>{label}</Text>
          </Touch>
        ))}
      </SafeAreaView>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  outside: { flex: 1, outlineWidth: 0 },
  sheet: { paddingBottom: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16, backgroundColor: colors.light },
  title: { padding: 20, paddingBottom: 10, fontSize: 16, fontWeight: 'bold', color: colors.dark },
  row: { minHeight: 54, flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 20 },
  label: { flex: 1, fontSize: 16, color: colors.textDefault },
});
