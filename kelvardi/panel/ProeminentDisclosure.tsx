/*
 * Explains how images, files and photos are used, with a single button to go on. The texts come
 * from the store laid over built-in ones, and a fixed table decides the order of the three
 * sections and which text keys each one reads. The screen keeps no state: the button only calls
 * `continueCallback`, and the caller decides what follows.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import picture from '../src/assets/images/img_disclosure.png';
import { getParametrosDeclaracaoDestaque, useDocuments } from '../store';
import { colors, IconCamera, IconFolder, IconImage, Text, Touch } from '../ui';

/**
 * The strings are keys into `texts`, not words to show. Their spelling must match `ownTexts`
 * exactly, including the capital T in the first title, or the default isn't found. `as const`
 * keeps them as literal types, so the lookup `texts[title]` is checked by the compiler.
 */
const declarations = [
  { Icon: IconImage, title: 'TituloDeclaracaoImagem', text: 'textoDeclaracaoImagem' },
  { Icon: IconFolder, title: 'tituloDeclaracaoArquivos', text: 'textoDeclaracaoArquivos' },
  { Icon: IconCamera, title: 'tituloDeclaracaoFotos', text: 'textoDeclaracaoFotos' },
] as const;

/** For what the operator hasn't written. */
const ownTexts = {
  tituloDeclaracaoDestaque: 'Câmera e arquivos',
  TituloDeclaracaoImagem: 'Imagens',
  textoDeclaracaoImagem: 'Enviamos somente as imagens que você escolher.',
  tituloDeclaracaoArquivos: 'Arquivos',
  textoDeclaracaoArquivos: 'Enviamos somente os arquivos que você escolher.',
  tituloDeclaracaoFotos: 'Fotos',
  textoDeclaracaoFotos: 'A câmera é usada somente quando você tira uma foto.',
};

/** What the operator does with pictures, files and photos, in its own words. */
export function ProeminentDisclosure({
  continueCallback,
  colorParam,
}: {
  /**
   * Is called on each press; hiding the screen is left to the caller.
   */
  continueCallback(): void;
  colorParam?: string;
}) {
  // The later spread wins: a key present in the store's object replaces the built-in text, and a
  // key it lacks keeps it. If only `textoDeclaracaoFotos` is there, the photo section shows that
  // text under the built-in title "Fotos".
  const texts = { ...ownTexts, ...useDocuments(getParametrosDeclaracaoDestaque) };
  // An empty string counts as no colour too, which `??` would let through.
  const color = colorParam || colors.primary;
  // Has no built-in text, so without one from the store the paragraph is left out.
  const note = texts.textoObservacaoDeclaracaoDestaque;
  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <View style={styles.header}>
          <Image source={picture} style={styles.picture} aria-hidden />
          <Text role="heading" style={styles.heading}>
            {texts.tituloDeclaracaoDestaque}
          </Text>
        </View>
        {declarations.map(({ Icon, title, text }) => (
          <View key={title} style={styles.row}>
            <Icon fill={color} width={28} height={28} />
            <View style={styles.column}>
              <Text style={styles.title}>{texts[title]}</Text>
              <Text style={styles.text}>{texts[text]}</Text>
            </View>
          </View>
        ))}
        {note ? <Text style={[styles.text, styles.note]}>{note}</Text> : null}
      </ScrollView>
      <View style={styles.bar}>
        <Touch onPress={continueCallback} style={[styles.button, { backgroundColor: color }]}>
          <Text style={styles.label}>Continue</Text>
        </Touch>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.light },
  content: { gap: 20, paddingHorizontal: 15, paddingBottom: 20 },
  header: { alignItems: 'center', gap: 30, paddingVertical: 20 },
  picture: { width: 180, height: 180 },
  heading: { fontSize: 22, fontWeight: '800', textAlign: 'center', color: colors.textDefault },
  row: { flexDirection: 'row', gap: 20 },
  column: { width: '80%', gap: 4 },
  title: { fontSize: 16, fontWeight: '800', color: colors.textDefault },
  text: { fontSize: 12, lineHeight: 18, color: colors.textDefault },
  note: { textAlign: 'justify' },
  bar: { padding: 15, backgroundColor: colors.light, boxShadow: `0 -4px 6px -2px ${colors.shadow}` },
  button: { minHeight: 48, justifyContent: 'center', borderRadius: 10 },
  label: { fontSize: 16, textAlign: 'center', color: colors.light },
});
