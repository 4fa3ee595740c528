/*
 * Draws a centred message with an optional title and an optional button, and gives title and
 * message to a `LiveRegion` to be announced. The colours come from the form's palette, and what
 * the button does is left to the caller.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { LiveRegion } from '../../src/platform/liveRegion/LiveRegion';
import { useColors } from './colors';
import { Sans } from './Sans';

interface ErrorComponentProps {
  /**
   * Used just to look up the form's colours.
   */
  idForm: string;
  titulo?: string;
  /**
   * The default text stands in for undefined alone; an empty text is kept as it is.
   */
  mensagem?: string;
  /** The button's action; without it there is no button. */
  callback?(): void;
  /**
   * Has no effect without `callback`, as the button isn't drawn then.
   */
  textoBotao?: string;
}

/** What stands in place of content that could not be loaded. */
export function ErrorComponent({
  idForm,
  titulo,
  mensagem = 'Não foi possível carregar os dados. Por favor, tente novamente.',
  callback,
  textoBotao = 'Tentar novamente',
}: ErrorComponentProps) {
  // `primary` is undefined while the form has no state, which can be so when its loading failed.
  // The button's border and text then take `dark`, one of the fixed colours. The press below calls
  // `callback` without arguments, so the touch event doesn't reach it.
  const { dark, primary } = useColors(idForm);
  return (
    <LiveRegion says={[titulo, mensagem]} style={styles.container}>
      {titulo && (
        <Sans font="Bold" accessibilityRole="header" style={[styles.title, { color: dark }]}>
          {titulo}
        </Sans>
      )}
      <Sans style={[styles.message, { color: dark }]}>{mensagem}</Sans>
      {callback && (
        <TouchableOpacity
          accessibilityRole="button"
          onPress={() => callback()}
          style={[styles.button, { borderColor: primary || dark }]}
        >
          <Sans font="SemiBold" style={{ color: primary || dark }}>
            {textoBotao}
          </Sans>
        </TouchableOpacity>
      )}
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 30, paddingBottom: 20 },
  title: { fontSize: 18, textAlign: 'center' },
  message: { marginTop: 20, fontSize: 14, textAlign: 'center' },
  button: {
    minHeight: 44,
    marginTop: 20,
    paddingHorizontal: 24,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 22,
  },
});
