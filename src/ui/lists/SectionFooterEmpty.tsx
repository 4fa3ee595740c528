import { StyleSheet, View } from 'react-native';
import { Sans } from '../text';
import { applyAlpha, getColors, useStyles } from '../theme';
import { HistoricoFooter } from './HistoricoFooter';
import { SeparatorListItem } from './spacers';

interface SectionFooterEmptyProps {
  section: { data: readonly unknown[] };
  exibeHistorico?: boolean;
  message?: string;
  tituloBotaoSectionFooter?: string;
  callback?: () => void;
}

/** Ends a section: says that it is empty, or offers its whole history. */
export function SectionFooterEmpty({
  section,
  exibeHistorico = true,
  message = 'Não há registros cadastrados',
  tituloBotaoSectionFooter = 'Ver histórico',
  callback = () => {},
}: SectionFooterEmptyProps) {
  const styles = useStyles(getStyles);
  if (section.data.length === 0) {
    return (
      <View style={styles.box}>
        <Sans style={styles.message}>{message}</Sans>
      </View>
    );
  }
  if (!exibeHistorico) return <SeparatorListItem />;
  return <HistoricoFooter title={tituloBotaoSectionFooter} onPress={callback} />;
}

const getStyles = () => {
  const { cinzaF6, preto00 } = getColors();
  return StyleSheet.create({
    box: { width: '100%', marginBottom: 15, padding: 15, borderRadius: 10, backgroundColor: cinzaF6 },
    message: { fontSize: 14, color: applyAlpha(preto00, 50) },
  });
};
