import { useIsFocused } from '@react-navigation/native';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { FadingModal } from '../../platform/modal';
import { Button } from '../button';
import { Sans } from '../text';
import { applyAlpha, getColors, getHeightPercent, isAndroid, useStyles } from '../theme';
import type { FiltroCallback, FiltroComponent } from './records';
import { renderFiltroComponent } from './renderFiltroComponent';
import { updateFiltroComponent } from './selection';
import { useWorkingCopy } from './useWorkingCopy';

interface ModalContainerProps {
  visible: boolean;
  title: string;
  component: FiltroComponent;
  /** Gets the choice that applies from now on. */
  callback: FiltroCallback;
  closeModal: () => void;
  exibeValorPadrao?: boolean;
  idFuncionalidade?: string | null;
}

/** One filter in a card. Ticks wait for "APLICAR"; in every other filter one choice is enough. */
export function ModalContainer({
  visible,
  title,
  component,
  callback,
  closeModal,
  exibeValorPadrao,
  idFuncionalidade,
}: ModalContainerProps) {
  const styles = useStyles(getStyles);
  // The card steps aside for the period picker.
  const isFocused = useIsFocused();
  const [copia, edit] = useWorkingCopy(component);
  const waits = copia.tipo === 'checkbox';
  const tick: FiltroCallback = (id, selecionado) => edit((atual) => updateFiltroComponent(id, selecionado, [atual])[0]);

  const content = renderFiltroComponent(
    { ...copia, titulo: '' },
    { callback: waits ? tick : callback, exibirValorPadrao: exibeValorPadrao, idFuncionalidade },
  );

  return (
    <FadingModal
      statusBarTranslucent={isAndroid()}
      visible={visible && isFocused}
      onRequestClose={closeModal}
      aria-label={title}
    >
      <View style={styles.screen}>
        <Pressable accessible={false} style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={closeModal} />
        <View style={styles.card} accessibilityViewIsModal onAccessibilityEscape={closeModal}>
          <Sans font="SemiBold" accessibilityRole="header" style={styles.title}>
            {title}
          </Sans>
          {/* The family scrolls by itself, under the headers of its contracts. */}
          {copia.tipo === 'beneficiario' ? (
            <View style={styles.list}>{content}</View>
          ) : (
            <ScrollView style={styles.scroll}>{content}</ScrollView>
          )}
          {waits && (
            <View style={styles.buttons}>
              <Button variant="secundario" onPress={closeModal} style={styles.button}>
                CANCELAR
              </Button>
              <Button onPress={() => callback(copia.id, copia.selecionado)} style={styles.button}>
                APLICAR
              </Button>
            </View>
          )}
        </View>
      </View>
    </FadingModal>
  );
}

const getStyles = () => {
  const { branco, preto00, preto33, line } = getColors();
  return StyleSheet.create({
    screen: { flex: 1, justifyContent: 'center', paddingHorizontal: 15 },
    backdrop: { backgroundColor: applyAlpha(preto00, 60) },
    card: { maxHeight: getHeightPercent(80), borderRadius: 10, overflow: 'hidden', backgroundColor: branco },
    title: {
      paddingVertical: 14,
      paddingHorizontal: 15,
      borderBottomWidth: 1,
      borderBottomColor: line,
      fontSize: 16,
      textAlign: 'center',
      color: preto33,
    },
    list: { flexShrink: 1, paddingHorizontal: 15 },
    scroll: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 15 },
    buttons: { flexDirection: 'row', gap: 10, padding: 15 },
    button: { flex: 1 },
  });
};
