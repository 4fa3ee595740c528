import { InputAccessoryView, Keyboard, StyleSheet } from 'react-native';
import { Button } from '../../../ui/button';
import { Row } from '../../../ui/layout';
import { getColors, isIOS, useStyles } from '../../../ui/theme';

/** The keyboards of iOS lack a key that closes them. */
export function KeyboardBar({ id, onNext }: { id: string; onNext: () => void }) {
  const styles = useStyles(getStyles);
  if (!isIOS()) return null;
  return (
    <InputAccessoryView nativeID={id}>
      <Row style={styles.bar}>
        <Button variant="link" style={styles.button} onPress={() => Keyboard.dismiss()}>
          Fechar
        </Button>
        <Button variant="link" style={styles.button} onPress={onNext}>
          Próximo
        </Button>
      </Row>
    </InputAccessoryView>
  );
}

const getStyles = () => {
  const { branco, line } = getColors();
  return StyleSheet.create({
    bar: {
      justifyContent: 'space-between',
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: line,
      backgroundColor: branco,
    },
    button: { width: 'auto' },
  });
};
