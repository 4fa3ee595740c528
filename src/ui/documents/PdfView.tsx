import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sans } from '../text';
import { getColors, useStyles } from '../theme';
import { PdfComponent } from './PdfComponent';

/** The pages of the document at an address, or an error text if it is missing or can't be loaded. */
export function PdfView({ url, onFilePath }: Pick<ComponentProps<typeof PdfComponent>, 'url' | 'onFilePath'>) {
  const styles = useStyles(getStyles);
  const [failed, setFailed] = useState<string>();
  if (url && url !== failed) return <PdfComponent url={url} onFilePath={onFilePath} onError={() => setFailed(url)} />;
  return (
    <View style={styles.failure}>
      <Sans font="SemiBold" accessibilityRole="alert" style={styles.text}>
        Erro ao carregar o documento
      </Sans>
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({
    failure: { flex: 1, justifyContent: 'center', padding: 24 },
    text: { fontSize: 16, textAlign: 'center', color: getColors().cinza55 },
  });
