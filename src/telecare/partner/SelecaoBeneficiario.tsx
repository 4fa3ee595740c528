import { StyleSheet, View } from 'react-native';
import { BeneficiarioAcessoFuncionalidade, DinamicHeader, ScreenFrame } from '../../components';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { useConfig } from '../../core/hooks';
import { useStackNavigation } from '../../core/navigation/routes';
import { SectionsSkeleton } from '../../ui/feedback/SectionsSkeleton';
import { useStyles, windowWidth } from '../../ui/theme';
import type { PartnerRoutes } from './routes';

const ID = EnumFuncionalidade.ProntoAtendimentoConexa;

/** Asks which person needs the partner's consultation. */
export function SelecaoBeneficiario() {
  const navigation = useStackNavigation<PartnerRoutes>();
  const config = useConfig(ID, { fetchOnOpen: true, clearOnClose: true });
  return (
    <ScreenFrame config={config} header={<DinamicHeader title="Selecionar o beneficiário" />} skeleton={<Skeleton />}>
      <BeneficiarioAcessoFuncionalidade
        idFuncionalidade={ID}
        callback={(beneficiario) => navigation.navigate('WebViewProntoAtendimentoConexa', { beneficiario })}
      />
    </ScreenFrame>
  );
}

function Skeleton() {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.skeleton}>
      <SectionsSkeleton
        header={{ widthPercent: 45, height: 30 }}
        row={{ width: windowWidth - 30, height: 70, borderRadius: 10 }}
      />
    </View>
  );
}

const getStyles = () => StyleSheet.create({ skeleton: { flex: 1, paddingHorizontal: 15, overflow: 'hidden' } });
