import { StyleSheet, View } from 'react-native';
import { Sans } from '../../components';
import type { Talvez } from '../../core/types';
import { IconButton } from '../../ui/button';
import { copyToClipboard } from '../../ui/overlays/copyToClipboard';
import { type ColourState, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { Label } from './parts';

interface CopyRowProps {
  label: string;
  /** What the toast calls the number. */
  name: string;
  value: Talvez<string | number>;
}

export function CopyRow({ label, name, value }: CopyRowProps) {
  const styles = useStyles(getStyles);
  const text = String(value ?? '');
  return (
    <View>
      <Label text={label} />
      <View style={styles.row}>
        <Sans font="SemiBold" style={styles.number}>
          {text}
        </Sans>
        {text !== '' && (
          <IconButton
            icon="content_copy"
            label={`Copiar ${name}`}
            size={22}
            color={styles.number.color}
            onPress={() => void copyToClipboard(name, text)}
          />
        )}
      </View>
    </View>
  );
}

const getStyles = (state: ColourState) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 24 },
    number: { flex: 1, fontSize: 16, color: getCorPrimariaAplicacao(state) },
  });
