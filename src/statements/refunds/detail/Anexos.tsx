import { ScrollView, StyleSheet } from 'react-native';
import { DocsViewer, type UploadedDoc } from '../../../../kelvardi';
import { ScreenFrame } from '../../../components';
import { toNumber } from '../../../core/helpers/values';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { useScrolledHeader } from '../../../ui/header';
import { HeaderFuncionalidade } from '../../../ui/header/HeaderFuncionalidade';
import { getCorPrimariaAplicacao, useStyles } from '../../../ui/theme';
import type { ReembolsoRoutes } from '../routes';
import type { AnexoDespesa } from '../types';
import { useReembolso } from './useReembolso';

const title = 'Anexos';

const toDoc = ({ descricao, nameKey, mimeType, url, tamanho }: AnexoDespesa): UploadedDoc => ({
  name: descricao ?? '',
  nameKey,
  mimeType,
  url,
  size: toNumber(tamanho, undefined) || undefined,
});

/** The files of one expense. Their addresses expire, and new ones come only with the whole refund. */
export function Anexos({ route: { params } }: StackScreenProps<ReembolsoRoutes, 'Anexos'>) {
  const styles = useStyles(getStyles);
  const primaryColor = useSelector(getCorPrimariaAplicacao);
  const scrolled = useScrolledHeader(title);
  const { request } = useReembolso(params, { data: {} });
  const anexos = request.data?.despesas?.[params.despesa]?.anexos ?? params.anexos;
  return (
    <ScreenFrame scrolled={scrolled}>
      <ScrollView {...scrolled.scrolling} contentContainerStyle={styles.content}>
        <HeaderFuncionalidade title={title} />
        <DocsViewer docs={anexos.map(toDoc)} primaryColor={primaryColor} renewAddresses={request.renew} />
      </ScrollView>
    </ScreenFrame>
  );
}

const getStyles = () => StyleSheet.create({ content: { gap: 15, paddingHorizontal: 15, paddingBottom: 30 } });
