import { StyleSheet } from 'react-native';
import { useAlert } from '../core/alert';
import { renderizadorFuncionalidade } from '../core/functionalities/open';
import type { Funcionalidade } from '../core/types';
import { Card } from '../ui/icons';
import { useStyles } from '../ui/theme';

export function ItemFuncionalidade({ item }: { item: Funcionalidade }) {
  const styles = useStyles(getStyles);
  const { show } = useAlert();
  const open = () =>
    item.id ? renderizadorFuncionalidade(item.id) : show({ title: 'Atenção', message: 'Funcionalidade indisponível.' });
  return (
    <Card
      iconName={item.icone}
      label={item.nome}
      corIcone={item.corIcone}
      corLabel={item.corLabel}
      showLine={Boolean(item.funcionalidades)}
      style={styles.card}
      labelStyle={styles.label}
      onPress={open}
    />
  );
}

const getStyles = () =>
  StyleSheet.create({
    card: { width: '100%', minHeight: 86, marginBottom: 10 },
    label: { fontSize: 14 },
  });
