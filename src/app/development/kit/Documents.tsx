import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { show } from '../../../core/alert';
import { build } from '../../../platform/build';
import { DownloadHeader, PdfComponent } from '../../../ui/documents';
import { useShareFile } from '../../../ui/files';
import { FilterPill } from '../../../ui/filters';
import { useStyles } from '../../../ui/theme';

/** Files of the local services. */
export const addressOf = (file: string) => `${build.settings.environments.production.apiHost}/files/zelumar/${file}`;

const documents = {
  Manual: addressOf('manual.pdf'),
  Perdido: addressOf('perdido.pdf'),
  'Sem endereço': undefined,
};
type DocumentName = keyof typeof documents;

/** A document as the features show it. */
export function Documents() {
  const styles = useStyles(getStyles);
  const [name, setName] = useState<DocumentName>('Manual');
  const [horizontal, setHorizontal] = useState(false);
  const { share, loadingFile } = useShareFile();
  const url = documents[name];

  const send = async () => {
    const result = await share({ url, fileName: name, format: '.pdf' });
    if (!result.status) show(result);
  };

  return (
    <View style={styles.screen}>
      <DownloadHeader title={`${name} do beneficiário titular`} callback={send} loading={loadingFile} />
      <View style={styles.choices}>
        {(Object.keys(documents) as DocumentName[]).map((choice) => (
          <FilterPill key={choice} title={choice} active={choice === name} onPress={() => setName(choice)} />
        ))}
        <FilterPill title="De lado" active={horizontal} onPress={() => setHorizontal(!horizontal)} />
      </View>
      <PdfComponent url={url} horizontal={horizontal} />
    </View>
  );
}

const getStyles = () =>
  StyleSheet.create({ screen: { flex: 1 }, choices: { flexDirection: 'row', gap: 8, padding: 10 } });
