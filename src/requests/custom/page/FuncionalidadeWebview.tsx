import { StyleSheet, View } from 'react-native';
import { LoadingScreen, setErrorComponent } from '../../../components';
import { useStyles } from '../../../ui/theme';
import type { ConfigEspecifica } from '../types';
import { OperatorPage } from './OperatorPage';
import { useChavePasse } from './useChavePasse';

interface FuncionalidadeWebviewProps {
  config: ConfigEspecifica;
  /** Called with true when the page has loaded, and with false after a failure. */
  onPageShown: (shown: boolean) => void;
}

/** A page from the operator's own servers, opened with a pass key. */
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
