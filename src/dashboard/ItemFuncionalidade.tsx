import { StyleSheet } from 'react-native';
import { openCard } from '../core/functionalities/open';
import type { Funcionalidade } from '../core/types';
import { Card } from '../ui/icons';
import { useStyles } from '../ui/theme';

export function ItemFuncionalidade({ item }: { item: Funcionalidade }) {
  const styles = useStyles(getStyles);
  return (
    <Card
      iconName={item.icone}
      label={item.nome}
      corIcone={item.corIcone}
      corLabel={item.corLabel}
      showLine={Boolean(item.funcionalidades)}
      style={styles.card}
      labelStyle={styles.label}
      onPress={() => openCard(item)}
    />
  );
}

const getStyles = () =>
  StyleSheet.create({
    card: { width: '100%', minHeight: 86, marginBottom: 10 },
    label: { fontSize: 14 },
  });
