/*
 * Draws the panel's top bar, with the close button, and the bottom bar, with "delete all" and
 * "finish". Closing and finishing run the same `onFinish`, and both are off while `isBusy` is
 * true.
 */
import { StyleSheet, View } from 'react-native';
import { keptFiles, useDocuments } from '../store';
import { colors, IconClose, Text, Touch } from '../ui';
import { confirmDeleteAll } from './confirm';

interface BarProps {
  color: string;
  /** The panel can't be closed yet. */
  isBusy: boolean;
  onFinish(): void;
}

export const Header = ({ color, isBusy, onFinish }: BarProps) => (
  <View style={styles.header}>
    <Touch aria-label="Fechar" disabled={isBusy} onPress={onFinish} style={styles.close}>
      <IconClose fill={color} width={28} height={28} />
    </Touch>
    <Text role="heading" allowFontScaling={false} style={styles.title}>
      Anexos
    </Text>
  </View>
);

export function BottomBar({ color, isBusy, allowDelete, onFinish }: BarProps & { allowDelete: boolean }) {
  // The selector returns a boolean, so progress alone doesn't change its result. It asks for the
  // same `keptFiles` that `deleteAllFiles` works on, so the button is off when that would find
  // nothing to delete. `isBusy` plays no part here.
  const canDelete = useDocuments(({ data }) => keptFiles(data).length > 0) && allowDelete;
  return (
    <View style={styles.bottom}>
      <Touch disabled={!canDelete} onPress={confirmDeleteAll} style={styles.half}>
        <Text style={[styles.label, { color: canDelete ? colors.buttonExcluir : colors.buttonExcluir40 }]}>
          EXCLUIR TUDO
        </Text>
      </Touch>
      <Touch disabled={isBusy} onPress={onFinish} style={[styles.half, { backgroundColor: color }]}>
        <Text style={styles.label}>CONCLUIR</Text>
      </Touch>
    </View>
  );
}

/**
 * Width of the close button and also the empty space on the right, which keeps the title in the
 * middle of the bar. On a bar 360 wide the title gets 360 - 56 - 56 = 248, centred at 180.
 * Changing only one side would shift it.
 */
const SIDE = 56;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: SIDE,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  close: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.dark },
  bottom: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  half: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  label: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: colors.light },
});
