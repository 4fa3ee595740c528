/*
 * Shows the box that starts a selection, with the limits written under its button. The button is
 * off until the limits are known and again once the list has reached `maxFiles`.
 */
import { StyleSheet, View } from 'react-native';
import { useDocuments } from '../store';
import { applyAlpha, colors, Text, Touch } from '../ui';

/**
 * Stands in for `textInform` until the limits arrive.
 */
const BEFORE_LIMITS = 'Envie até X arquivos com até 5Mb cada. Formatos aceitos: JPG, PNG, IMG e PDF.';

interface SelectBoxProps {
  color: string;
  /** Missing while the panel is not ready. */
  limits?: { maxFiles: number; textInform: string };
  onSelect(): void;
}

export function SelectBox({ color, limits, onSelect }: SelectBoxProps) {
  // Every file in the list counts, whatever its status. With `maxFiles` 5, four files leave the
  // button on and the fifth turns it off. Missing limits don't count as full, so the button is
  // then disabled but keeps its strong colour.
  const isFull = useDocuments(({ data }) => limits !== undefined && data.docs.length >= limits.maxFiles);
  // An empty colour falls back to the ready-made shades of the primary one.
  const tint = color ? applyAlpha(color, 5) : colors.primary5;
  const pale = color ? applyAlpha(color, 40) : colors.primary40;
  return (
    <View style={[styles.box, { backgroundColor: tint, borderColor: pale }]}>
      <Text role="heading" style={styles.heading}>
        Envie seus arquivos
      </Text>
      <Touch
        disabled={isFull || !limits}
        onPress={onSelect}
        style={[styles.button, { backgroundColor: isFull ? pale : color || colors.primary }]}
      >
        <Text style={styles.label}>Selecionar arquivos…</Text>
      </Touch>
      <Text style={styles.limits}>{limits?.textInform ?? BEFORE_LIMITS}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 14, padding: 20, borderWidth: 1.5, borderStyle: 'dashed', borderRadius: 12 },
  heading: { fontSize: 18, fontWeight: 'bold', textAlign: 'center', color: colors.dark },
  button: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 28, borderRadius: 10 },
  label: { fontSize: 16, fontWeight: '600', textAlign: 'center', color: colors.light },
  limits: { fontSize: 12, lineHeight: 18, textAlign: 'center', color: colors.cinzaText },
});
