import { StyleSheet, View } from 'react-native';
import { LoadingScreen, setErrorComponent } from '../../../components';
import { useStyles } from '../../../ui/theme';
import type { PageLoadEvents } from '../../hosted';
import type { ConfigEspecifica } from '../types';
import { OperatorPage } from './OperatorPage';
import { useChavePasse } from './useChavePasse';

interface FuncionalidadeWebviewProps {
  config: ConfigEspecifica;
  events: PageLoadEvents;
}

/** A page from the operator's own servers, opened with a pass key. */
export function FuncionalidadeWebview({ config, events }: FuncionalidadeWebviewProps) {
  const styles = useStyles(getStyles);
  const { address, error, retry } = useChavePasse(config);
  if (error) return setErrorComponent({ ...error, callback: retry });
  return (
    <View style={styles.body}>{address ? <OperatorPage address={address} events={events} /> : <LoadingScreen />}</View>
  );
}

const getStyles = () => StyleSheet.create({ body: { flex: 1, overflow: 'hidden' } });
