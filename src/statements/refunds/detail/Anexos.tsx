import { ScrollView, StyleSheet } from 'react-native';
import { DocsViewer, type UploadedDoc } from '../../../../kelvardi';
import { ScreenFrame } from '../../../components';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import { toNumber } from '../../../core/helpers/values';
import { markStale } from '../../../core/hooks/stale';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { useScrolledHeader } from '../../../ui/header';
import { HeaderFuncionalidade } from '../../../ui/header/HeaderFuncionalidade';
import { getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import type { ReembolsoRoutes } from '../routes';
import type { AnexoDespesa } from '../types';

const title = 'Anexos';

const toDoc = ({ descricao, nameKey, mimeType, url, tamanho }: AnexoDespesa): UploadedDoc => ({
  name: descricao ?? '',
  nameKey,
  mimeType,
  url,
  size: toNumber(tamanho, undefined) || undefined,
});

/** The files of one expense. */
export function Anexos({ route }: StackScreenProps<ReembolsoRoutes, 'Anexos'>) {
  const styles = useStyles(getStyles);
  const primaryColor = useSelector(getCorPrimariaAplicacao);
  const scrolled = useScrolledHeader(title);
  return (
    <ScreenFrame scrolled={scrolled}>
      <ScrollView {...scrolled.scrolling} contentContainerStyle={styles.content}>
        <HeaderFuncionalidade title={title} />
        <DocsViewer
          docs={route.params.anexos.map(toDoc)}
          primaryColor={primaryColor}
          // The addresses come from the refund below this screen.
          renewAddresses={() => markStale(EnumFuncionalidade.Reembolso)}
        />
      </ScrollView>
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ content: { gap: 15, paddingHorizontal: 15, paddingBottom: 30 } });
