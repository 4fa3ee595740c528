import { StyleSheet, View } from 'react-native';
import { IconError, Sans } from '../../ui';
import { readable } from '../../ui/readable';

export function LabelError({ errorColor, text }: { errorColor: string; text?: string }) {
  return (
    <View role="alert" accessibilityLiveRegion="polite" style={styles.row}>
      <IconError fill={errorColor} width={20} height={20} />
      <Sans style={[styles.text, { color: readable(errorColor) }]}>{text || 'Campo obrigatório'}</Sans>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1, fontSize: 14 },
});
