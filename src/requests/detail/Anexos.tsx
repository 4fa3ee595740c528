import { ScrollView, StyleSheet } from 'react-native';
import { DocsViewer } from '../../../kelvardi';
import { useSelector } from '../../core/store';
import { getColors, getCorPrimariaAplicacao, useStyles } from '../../ui/theme';
import { TabContent, TabVazia } from '../conversation/TabContent';
import { getAnexos, useAnotacoes } from '../conversation/useAnotacoes';

export function Anexos({ idOcorrencia }: { idOcorrencia: string }) {
  const styles = useStyles(getStyles);
  const primaryColor = useSelector(getCorPrimariaAplicacao);
  const request = useAnotacoes({ idOcorrencia, finalSlash: false, checkBodyStatus: true });
  const docs = getAnexos(request.data ?? []);
  return (
    <TabContent request={request}>
      {docs.length === 0 ? (
        <TabVazia titulo="Nenhum anexo" texto="Nenhum anexo foi incluido nesta solicitação." />
      ) : (
        <ScrollView contentContainerStyle={styles.content}>
          <DocsViewer docs={docs} primaryColor={primaryColor} itemBackgroundColor={getColors().cinzaF6} />
        </ScrollView>
      )}
    </TabContent>
  );
}

const getStyles = () => StyleSheet.create({ content: { padding: 15 } });
