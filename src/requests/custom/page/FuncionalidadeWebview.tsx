import { StyleSheet, View } from 'react-native';
import { LoadingScreen, setErrorComponent } from '../../../components';
import { useStyles } from '../../../ui/theme';
import type { ConfigEspecifica } from '../types';
import { OperatorPage } from './OperatorPage';
import { useChavePasse } from './useChavePasse';

interface FuncionalidadeWebviewProps {
  config: ConfigEspecifica;
  /** True once the page has loaded, false when it fails to. */
  onPageShown: (shown: boolean) => void;
}

/** A page of the operator's own systems, opened with a pass key. */
export function FuncionalidadeWebview({ config, onPageShown }: FuncionalidadeWebviewProps) {
  const styles = useStyles(getStyles);
  const { address, error, retry } = useChavePasse(config);
  if (error) return setErrorComponent({ ...error, callback: retry });
  return (
    <View style={styles.body}>
      {address ? <OperatorPage address={address} onShown={onPageShown} /> : <LoadingScreen />}
    </View>
  );
}

const getStyles = () => StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });
